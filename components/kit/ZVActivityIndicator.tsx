import { StatusBar, StyleSheet, View, type ViewProps } from 'react-native';

import { widthScale } from '../../utils/scale';
import { Layer } from '../Layers';
import { LoadingPicture } from '../pictures/LoadingPicture';

const GROUND = 'rgba(211,211,211, 0.5)';

/** The busy overlay over the whole screen. Only its owner can take it away. */
export function ZVActivityIndicator({ isLoading = false, ...rest }: ViewProps & { isLoading?: boolean }) {
  if (!isLoading) return null;
  return (
    <Layer isBusy>
      <StatusBar translucent backgroundColor={GROUND} barStyle="dark-content" />
      <View style={styles.ground} accessibilityRole="progressbar" accessibilityLabel="Loading">
        <View {...rest}>
          <LoadingPicture size={widthScale(300)} />
        </View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: GROUND },
});
