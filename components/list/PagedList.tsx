import type { FlashList as List, FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { memo, type ReactElement, useCallback, useEffect, useRef } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { RefreshControl } from '../../platform/RefreshControl';
import { Spinner } from '../../platform/Spinner';
import { late } from '../../utils/screen';
import { RetryNote } from '../kit/RetryNote';
import { ZVButton } from '../kit/ZVButton';
import { useIsInFront } from '../Layers';
import type { Pager, PagerState } from './pager';
import { Resting } from './Resting';
import { RowGuard } from './RowGuard';

// The library is heavy; its code loads with the first list, while the server answers.
const LateList = late(() => import('../compiledLibraries').then((m) => m.FlashList));
const FlashList = LateList as typeof List;

/** Loads this code ahead. */
export const loadListCode = LateList.load;

type Props<Row> = PagerState<Row> & {
  pager: Pager<Row, any>;
  /** Called again for a row only when the row or this function changes: keep it the same from drawing to drawing. */
  renderRow: (row: Row) => ReactElement;
  onRefresh: () => void;
  /** Shown when the answer holds no rows. */
  empty: ReactElement;
  /** How near the end asks for the next page, in visible lengths. */
  endThreshold?: number;
  /** Further pages come by a button, not by scrolling. */
  hasMoreButton?: boolean;
  /** Above the rows, and scrolls with them. */
  header?: ReactElement;
  /** The list itself shows that a first page is on its way, for screens without an overlay. */
  showsLoading?: boolean;
};

/** A drag closes the keyboard. A browser takes all scrolling for one, also that to the top of new rows. */
const dragging =
  Platform.OS === 'web' ? { onTouchMove: Keyboard.dismiss } : ({ keyboardDismissMode: 'on-drag' } as const);

const keyOf = (row: unknown, index: number) => `${(row as { id?: unknown }).id ?? ''}${index}`;

const spinner = <Spinner size="large" color={colors.primary} />;

type NotLoadedProps = Pick<PagerState<unknown>, 'rows' | 'hasFailed'> & { pager: Pager<any, any> };

/** Stands above the rows until the newest question is answered: they belong to an earlier one, or there are none. */
export const NotLoaded = ({ rows, hasFailed, pager }: NotLoadedProps) =>
  (hasFailed === 'first' || (hasFailed && rows.length === 0)) && (
    <RetryNote text="The list did not load." onPress={() => void pager.retry()} />
  );

/** The rows of a pager, with pull-to-refresh and what stands below them: a spinner, or the button for more. */
function Rows<Row>(props: Props<Row>) {
  const { pager, rows, running, hasMore, isEmpty, hasFailed, renderRow, onRefresh, empty } = props;
  const { endThreshold = 0.5, hasMoreButton = false, header, showsLoading = false } = props;
  const renderItem = useCallback<ListRenderItem<Row>>(
    ({ item }) => <RowGuard row={item} render={renderRow} />,
    [renderRow],
  );
  // A browser gives covered rows no height: the list would lose the partner's place, and read on to its last page.
  const isInFront = useIsInFront();
  const isWaiting = showsLoading && running === 'first';
  const needsButton = hasMore && rows.length > 0 && !running && (hasMoreButton || hasFailed);

  // A new question, and a new first page, begin at the top. A browser can't move a covered list: that waits too.
  const list = useRef<FlashListRef<Row>>(null);
  const top = running === 'first' ? undefined : rows[0];
  const begun = useRef(top);
  useEffect(() => {
    if (!isInFront || begun.current === top) return;
    begun.current = top;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isInFront, top]);

  return (
    <>
      <View style={styles.note}>
        <NotLoaded {...props} />
      </View>
      <Resting isResting={Platform.OS === 'web' && !isInFront}>
        <FlashList
          ref={list}
          data={rows}
          renderItem={renderItem}
          keyExtractor={keyOf}
          // All rows in view at once; the library measures after each batch.
          overrideProps={{ initialDrawBatchSize: 6 }}
          onEndReached={hasMoreButton ? undefined : pager.loadMore}
          onEndReachedThreshold={endThreshold}
          maintainVisibleContentPosition={{ disabled: true }}
          refreshControl={
            <RefreshControl
              refreshing={running === 'refresh' || (isWaiting && rows.length > 0)}
              onRefresh={onRefresh}
              colors={[colors.primary]}
              tintColor={colors.primary}
            />
          }
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          {...dragging}
          contentContainerStyle={styles.content}
          ListHeaderComponent={header}
          ListEmptyComponent={isEmpty ? empty : isWaiting ? spinner : null}
          ListFooterComponent={
            <View style={styles.footer}>
              {running === 'next' && spinner}
              {needsButton && <ZVButton value="More Data" buttonType="wired" onPress={pager.loadMore} />}
            </View>
          }
        />
      </Resting>
    </>
  );
}

export const PagedList = memo(Rows) as typeof Rows;

const styles = StyleSheet.create({
  note: { paddingHorizontal: 12 },
  content: { paddingHorizontal: 12 },
  footer: { minHeight: 60, justifyContent: 'center' },
});
