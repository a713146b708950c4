import dayjs from 'dayjs';
import { memo, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { EmptyMessage } from '../../components/cards/EmptyMessage';
import { Cells, ListCard } from '../../components/cards/ListCard';
import { ScreenBusy } from '../../components/kit/ScreenBusy';
import { PagedList } from '../../components/list/PagedList';
import { usePager } from '../../components/list/pager';
import { Events } from '../../config/events';
import { useAppDispatch } from '../../store';
import { usePartner } from '../../store/partner';
import { ZVFirebase } from '../../utils/analytics';
import { getPypList } from './actions/requests';
import { DateRangeBar, type DateRangeBarHandle } from './DateRangeBar';
import type { RecoveryCase } from './slices/rows';

/** The discrepancy of a no-claim bonus that was stated wrongly. */
const NCB = 9;

export const PYPCard = memo(function PYPCard(row: RecoveryCase) {
  return (
    <ListCard>
      <Cells
        values={{
          'Payment Id:': row.id,
          'Registration No:': row.reg_no,
          'Policy No:': row.policyno,
          'Customer Name:': row.customer_name,
          'Mobile No:': row.customer_mobile_no,
          'Recovery Reason:': row.discrepancy_category === NCB ? 'NCB Recovery' : 'PYP Recovery',
        }}
      />
    </ListCard>
  );
});
const renderRow = (row: RecoveryCase) => <PYPCard {...row} />;

const ALL = { dateStart: '', dateEnd: '' };
const windowOf = (start: dayjs.ConfigType, end: dayjs.ConfigType) => ({
  dateStart: dayjs(start).format('YYYY-MM-DD'),
  dateEnd: dayjs(end).format('YYYY-MM-DD'),
});

/** The payments that the partner has to recover from his customers: at first those of the last month. */
export function NCBScreen() {
  const dispatch = useAppDispatch();
  const executive_code = usePartner()?.executive;
  const bar = useRef<DateRangeBarHandle>(null);
  const shown = usePager<RecoveryCase, typeof ALL>(async (days) => {
    const reply = await dispatch(getPypList({ executive_code, ...days }));
    return reply && { rows: reply, hasMore: false };
  });
  const { pager, running } = shown;

  const load = (days: typeof ALL, how?: 'refresh') => {
    ZVFirebase.shootEvent(Events.NCB_PYP_SCREEN);
    void pager.load(days, how);
  };
  const begin = useEffectEvent(() => load(windowOf(dayjs().subtract(1, 'month'), dayjs())));
  useEffect(() => begin(), []);

  return (
    <View style={styles.screen}>
      <ScreenBusy isLoading={running === 'first'} />
      <DateRangeBar
        ref={bar}
        onApply={({ startDate, endDate }) => void pager.load(windowOf(startDate, endDate))}
      />
      <View style={styles.rows}>
        <PagedList
          {...shown}
          renderRow={renderRow}
          onRefresh={() => {
            bar.current?.clearDate();
            load(ALL, 'refresh');
          }}
          empty={<EmptyMessage text="Records" category="NCB/PYP recovery" />}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  rows: { flex: 1 },
});
