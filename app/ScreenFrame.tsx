import { Component, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../config/colors';
import { fonts } from '../config/fonts';
import { Text } from '../platform/Text';
import { log } from '../platform/log';
import { ScreenFocus } from '../platform/screenReader';

/** Keeps a fault in one screen, or code that doesn't load, from taking the whole app down. */
class Guard extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: Error) {
    log.warn('A screen has failed', error);
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.middle}>
        <Text style={styles.text}>Something went wrong</Text>
        <Pressable
          accessibilityRole="button"
          style={styles.button}
          onPress={() => this.setState({ hasFailed: false })}
        >
          <Text style={styles.buttonText}>Try again</Text>
        </Pressable>
      </View>
    );
  }
}

type FrameProps = { children: ReactNode; options?: { title?: string } };

/** Around every screen. */
export const ScreenFrame = ({ children, options }: FrameProps) => (
  <ScreenFocus title={options?.title}>
    <Guard>{children}</Guard>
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
