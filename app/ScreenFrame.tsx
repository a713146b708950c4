import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Guard } from '../components/Guard';
import { colors } from '../config/colors';
import { fonts } from '../config/fonts';
import { ScreenFocus } from '../platform/focus';
import { log } from '../platform/log';
import { Text } from '../platform/Text';

const warn = (error: Error) => log.warn('A screen has failed', error);

/** Stands in the place of a screen that has failed, or whose code didn't load. */
const failed = (retry: () => void) => (
  <View style={styles.middle}>
    <Text style={styles.text}>Something went wrong</Text>
    <Pressable accessibilityRole="button" style={styles.button} onPress={retry}>
      <Text style={styles.buttonText}>Try again</Text>
    </Pressable>
  </View>
);

type FrameProps = { children: ReactNode; options?: { title?: string } };

/** Around every screen. */
export const ScreenFrame = ({ children, options }: FrameProps) => (
  <ScreenFocus title={options?.title}>
    <Guard onFailure={warn} fallback={failed}>
      {children}
    </Guard>
  </ScreenFocus>
);

/** For stacks with headers: the root component has left room for the phone's status bar already. */
export const belowStatusBar = { unstable_headerInsets: { top: false } };

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily: fonts.montserratMedium, fontSize: 16, color: colors.textColor },
  button: {
    marginTop: 16,
    paddingVertical: 12,
    paddingHorizontal: 32,
    borderRadius: 24,
    backgroundColor: colors.primary,
  },
  buttonText: { fontFamily: fonts.montserratSemiBold, color: colors.white },
});
