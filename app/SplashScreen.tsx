import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors } from '../config/colors';
import { fonts } from '../config/fonts';
import { replace } from '../utils/navigation';

export function SplashScreen() {
  useEffect(() => {
    const timer = setTimeout(() => replace('App'), 200);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.screen}>
      <Text style={styles.logo}>Zovimo</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff', alignItems: 'center', justifyContent: 'center' },
  logo: { fontFamily: fonts.montserratBold, fontSize: 40, color: colors.primary },
});
