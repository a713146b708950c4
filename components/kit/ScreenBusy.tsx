import { View } from 'react-native';

import { colors } from '../../config/colors';
import { Spinner } from '../../platform/Spinner';
import { isIOS } from '../../utils/platform';
import { ZVActivityIndicator } from './ZVActivityIndicator';

/**
 * Shows that a list is on its way: iOS has a spinner in the page, elsewhere an overlay covers the screen. The spinner
 * lies over the list without a height of its own: else the rows would move under the partner's finger.
 */
export const ScreenBusy = ({ isLoading }: { isLoading: boolean }) =>
  isIOS ? (
    isLoading && (
      <View pointerEvents="none" style={{ height: 0, zIndex: 1 }}>
        <Spinner size="large" color={colors.primary} />
      </View>
    )
  ) : (
    <ZVActivityIndicator isLoading={isLoading} />
  );
