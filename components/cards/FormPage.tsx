import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardScroll } from '../../platform/KeyboardScroll';
import { CardView } from './CardView';

/** The page of a form: cards, and the button below them. */
export const FormPage = ({ children }: { children: ReactNode }) => (
  <KeyboardScroll
    style={styles.page}
    contentContainerStyle={styles.content}
    keyboardShouldPersistTaps="handled"
  >
    {children}
  </KeyboardScroll>
);

/** Fields that belong together. */
export const FormCard = ({ children }: { children: ReactNode }) => (
  <CardView>
    <View style={styles.card}>{children}</View>
  </CardView>
);

const styles = StyleSheet.create({
  page: { backgroundColor: '#F1F5FB' },
  content: { padding: 14, gap: 14 },
  card: { padding: 14, gap: 10 },
});
