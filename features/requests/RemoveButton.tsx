import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet } from 'react-native';

import { colors } from '../../config/colors';

/** The cross at the corner of a document's card. */
export const RemoveButton = ({ label, onPress }: { label: string; onPress?: () => void }) => (
  <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.button}>
    <MaterialIcons name="cancel" size={24} color={colors.textColor} style={styles.cross} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { position: 'absolute', top: -10, right: -10, width: 44, height: 44, alignItems: 'flex-end' },
  cross: { borderRadius: 12, backgroundColor: colors.white },
});
