import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { Rocket } from '../pictures/Rocket';

/** The screen in the place of one that is still to come. */
export const ComingSoon = () => (
  <View style={styles.screen}>
    <Rocket size={260} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
