import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { isDeaf: boolean; children: ReactNode };

/** While it is deaf nothing in it takes a tap. What is dragged still moves. */
export const TapGuard = ({ isDeaf, children }: Props) => (
  <View style={styles.fill} onStartShouldSetResponderCapture={() => isDeaf}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
