import dayjs from 'dayjs';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { BottomSheet as Sheet } from '../../../components/dialogs/BottomSheet';
import { Loader } from '../../../components/kit/Loader';
import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { useLoad } from '../../../components/kit/useLoad';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVImage } from '../../../components/kit/ZVImage';
import { PagedList } from '../../../components/list/PagedList';
import { isBeforeLast, usePager } from '../../../components/list/pager';
import { ChoicesNote } from '../../../components/search/ChoicesNote';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { type Thunk, useAppDispatch, useAppSelector } from '../../../store';
import { usePartner } from '../../../store/partner';
import { ZVFirebase } from '../../../utils/analytics';
import { asList } from '../../../utils/rows';
import {
  connectCall,
  fetchPatnerHistory,
  fetchUpdateRemark,
  optionList,
  updateNotes,
} from '../actions/advisor';
import type { AdvisorCase } from '../slices/advisor';
import { CaseCard } from './CaseCard';
import { BottomSheet, NotesView, type SheetKind } from './CaseSheet';
import { type DayChip, DayChips } from './DayChips';

const FloatingButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Filter"
    onPress={onPress}
    style={({ pressed }) => [styles.floating, pressed && styles.pressed]}
  >
    <ZVImage name="filter-list" size={28} color={colors.white} />
  </Pressable>
);

/** The choices on the screen. */
type Choice = { type: DayChip; day?: string; selectedFilter: string };
type Query = { partner_code?: string; event: string; date: string; status: string };

/** The day of a query is that of its first page: past midnight a further page still belongs to the rows shown. */
function dateOf({ type, day = '' }: Choice) {
  if (type === 'all') return '';
  return type === 'date'
    ? day
    : dayjs()
        .add(type === 'tomorrow' ? 1 : 0, 'day')
        .format('YYYY-MM-DD');
}

const events = {
  today: Events.ADVISOR_TODAY,
  tomorrow: Events.ADVISOR_TOMORROW,
  date: Events.ADVISOR_ALL,
  all: Events.ADVISOR_ALL,
};

const optionKeys = {
  Filter: 'Status',
  Remarks: 'Add Remarks',
  'Cancellation Reasons': 'Cancel Call',
} as const;

/** The call on which a note is taken: the first of the case. */
const callOf = ({ call_count, call_details }: AdvisorCase) =>
  (Number(call_count) > 0 && asList<{ call_sid?: string }>(call_details)[0]?.call_sid) || '';

const isText = (option: unknown) => typeof option === 'string';

const empty = <PlainEmptyMessage />;

/** The calls that the platform's advisors hold with the partner's customers. */
export function AdvisorScreen() {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const partner_code = usePartner()?.unique_code;
  const options = useAppSelector(({ app }) => app.advisor.option_list);
  const optionLoad = useLoad(() => dispatch(optionList()));
  const { pager, ...shown } = usePager<AdvisorCase, Query>(async (query, page, occasion) => {
    const { partner_code: code, date, status } = query;
    ZVFirebase.shootEvent(query.event);
    const reply = await dispatch(fetchPatnerHistory(code, date, status, page, occasion));
    return reply && { rows: reply.data, hasMore: isBeforeLast(reply, page) };
  });
  const [choice, setChoice] = useState<Choice>({ type: 'all', selectedFilter: '' });
  const [sheet, setSheet] = useState<{ kind: SheetKind; row?: AdvisorCase }>({ kind: 'Filter' });
  const [isSheetOpen, setSheetOpen] = useState(false);
  /** By case: what was typed and hasn't reached the service yet. */
  const [notes, setNotes] = useState<Record<string, string>>({});

  const load = (next: Choice, how?: 'refresh' | 'background') => {
    const query = { partner_code, event: events[next.type], date: dateOf(next), status: next.selectedFilter };
    void pager.load(query, how);
  };
  const choose = (changes: Partial<Choice>) => {
    const next = { ...choice, ...changes };
    setChoice(next);
    pager.clear();
    load(next);
  };
  const begin = useEffectEvent(() => load(choice));
  useEffect(() => begin(), []);

  const { submit, isSubmitting } = useSubmit((change: Thunk<Promise<boolean>>) => dispatch(change));

  const onOpenBottomSheet = (kind: SheetKind, row?: AdvisorCase) => {
    setSheet({ kind, row });
    setSheetOpen(true);
    if (optionLoad.hasFailed) optionLoad.load();
  };
  const newestAction = useRef((_row: AdvisorCase, _sheet?: SheetKind) => {});
  useEffect(() => {
    newestAction.current = (row, kind) =>
      kind ? onOpenBottomSheet(kind, row) : void submit(connectCall(row.case_id));
  });
  const renderRow = useCallback(
    (row: AdvisorCase) => <CaseCard row={row} onAction={(...given) => newestAction.current(...given)} />,
    [],
  );

  const { kind, row } = sheet;
  const submitValue = async (filerType: SheetKind, value: string) => {
    setSheetOpen(false);
    if (filerType === 'Filter') return choose({ selectedFilter: value });
    if (!row) return;
    const isNote = filerType === 'Notes';
    const { case_id } = row;
    const isDone = await submit(
      isNote ? updateNotes(case_id, callOf(row), value) : fetchUpdateRemark(case_id, value),
    );
    if (!isDone) return;
    if (isNote) setNotes((typed) => ({ ...typed, [case_id]: '' }));
    load(choice, 'background');
  };

  return (
    <View style={styles.screen}>
      <PagedList
        {...shown}
        pager={pager}
        renderRow={renderRow}
        onRefresh={() => load(choice, 'refresh')}
        empty={empty}
        header={
          <DayChips type={choice.type} day={choice.day} onChange={(type, day) => choose({ type, day })} />
        }
      />
      <FloatingButton
        onPress={() => {
          ZVFirebase.shootEvent(Events.ADVISOR_FILTER);
          onOpenBottomSheet('Filter');
        }}
      />
      <Sheet show={isSheetOpen} onClose={() => setSheetOpen(false)} style={{ height: height / 2 }}>
        {kind === 'Notes' ? (
          <NotesView
            filerType={kind}
            submitValue={submitValue}
            description={notes[row?.case_id ?? ''] ?? ''}
            onChangeText={(text) => setNotes((typed) => ({ ...typed, [row?.case_id ?? '']: text }))}
          />
        ) : (
          <BottomSheet
            data={asList<unknown>('data' in options && options.data?.[optionKeys[kind]]?.list).filter(isText)}
            filerType={kind}
            whenEmpty={<ChoicesNote {...optionLoad} />}
            selectedFilter={choice.selectedFilter}
            submitValue={submitValue}
          />
        )}
      </Sheet>
      <Loader isLoading={shown.running === 'first' || isSubmitting} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  floating: {
    position: 'absolute',
    right: 10,
    bottom: 30,
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#0B66D3',
    ...baseStyle.shadow,
  },
  pressed: { opacity: 0.6 },
});
