import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { RowGuard } from '../../../components/list/RowGuard';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Text } from '../../../platform/Text';
import { readTexts } from '../../../utils/rows';
import type { ContestPayoutItem } from '../slices/contest';
import { Banner, DIMMED, INK, Title } from './cards';
import { TableComponent } from './TableComponent';

/** One contest with its prizes and rules. */
export function ContestDetailsScreen() {
  const contest = (useRoute().params ?? {}) as ContestPayoutItem;
  return (
    <ScrollView>
      <View style={styles.card}>
        <Banner uri={contest.banner_img} />
        <RowGuard row={contest.table_data} render={(rows) => <TableComponent tableData={rows} />} />
        <RowGuard row={contest} render={(item) => <Title {...item} nameSize={14} valueSize={16} />} />
        <Text style={[styles.text, styles.dimmed]}>{contest.description}</Text>
        <Text style={styles.heading}>Contest Rules/ Terms & Conditions</Text>
        {readTexts(contest.tnc).map((rule, i) => (
          <Text key={i} style={styles.text}>{`${i + 1} - ${rule}`}</Text>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: { margin: 15, padding: 12, borderRadius: 20, backgroundColor: colors.white, ...baseStyle.shadow },
  text: { marginTop: 8, fontSize: 12, fontFamily: fonts.montserratRegular, color: INK },
  dimmed: { color: DIMMED },
  heading: { marginTop: 16, fontSize: 14, fontFamily: fonts.montserratSemiBold, color: INK },
});
