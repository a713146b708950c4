import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { box } from '../../../components/kit/boxParts';
import { DropDownCard } from '../../../components/kit/DropDownCard';
import type { SearchListItem } from '../../../config/masterLists';
import { alert } from '../../../platform/alert';
import { downloadFile } from '../../../services/downloads';
import { partner } from '../../../store/partner';

type Period = { year: string; month: string };
type Props = {
  years: SearchListItem[];
  /** Before a year is chosen, the months of any year. */
  monthsOf: (year?: SearchListItem['id']) => SearchListItem[];
  /** The statement's address; what it is given is ready for a query. */
  address: (partnerCode: string, period: Period) => string;
  /** What downloads the chosen statement. */
  children: (download: () => void) => ReactNode;
};

/** Chooses the month of a statement. */
export function StatementPicker({ years, monthsOf, address, children }: Props) {
  const [year, setYear] = useState<SearchListItem>();
  const [month, setMonth] = useState<SearchListItem>();
  const download = () => {
    if (!year) return alert('', 'Please select Year');
    if (!month) return alert('', 'Please select Month');
    const code = partner()?.executive_code ?? '';
    const url = address(encodeURIComponent(code), { year: String(year.id), month: String(month.id) });
    void downloadFile(url, false, 'GET', {}, null, false, true);
  };
  return (
    <>
      <View style={styles.row}>
        <View style={styles.half}>
          <DropDownCard
            header="Select Year"
            isRequired
            placeholder="Select Year"
            style={[box, styles.narrow]}
            selectedTextStyle={styles.chosen}
            labelField="name"
            valueField="id"
            listData={years}
            value={year ?? null}
            onChangeData={(entry) => {
              setYear(entry);
              setMonth(undefined);
            }}
          />
        </View>
        <View style={styles.half}>
          <DropDownCard
            header="Select Month"
            isRequired
            placeholder="Select Month"
            style={[box, styles.narrow]}
            selectedTextStyle={styles.chosen}
            labelField="name"
            valueField="id"
            listData={monthsOf(year?.id)}
            value={month ?? null}
            onChangeData={setMonth}
          />
        </View>
      </View>
      {children(download)}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
  narrow: { paddingLeft: 10, paddingRight: 2 },
  chosen: { fontSize: 12 },
});
