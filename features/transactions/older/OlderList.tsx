/*
 * Connects one older service to a paged list. The pager asks for a page, the component dispatches
 * the thunk from fetch with the partner code, and rowsOf and hasMore turn the reply into what the
 * pager takes. Loading starts by itself when the list opens, and a refresh loads it again.
 */
import { type ReactElement, useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { NoDataFound } from '../../../components/cards/NoDataFound';
import { PagedList } from '../../../components/list/PagedList';
import { usePager } from '../../../components/list/pager';
import { type Thunk, useAppDispatch } from '../../../store';
import { usePartnerCode } from '../../../store/partner';

export const NOTHING_SOLD = 'Successful transaction from your customers shall appear here';

type Props<Reply, Row> = {
  fetch: (page: number, executive_code?: string) => Thunk<Promise<Reply | undefined>>;
  rowsOf: (reply: Reply) => readonly Row[] | undefined;
  hasMore: (reply: Reply, page: number) => boolean;
  renderRow: (row: Row) => ReactElement;
  empty?: ReactElement;
  hasMoreButton?: boolean;
};

/**
 * Built once, so the default for empty is the same element on every render.
 */
const nothing = <NoDataFound message={NOTHING_SOLD} />;

/** The rows of an older service, without search and filter. */
export function OlderList<Reply, Row>({
  fetch,
  rowsOf,
  hasMore,
  empty = nothing,
  ...rest
}: Props<Reply, Row>) {
  const dispatch = useAppDispatch();
  const executive_code = usePartnerCode();
  const { pager, ...shown } = usePager<Row, string | undefined>(async (code, page) => {
    const reply = await dispatch(fetch(page, code));
    // An undefined reply is passed on as it is, so rowsOf and hasMore are called with real replies
    // only.
    return reply && { rows: rowsOf(reply), hasMore: hasMore(reply, page) };
  });
  // Loads again when the partner code changes. The void keeps the promise from being returned,
  // since React expects a cleanup function or nothing.
  useEffect(() => void pager.load(executive_code), [pager, executive_code]);
  const onRefresh = useCallback(() => void pager.load(executive_code, 'refresh'), [pager, executive_code]);
  return (
    <View style={styles.screen}>
      <PagedList {...rest} {...shown} pager={pager} onRefresh={onRefresh} empty={empty} showsLoading />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, paddingTop: 6 } });
