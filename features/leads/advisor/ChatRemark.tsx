import { useRoute } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';

import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { RowGuard } from '../../../components/list/RowGuard';
import { writeDay } from '../../../utils/dates';
import { readRows, readTexts } from '../../../utils/rows';
import type { AdvisorCase, AdvisorCaseCall } from '../slices/advisor';
import { TEAL } from './teal';

type Props = { props: AdvisorCaseCall; partner_name?: string };

const ChatView = ({ props: { start_time, notes }, partner_name }: Props) => (
  <View style={styles.call}>
    <ZVText size="small" fontType="medium" style={styles.day}>
      {` ${writeDay(start_time, 'DD/MM/YYYY')} `}
    </ZVText>
    <View style={styles.line}>
      <View style={styles.dot} />
    </View>
    <View style={styles.words}>
      <View style={styles.row}>
        <ZVImage name="support-agent" size={18} color={TEAL} />
        <ZVText size="small" fontType="medium" style={styles.fill}>
          {`Serviced by: ${partner_name ?? ''}`}
        </ZVText>
      </View>
      <ZVText size="small" fontType="bold">
        Meeting Note:
      </ZVText>
      {readTexts(notes).map((note, i) => (
        <View key={i} style={styles.row}>
          <View style={styles.square} />
          <ZVText size="small" style={styles.fill}>
            {note}
          </ZVText>
        </View>
      ))}
    </View>
  </View>
);

/** The calls held on a case, as one line through time. */
export function ChatRemark() {
  const { data, partner_name } = (useRoute().params ?? {}) as {
    data?: AdvisorCase['call_details'];
    partner_name?: string;
  };
  return (
    <FlatList
      data={readRows<AdvisorCaseCall>(data)}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => (
        <RowGuard row={item} render={(call) => <ChatView props={call} partner_name={partner_name} />} />
      )}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 20 },
  call: { flexDirection: 'row', backgroundColor: '#E9ECF0' },
  day: { width: '25%', paddingTop: 8, textAlign: 'center' },
  line: { width: 2, marginHorizontal: 10, backgroundColor: TEAL },
  dot: { width: 12, height: 12, marginTop: 10, marginLeft: -5, borderRadius: 6, backgroundColor: TEAL },
  words: { flex: 1, paddingTop: 8, paddingRight: 12, paddingBottom: 20, gap: 6 },
  row: { flexDirection: 'row', gap: 6 },
  fill: { flex: 1, minWidth: 0 },
  square: { width: 7, height: 7, marginTop: 5, backgroundColor: TEAL },
});
