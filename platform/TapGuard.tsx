import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { isDeaf: boolean; children: ReactNode };

/** While it is deaf nothing in it takes a tap. What is dragged still moves. */
export const TapGuard = ({ isDeaf, children }: Props) => (
  <View style={styles.unseen} onStartShouldSetResponderCapture={() => isDeaf}>
    {children}
  </View>
);

// A phone stops every list and field inside the view that has taken a touch. Of this one it draws none.
const styles = StyleSheet.create({ unseen: { display: 'contents' } });
