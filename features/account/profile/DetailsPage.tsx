import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { TextViewer } from '../../../components/kit/TextViewer';
import { ZVText } from '../../../components/kit/ZVText';
import { RowGuard } from '../../../components/list/RowGuard';
import { colors } from '../../../config/colors';

/** One page of the profile. */
export const DetailsPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
    <CardView>
      <View style={styles.card}>
        <Heading>{title}</Heading>
        {children}
      </View>
    </CardView>
  </ScrollView>
);

export const Heading = ({ children }: { children: string }) => (
  <ZVText accessibilityRole="header" size="large" fontType="bold" color={colors.indigo}>
    {children}
  </ZVText>
);

type Value = string | number | null | undefined;

/** What is recorded, each value under its label. */
export const Values = ({ values }: { values: Record<string, Value> }) =>
  Object.entries(values).map(([header, value]) => (
    <RowGuard key={header} row={value} render={(shown) => <TextViewer header={header} value={shown} />} />
  ));

const styles = StyleSheet.create({ page: { padding: 14 }, card: { padding: 16, gap: 8 } });
