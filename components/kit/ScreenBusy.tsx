import { ActivityIndicator } from 'react-native';

import { colors } from '../../config/colors';
import { isIOS } from '../../utils/platform';
import { ZVActivityIndicator } from './ZVActivityIndicator';

/** Shows that a list is on its way: iOS has a spinner in the page, elsewhere an overlay covers the screen. */
export const ScreenBusy = ({ isLoading }: { isLoading: boolean }) =>
  isIOS ? (
    isLoading && <ActivityIndicator size="large" color={colors.primary} />
  ) : (
    <ZVActivityIndicator isLoading={isLoading} />
  );
