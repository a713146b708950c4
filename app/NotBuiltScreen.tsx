import { useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../config/colors';
import { fonts } from '../config/fonts';
import { Text } from '../platform/Text';
import { navigationRef } from '../utils/navigation';
import { logout } from '../services/logout';

/** Stands in for a screen that the app doesn't have yet. */
export function NotBuiltScreen() {
  const { name } = useRoute();
  const stack = navigationRef.getRootState()?.routes.at(-1)?.name;
  return (
    <View style={styles.screen}>
      <Text style={styles.title}>{name}</Text>
      <Text style={styles.text}>This page is on its way.</Text>
      {stack === 'KycAuth' && <Button label="Log Out" onPress={() => void logout()} />}
    </View>
  );
}

const Button = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
    <Text style={styles.buttonText}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 12 },
  title: { fontFamily: fonts.montserratBold, fontSize: 18, color: colors.indigo },
  text: { fontFamily: fonts.montserratMedium, fontSize: 14, color: colors.textColor },
  button: { padding: 14 },
  buttonText: { fontFamily: fonts.montserratSemiBold, color: colors.accent },
});
