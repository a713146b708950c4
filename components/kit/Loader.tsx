import { StyleSheet, View, type ViewProps } from 'react-native';

import { colors } from '../../config/colors';
import { Spinner } from '../../platform/Spinner';
import { Layer } from '../Layers';

/** A spinner over the whole screen that only its owner can take away. */
export const Loader = ({ isLoading, style, ...rest }: ViewProps & { isLoading: boolean }) =>
  isLoading && (
    <Layer isBusy>
      <View style={styles.ground}>
        <View {...rest} style={[styles.box, style]}>
          <Spinner size="large" color={colors.black} />
        </View>
      </View>
    </Layer>
  );

const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { padding: 24, borderRadius: 10, backgroundColor: colors.white },
});
