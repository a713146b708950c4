import { type ComponentType, type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NoDataFound } from '../../../components/cards/NoDataFound';
import { HeaderButton } from '../../../components/header/HeaderButton';
import { Dropdown } from '../../../components/kit/Dropdown';
import { Touch } from '../../../components/kit/Touch';
import { ZVText } from '../../../components/kit/ZVText';
import { SearchBox } from '../../../components/list-picker/SearchBox';
import { PagedList } from '../../../components/list/PagedList';
import { hasNext, usePager } from '../../../components/list/pager';
import type { PickedRange } from '../../../components/search/filterSelection';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { alert } from '../../../platform/alert';
import { type Thunk, useAppDispatch } from '../../../store';
import { usePartnerCode } from '../../../store/partner';
import { ZVFirebase } from '../../../utils/analytics';
import type { OlderRenewals } from '../slices/leads';
import { DateBar } from './DateBar';
import { CUSTOM_DATE, dayOf, type RenewalWindow, writeWindow } from './windows';

/** What the partner can do beside picking a window and typing a search. */
type Step = 'pull' | 'filter' | 'shortText' | 'openSearch' | 'closeSearch' | 'closeDates';

export type WindowList<Row, Choice> = {
  fetch: (
    executive: string | undefined,
    start: string,
    end: string,
    text: string,
    filter: Choice,
    page: number,
  ) => Thunk<Promise<OlderRenewals<Row> | undefined>>;
  renderRow: (row: Row) => ReactElement;
  /** The first one holds at the start, and bounds the dates that can be picked. */
  windows: RenewalWindow[];
  windowEvent: string;
  Filter: ComponentType<{ value: Choice; onChange: (filter: Choice) => void }>;
  initialFilter: Choice;
  /** From how many letters on a search asks. */
  minLetters: number;
  searchHint: string;
  /** What each step puts back to its start before it asks anew; one that is missing asks nothing. */
  resets: { [step in Step]?: ('window' | 'filter')[] };
  emptyText: string;
};

const REFUSED = /[`~,.<>;':"/[\]|{}()=_+-]/;

/** The renewals that fall due in a window of days: found by a filter or a text, and read page by page. */
export function WindowRenewalList<Row, Choice>({ list }: { list: WindowList<Row, Choice> }) {
  const { windows, resets, minLetters, Filter } = list;
  const dispatch = useAppDispatch();
  const executive = usePartnerCode();

  const shown = usePager<Row, { days: string[]; text: string; filter: Choice }>(
    async ({ days: [start, end], text, filter }, page) => {
      const reply = await dispatch(list.fetch(executive, start, end, text, filter, page));
      if (Array.isArray(reply)) return { rows: reply, hasMore: false };
      return reply && { rows: reply.results, hasMore: hasNext(reply) };
    },
  );

  const [controls, setControls] = useState({
    bar: 'tools' as 'tools' | 'search' | 'dates',
    window: windows[0],
    /** Picked one by one; the window only when they fit together. */
    range: {} as PickedRange,
    filter: list.initialFilter,
    typed: '',
  });
  type Controls = typeof controls;
  const change = (fields: Partial<Controls>) => setControls((old) => ({ ...old, ...fields }));

  const load = ({ window, filter }: Controls, text = '', running?: 'refresh') =>
    void shown.pager.load({ days: writeWindow(window), text, filter }, running);
  const begin = useEffectEvent(() => load(controls));
  useEffect(() => begin(), []);

  const ask = (fields: Partial<Controls>, text?: string, running?: 'refresh') => {
    change(fields);
    load({ ...controls, ...fields }, text, running);
  };
  const take = (step: Step, fields: Partial<Controls>) => {
    const reset = resets[step];
    if (!reset) return change(fields);
    const first = {
      ...(reset.includes('window') && { window: windows[0], range: {} }),
      ...(reset.includes('filter') && { filter: list.initialFilter }),
    };
    ask({ ...first, ...fields }, '', step === 'pull' ? 'refresh' : undefined);
  };

  const pickWindow = (window: RenewalWindow) => {
    ZVFirebase.shootEvent(list.windowEvent);
    if (window.name === CUSTOM_DATE) change({ bar: 'dates' });
    else ask({ window });
  };
  const search = (typed: string) => {
    const isShort = typed !== '' && typed.length < minLetters;
    if (isShort && !resets.shortText) change({ typed });
    else if (REFUSED.test(typed)) {
      change({ typed });
      alert('', 'Special characters not allowed');
    } else if (isShort) take('shortText', { typed });
    else ask({ typed }, typed);
  };

  const tools = (
    <View style={styles.tools}>
      <Filter value={controls.filter} onChange={(filter) => take('filter', { filter })} />
      <ZVText size="small">Due Date:</ZVText>
      <Dropdown
        accessibilityLabel="Due Date"
        data={[...windows, { name: CUSTOM_DATE, start: '', end: '' }]}
        labelField="name"
        valueField="name"
        value={controls.window.name}
        onChange={pickWindow}
        icon="calendar-today"
        style={styles.window}
        selectedTextStyle={styles.windowName}
      />
      <HeaderButton icon="search" label="Search" onPress={() => take('openSearch', { bar: 'search' })} />
    </View>
  );
  const bars = {
    tools,
    search: (
      <View style={styles.search}>
        <View style={styles.field}>
          <SearchBox text={controls.typed} placeholder={list.searchHint} onChangeText={search} />
        </View>
        <Touch
          accessibilityLabel="Cancel"
          style={styles.cancel}
          onPress={() => take('closeSearch', { bar: 'tools', typed: '' })}
        >
          <ZVText fontType="medium" color={colors.primary}>
            {' Cancel'}
          </ZVText>
        </Touch>
      </View>
    ),
    dates: (
      <DateBar
        range={controls.range}
        min={dayOf(windows[0].start)}
        max={dayOf(windows[0].end)}
        onPick={(range) => change({ range })}
        onComplete={(start, end) => ask({ window: { name: CUSTOM_DATE, start, end } })}
        onCancel={() => take('closeDates', { bar: 'tools' })}
      />
    ),
  };

  return (
    <View style={styles.screen}>
      {bars[controls.bar]}
      <View style={styles.rows}>
        <PagedList
          {...shown}
          renderRow={list.renderRow}
          onRefresh={() => take('pull', { typed: '' })}
          empty={<NoDataFound message={list.emptyText} />}
          hasMoreButton
          showsLoading
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  tools: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderBottomWidth: 1,
    borderBottomColor: '#E3E8F4',
  },
  window: { flex: 1, height: 44, paddingHorizontal: 8 },
  windowName: { fontSize: 13, fontFamily: fonts.montserratSemiBold, color: colors.textColor },
  search: { flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  cancel: { height: 44, marginTop: 8, justifyContent: 'center' },
  field: { flex: 1 },
  rows: { flex: 1 },
});
