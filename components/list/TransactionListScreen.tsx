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
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '../../platform/Text';
import { type Thunk, useAppDispatch } from '../../store';
import { useAction } from '../../store/listen';
import { EmptyMessage } from '../cards/EmptyMessage';
import { ScreenBusy } from '../kit/ScreenBusy';
import { useLoad } from '../kit/useLoad';
import { ZVText } from '../kit/ZVText';
import { ChoicesNote } from '../search/ChoicesNote';
import { FilterButton } from '../search/FilterButton';
import { FilterSheet } from '../search/FilterSheet';
import { type FilterCategory, setInitialState } from '../search/filterSelection';
import { SearchBar } from '../search/SearchBar';
import { TabBar } from '../search/TabBar';
import { PagedList } from './PagedList';
import { type Occasion, Paged, type PageReply, useNewPager } from './pager';
import { type Asking, type ListSearchField, type ListTab, type Question, useQuestion } from './useQuestion';
import { useTicks } from './useTicks';

export type { ListSearchField, ListTab };

/** What a row may need beside its own fields. The same record until a tick or the tab changes. */
export type RowContext<Row, Params> = {
  tab?: ListTab<Params>;
  marked: ReadonlySet<Row>;
  tick: (row: Row, isOn: boolean) => void;
  untickAll: () => void;
};

/** What the parts above and below the rows can read and do. */
export type ListHandle<Reply, Row, Side> = {
  rows: readonly Row[];
  side?: Side;
  ticked: readonly Row[];
  /** For "Select All": worked out from the rows, so that it never disagrees with them. */
  areAllTicked: boolean;
  tickAll: () => void;
  untickAll: () => void;
  /**
   * Shows a first page without search and filter that came with another answer, such as that to a deletion. What the
   * partner has typed, searched or filtered after this record was made stays, and its rows are renewed instead.
   */
  take: (reply: Reply) => void;
  /** Takes deleted rows away when no such page came. */
  drop: (rows: readonly Row[]) => void;
};

export type ListProps<Reply, Row, Params, Side> = Asking<Params> & {
  fetch: (params: Params, page: number, occasion: Occasion) => Thunk<Promise<Reply | undefined>>;
  rowsOf: (reply: Reply) => PageReply<Row>['rows'];
  totalOf?: (reply: Reply) => number | undefined;
  hasMore: (reply: Reply, page: number) => boolean;
  /** Hides rows that the service can't leave out itself. */
  isShown?: (row: Row, params: Params) => boolean;
  /** Keep it the same from drawing to drawing, and the row's component memoised. */
  renderRow: (row: Row, context: RowContext<Row, Params>) => ReactElement;

  searchFields?: ListSearchField<Params>[];
  onlyButtonSearches?: boolean;
  onSearch?: (tab?: ListTab<Params>) => void;
  /** Below the search bar. */
  top?: ReactNode;
  tabs?: ListTab<Params>[];
  /** The tabs stand above the search bar. */
  hasTabsOnTop?: boolean;

  /** A further fetch at the start, whose answer fills the filters or a strip above the rows. */
  side?: () => Thunk<Promise<Side | undefined>>;
  /** Asks for it again when the list is pulled and when the tab changes. */
  refreshesSide?: boolean;
  filters?: (side: Side | undefined, tab?: ListTab<Params>) => FilterCategory[];
  /** Starts with, and goes back to, the filter sheet's initial choices, where no filter at all asks for more. */
  startsFiltered?: boolean;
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
  /** An action that has changed what the list shows: it is renewed in the background. */
  reloadOn?: string;
};

/** A total may come as a text or not at all. */
const readTotal = (total: unknown) => {
  const count = parseInt(String(total), 10);
  return Number.isNaN(count) ? undefined : count;
};

/** What the pager asks by. The parameters are worked out once, so that a further page belongs to the rows shown. */
type Query<Params> = { params: Params; isFiltered: boolean };

/**
 * The screen of a long list: search, tabs, filters, count and rows. `question` is what stands on the controls and makes
 * the next request; what the rows answer is the pager's to tell, and the mark of a filter follows that.
 */
export function TransactionListScreen<Reply, Row, Params extends object, Side = unknown>(
  props: ListProps<Reply, Row, Params, Side>,
) {
  const { fetch, rowsOf, totalOf, hasMore, renderRow, searchFields, tabs, filters, startsFiltered } = props;
  const { side: fetchSide, emptyText = 'Records', reloadOn = '', Above, Below } = props;
  const dispatch = useAppDispatch();

  const toPage = (reply: Reply, page: number) => ({
    rows: rowsOf(reply),
    total: readTotal(totalOf?.(reply)),
    hasMore: hasMore(reply, page),
  });
  const pager = useNewPager<Row, Query<Params>>(
    async ({ params }, page, occasion) => {
      const reply = await dispatch(fetch(params, page, occasion));
      return reply && toPage(reply, page);
    },
    (row, { params }) => props.isShown?.(row, params) ?? true,
  );
  const { marked, tick, untickAll, ticksOf } = useTicks<Row>();

  const sideLoad = useLoad(async () => (fetchSide ? dispatch(fetchSide()) : null));
  const side = sideLoad.reply ?? undefined;
  const blank = (tab?: ListTab<Params>) => ({
    tab,
    text: '',
    selection: startsFiltered ? setInitialState(filters?.(side, tab)) : null,
  });
  const { question, change, paramsOf, isNewest } = useQuestion<Params>(props, () => ({
    ...blank(tabs?.[0]),
    field: searchFields?.[0],
  }));
  const { tab, field, text } = question;
  const [isFilterOpen, setFilterOpen] = useState(false);
  const categories = filters?.(side, tab);

  /** Of the question, or of what it is about to become. */
  const queryOf = (fields?: Partial<Question<Params>>): Query<Params> => {
    const { selection } = { ...question, ...fields };
    const isInitial = () => JSON.stringify(selection) === JSON.stringify(setInitialState(categories));
    return { params: paramsOf(fields), isFiltered: !!selection && (!!startsFiltered || !isInitial()) };
  };
  const ask = (fields: Partial<Question<Params>>, running?: 'refresh') => {
    change(fields);
    void pager.load(queryOf(fields), running);
  };
  const begin = useEffectEvent(() => void pager.load(queryOf()));
  useEffect(() => begin(), []);
  useAction(reloadOn, () => void pager.reload());

  const search = () => {
    untickAll();
    props.onSearch?.(tab);
    ask({});
  };
  /** That needn't be a new question. Nor does a search begin behind the filters, which take the focus as well. */
  const leaveSearch = () => {
    if (!isFilterOpen && !pager.isAsked(queryOf())) search();
  };
  const openFilter = () => {
    props.onFilter?.(tab);
    untickAll();
    if (sideLoad.hasFailed) sideLoad.load();
    setFilterOpen(true);
  };
  const restart = (next?: ListTab<Params>, running?: 'refresh') => {
    ask(blank(next), running);
    if (props.refreshesSide) sideLoad.load();
  };
  const changeTab = (next: ListTab<Params>) => {
    pager.clear();
    restart(next);
  };

  const newestRefresh = useRef(() => {});
  useEffect(() => {
    newestRefresh.current = () => restart(tab, 'refresh');
  });
  const onRefresh = useCallback(() => newestRefresh.current(), []);
  const missing = typeof emptyText === 'string' ? emptyText : emptyText(tab);
  const empty = useMemo(
    () => <EmptyMessage text={missing} category={props.emptyCategory} />,
    [missing, props.emptyCategory],
  );
  const context = useMemo(() => ({ tab, marked, tick, untickAll }), [tab, marked, tick, untickAll]);
  const renderWithContext = useMemo(() => (row: Row) => renderRow(row, context), [renderRow, context]);
  const handleOf = (rows: readonly Row[]): ListHandle<Reply, Row, Side> => ({
    ...{ rows, side, untickAll, ...ticksOf(rows) },
    take: (reply) => {
      if (!isNewest()) return void pager.reload();
      change({ text: '' }); // the filter stands for the next question
      void pager.take(toPage(reply, 1), queryOf({ text: '', selection: null }));
    },
    drop: pager.drop,
  });

  const tabRow = tabs && (
    <TabBar
      tabData={tabs}
      onChange={changeTab}
      containerStyle={[tabTrack, props.hasTabsOnTop && styles.tabsOnTop]}
    />
  );

  return (
    <View style={styles.screen}>
      {props.hasTabsOnTop && tabRow}
      {searchFields && (
        <View style={[styles.search, !categories && styles.searchAlone]}>
          <View style={styles.bar}>
            <SearchBar
              dropdownData={searchFields}
              searchTxt={text}
              onChangeText={(typed) => {
                untickAll();
                change({ text: typed });
              }}
              onDropDown={(chosen) => change({ field: chosen })}
              onSearch={search}
              onLeave={props.onlyButtonSearches ? undefined : leaveSearch}
              keyboardType={field?.keyboardType}
            />
          </View>
          {categories && (
            <Paged pager={pager}>
              {({ query }) => <FilterButton isActive={!!query?.isFiltered} onPress={openFilter} />}
            </Paged>
          )}
        </View>
      )}
      {props.top}
      {!props.hasTabsOnTop && tabRow}
      <Paged pager={pager}>
        {(shown) => (
          <>
            <ScreenBusy isLoading={shown.running === 'first'} />
            {props.legend}
            {props.countLabel && (
              <View style={styles.count}>
                <ZVText size="small" fontType="medium">
                  {shown.total === undefined ? '' : `${props.countLabel} ${shown.total}`}
                </ZVText>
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
          openFilter={isFilterOpen}
          closeFilter={() => setFilterOpen(false)}
          data={categories}
          selection={question.selection}
          whenEmpty={<ChoicesNote {...sideLoad} />}
          onApply={(selection) => ask({ selection, text: '' })}
          onClear={() => change({ selection: null })}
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
  backgroundColor: '#E9EFFC',
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  tabsOnTop: { marginTop: 10, marginBottom: 0 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 4,
    paddingVertical: 8,
  },
  searchAlone: { paddingRight: 12 },
  bar: { flex: 1 },
  count: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16, paddingVertical: 8 },
  gst: { color: '#ff8b2d' },
  rows: { flex: 1 },
});
