import { useEffect } from 'react';
import { Modal, StatusBar, StyleSheet, View, type ViewProps } from 'react-native';

import { onBackButton } from '../../platform/backButton';
import { widthScale } from '../../utils/scale';
import { LoadingPicture } from '../pictures/LoadingPicture';

const ignoreBack = () => {};
const GROUND = 'rgba(211,211,211, 0.5)';

/** The busy overlay over the whole screen. Only its owner can take it away. */
export function ZVActivityIndicator({ isLoading = false, ...rest }: ViewProps & { isLoading?: boolean }) {
  useEffect(() => (isLoading ? onBackButton(ignoreBack) : undefined), [isLoading]);
  if (!isLoading) return null;
  return (
    <Modal transparent statusBarTranslucent visible onRequestClose={ignoreBack}>
      <StatusBar translucent backgroundColor={GROUND} barStyle="dark-content" />
      <View style={styles.ground} accessibilityRole="progressbar" accessibilityLabel="Loading">
        <View {...rest}>
          <LoadingPicture size={widthScale(300)} />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: GROUND },
});
