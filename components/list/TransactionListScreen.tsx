import { type FlashListRef } from '@shopify/flash-list';
import {
  type ComponentType,
  type ReactElement,
  type ReactNode,
  useCallback,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type KeyboardTypeOptions, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '../../config/colors';
import { Text } from '../../platform/Text';
import { type Thunk, useAppDispatch } from '../../store';
import { useAction } from '../../store/listen';
import { EmptyMessage } from '../cards/EmptyMessage';
import { ScreenBusy } from '../kit/ScreenBusy';
import { ZVImage } from '../kit/ZVImage';
import { ZVText } from '../kit/ZVText';
import { FilterSheet } from '../search/FilterSheet';
import type { FilterCategory, FilterSelection } from '../search/filterSelection';
import { SearchBar } from '../search/SearchBar';
import { type Tab, TabBar } from '../search/TabBar';
import { PagedList } from './PagedList';
import { Paged, useNewPager } from './pager';
import { useTicks } from './useTicks';

export type ListSearchField<Params> = {
  id: string;
  label: string;
  param: keyof Params & string;
  /** How the typed text goes out; as it is, unless told otherwise. */
  write?: (text: string) => string;
  keyboardType?: KeyboardTypeOptions;
};
export type ListTab<Params> = Tab & { params: Params };

/** What a row may need beside its own fields. The same record until a tick or the tab changes. */
export type RowContext<Row, Params> = {
  tab?: ListTab<Params>;
  marked: ReadonlySet<Row>;
  tick: (row: Row, isOn: boolean) => void;
};

/** What the parts above and below the rows can read and do. */
export type ListHandle<Reply, Row, Side> = {
  rows: readonly Row[];
  side?: Side;
  ticked: readonly Row[];
  tickAll: () => void;
  untickAll: () => void;
  /** Asks again for the first page of what is shown. */
  reload: () => void;
  /** Shows a first page without search and filter that came with another answer, such as that to a deletion. */
  take: (reply: Reply) => void;
  clearSearch: () => void;
};

export type ListProps<Reply, Row, Params, Side> = {
  /** `isFresh`: no rows of an earlier answer are shown. */
  fetch: (params: Params, page: number, isFresh: boolean) => Thunk<Promise<Reply | undefined>>;
  /** Goes out with every request. */
  fixed?: Params;
  rowsOf: (reply: Reply) => Row[] | undefined;
  totalOf?: (reply: Reply) => number | undefined;
  hasMore: (reply: Reply, page: number) => boolean;
  /** Keep it the same from drawing to drawing, and the row's component memoised. */
  renderRow: (row: Row, context: RowContext<Row, Params>) => ReactElement;

  searchFields?: ListSearchField<Params>[];
  onSearch?: (tab?: ListTab<Params>) => void;
  /** Below the search bar. */
  top?: ReactNode;
  tabs?: ListTab<Params>[];
  /** The count falls to 0 with a new tab, instead of staying until the answer. */
  dropsTotal?: boolean;

  /** A further fetch at the start, whose answer fills the filters or a strip above the rows. */
  side?: () => Thunk<Promise<Side | undefined>>;
  refreshesSide?: boolean;
  filters?: (side: Side | undefined, tab?: ListTab<Params>) => FilterCategory[];
  toParams?: (selection: FilterSelection | null, tab?: ListTab<Params>) => Params;
  onFilter?: (tab?: ListTab<Params>) => void;

  legend?: ReactNode;
  countLabel?: string;
  hasGstNote?: boolean;
  Above?: ComponentType<ListHandle<Reply, Row, Side>>;
  Below?: ComponentType<ListHandle<Reply, Row, Side>>;
  /** What is missing and where, for "Sorry, we couldn't find any …". */
  emptyText?: string | ((tab?: ListTab<Params>) => string);
  emptyCategory: string;
  endThreshold?: number;
  hasMoreButton?: boolean;
  /** An action after which the list asks again for what it shows. */
  reloadOn?: string;
};

/**
 * The screen of a long list: search, tabs, filters, count and rows. Every request is built in one place from what
 * stands in the search bar, the tabs and the last applied filter; the pager decides whose answer is shown.
 */
export function TransactionListScreen<Reply, Row, Params extends object, Side = unknown>(
  props: ListProps<Reply, Row, Params, Side>,
) {
  const { fetch, fixed, rowsOf, totalOf, hasMore, renderRow, searchFields, tabs, filters, toParams } = props;
  const { side: fetchSide, emptyText = 'Records', reloadOn = '', Above, Below } = props;
  const dispatch = useAppDispatch();
  const list = useRef<FlashListRef<Row>>(null);

  const toPage = (reply: Reply, page: number) => ({
    rows: rowsOf(reply) ?? [],
    total: totalOf?.(reply),
    hasMore: hasMore(reply, page),
  });
  const pager = useNewPager<Row, Params>(async (params, page, isFresh) => {
    const reply = await dispatch(fetch(params, page, isFresh));
    return reply && toPage(reply, page);
  });
  const { marked, tick, untickAll, ticksOf } = useTicks<Row>();

  const [text, setText] = useState('');
  const [field, setField] = useState(searchFields?.[0]);
  const [tab, setTab] = useState(tabs?.[0]);
  const [applied, setApplied] = useState<FilterSelection | null>(null);
  const [isFilterOpen, setFilterOpen] = useState(false);
  /** A new number gives a new filter sheet, with its initial choices. */
  const [sheet, setSheet] = useState(0);
  const [side, setSide] = useState<Side>();

  const queryOf = (given: { tab?: ListTab<Params>; selection?: FilterSelection | null; text?: string }) =>
    ({
      ...fixed,
      ...given.tab?.params,
      ...toParams?.(given.selection ?? null, given.tab),
      ...(given.text && field && { [field.param]: field.write?.(given.text) ?? given.text }),
    }) as Params;
  const loadSide = () => {
    if (fetchSide) void dispatch(fetchSide()).then((answer) => answer && setSide(answer));
  };
  const begin = useEffectEvent(() => {
    void pager.load(queryOf({ tab }));
    loadSide();
  });
  useEffect(() => begin(), []);
  useAction(reloadOn, () => void pager.reload());

  const toTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  const reset = () => {
    setText('');
    setApplied(null);
    setSheet((number) => number + 1);
  };

  const search = () => {
    const query = queryOf({ tab, selection: applied, text });
    // The search bar also searches when it is left; that needn't be a new question.
    if (pager.isAsked(query)) return;
    untickAll();
    props.onSearch?.(tab);
    toTop();
    void pager.load(query);
  };
  const openFilter = () => {
    props.onFilter?.(tab);
    untickAll();
    setText('');
    setFilterOpen(true);
  };
  const apply = (selection: FilterSelection) => {
    toTop();
    void pager.load(queryOf({ tab, selection }));
    setApplied(selection);
  };
  const changeTab = (next: ListTab<Params>) => {
    setTab(next);
    reset();
    pager.clear(props.dropsTotal);
    void pager.load(queryOf({ tab: next }));
  };
  const refresh = () => {
    reset();
    void pager.load(queryOf({ tab }), 'refresh');
    if (props.refreshesSide) loadSide();
  };

  const newestRefresh = useRef(refresh);
  useEffect(() => {
    newestRefresh.current = refresh;
  });
  const onRefresh = useCallback(() => newestRefresh.current(), []);
  const missing = typeof emptyText === 'string' ? emptyText : emptyText(tab);
  const empty = useMemo(
    () => <EmptyMessage text={missing} category={props.emptyCategory} />,
    [missing, props.emptyCategory],
  );
  const context = useMemo(() => ({ tab, marked, tick }), [tab, marked, tick]);
  const renderWithContext = useMemo(() => (row: Row) => renderRow(row, context), [renderRow, context]);
  const categories = useMemo(() => filters?.(side, tab), [filters, side, tab]);
  const handleOf = (rows: readonly Row[]): ListHandle<Reply, Row, Side> => ({
    ...{ rows, side, untickAll, ...ticksOf(rows) },
    reload: () => void pager.reload(),
    take: (reply) => {
      toTop();
      pager.take(toPage(reply, 1), queryOf({ tab }));
    },
    clearSearch: () => setText(''),
  });

  return (
    <View style={styles.screen}>
      {searchFields && (
        <View style={[styles.search, !categories && styles.searchAlone]}>
          <View style={styles.bar}>
            <SearchBar
              dropdownData={searchFields}
              searchTxt={text}
              onChangeText={(typed) => {
                untickAll();
                setText(typed);
              }}
              onDropDown={setField}
              onSearch={search}
              keyboardType={field?.keyboardType}
            />
          </View>
          {categories && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Filter"
              onPress={openFilter}
              style={({ pressed }) => [styles.filter, pressed && styles.pressed]}
            >
              <ZVImage name="tune" color={colors.primary} />
            </Pressable>
          )}
        </View>
      )}
      {props.top}
      {tabs && <TabBar tabData={tabs} onChange={changeTab} containerStyle={tabTrack} />}
      <Paged pager={pager}>
        {(shown) => (
          <>
            <ScreenBusy isLoading={shown.running === 'first'} />
            {props.legend}
            {props.countLabel && (
              <View style={styles.count}>
                <ZVText size="small" fontType="medium">{`${props.countLabel} ${shown.total}`}</ZVText>
                {props.hasGstNote && (
                  <ZVText size="small" fontType="medium">
                    {'Inclusive '}
                    <Text style={styles.gst}>GST*</Text>
                  </ZVText>
                )}
              </View>
            )}
            {Above && <Above {...handleOf(shown.rows)} />}
            <View style={styles.rows}>
              <PagedList
                {...shown}
                pager={pager}
                ref={list}
                renderRow={renderWithContext}
                onRefresh={onRefresh}
                empty={empty}
                endThreshold={props.endThreshold}
                hasMoreButton={props.hasMoreButton}
              />
            </View>
            {Below && <Below {...handleOf(shown.rows)} />}
          </>
        )}
      </Paged>
      {categories && (
        <FilterSheet
          key={sheet}
          openFilter={isFilterOpen}
          closeFilter={() => setFilterOpen(false)}
          data={categories}
          onApply={apply}
          onClear={() => setApplied(null)}
        />
      )}
    </View>
  );
}

/** The ground under a row of tabs, so that two rows stay apart. */
export const tabTrack: ViewStyle = {
  marginHorizontal: 12,
  marginBottom: 6,
  borderRadius: 30,
  backgroundColor: '#F3F6FD',
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 4,
    paddingVertical: 8,
  },
  searchAlone: { paddingRight: 12 },
  bar: { flex: 1 },
  filter: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  count: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16, paddingVertical: 8 },
  gst: { color: '#ff8b2d' },
  rows: { flex: 1 },
});
