import { StyleSheet, View } from 'react-native';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { Spinner } from '../../platform/Spinner';
import { isIOS } from '../../utils/platform';
import { ZVActivityIndicator } from './ZVActivityIndicator';

/**
 * Shows that a list is on its way: elsewhere an overlay covers the screen, on iOS a spinner lies over the top of the
 * list. It takes no room there: else the rows would move under the partner's finger.
 */
export const ScreenBusy = ({ isLoading }: { isLoading: boolean }) =>
  isIOS ? (
    isLoading && (
      <View pointerEvents="none" style={styles.place}>
        <Spinner size="large" color={colors.primary} style={styles.disc} />
      </View>
    )
  ) : (
    <ZVActivityIndicator isLoading={isLoading} />
  );

const styles = StyleSheet.create({
  place: { height: 0, zIndex: 1, alignItems: 'center' },
  disc: { ...baseStyle.shadow, padding: 6, borderRadius: 24, backgroundColor: colors.white },
});
