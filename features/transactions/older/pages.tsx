/*
 * Makes the seven pages of older policies from one factory. olderPage takes the thunk, the card
 * and the action that fills the line's place in the store, and returns a component that lists the
 * rows through OlderList. A press on a download button goes through confirmDownload, unless the
 * line downloads at once; then the event is sent, if there is one, and the document is opened.
 */
import dayjs from 'dayjs';
import { type ComponentType, type ReactElement, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { hasNext } from '../../../components/list/pager';
import { EmptyFolder } from '../../../components/pictures/EmptyFolder';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { openDocument } from '../../../services/downloads';
import { type Thunk, useAppDispatch } from '../../../store';
import type { AppAction } from '../../../store/reducer';
import { ZVFirebase } from '../../../utils/analytics';
import * as old from '../actions/oldTransactions';
import { confirmDownload } from '../confirmDownload';
import * as slice from '../slices/transactions';
import { NOTHING_SOLD, OlderList } from './OlderList';
import * as cards from './policyCards';

/** What one line of business has of its own. */
type Line<Row> = {
  /**
   * Takes the partner before the page, the reverse of the order in which OlderList passes them.
   */
  fetch: (executive_code: string | undefined, page: number) => Thunk<Promise<slice.OldPage | undefined>>;
  /** Fills the line's place in the store, which is emptied when the page closes. */
  fill: (page: slice.OldPage) => AppAction;
  /**
   * The row's fields and onPressDownload arrive together as props, and the handler is set last, so
   * it wins over a row field of the same name.
   */
  Card: ComponentType<Row & cards.Downloading>;
  downloadEvent?: string;
  /** Downloads without asking the partner to check the policy first. */
  downloadsAtOnce?: boolean;
  empty?: ReactElement;
};

/** Makes the page that lists the partner's sold policies of one line of business. */
function olderPage<Row extends object>({
  fetch,
  fill,
  Card,
  downloadEvent,
  downloadsAtOnce,
  empty,
}: Line<Row>) {
  const onPressDownload: cards.Downloading['onPressDownload'] = (document) => {
    // Runs after the partner has agreed, or straight away for a line that skips the question, so a
    // cancelled download sends no event.
    const download = () => {
      if (downloadEvent) ZVFirebase.shootEvent(downloadEvent);
      openDocument(document);
    };
    if (downloadsAtOnce) download();
    else confirmDownload(download);
  };
  const renderRow = (row: Row) => <Card {...row} onPressDownload={onPressDownload} />;

  // Call olderPage at module level only: each call returns a new component type, and a new type on
  // every render would make React unmount the page and load it again.
  return function OlderPage() {
    const dispatch = useAppDispatch();
    // Nothing happens on opening; the returned function is the cleanup that runs on closing. The
    // list draws its rows from the replies, not from this place in the store.
    useEffect(() => () => void dispatch(fill({})), [dispatch]);
    return (
      <OlderList
        fetch={(page, executive_code) => fetch(executive_code, page)}
        rowsOf={(reply) => reply.results as Row[] | undefined}
        hasMore={hasNext}
        renderRow={renderRow}
        empty={empty}
        hasMoreButton
      />
    );
  };
}

export const MotorTransactionsScreen = olderPage({
  fetch: old.fetchMotorTransaction,
  fill: slice.translationSuccess,
  Card: cards.MotorView,
  downloadEvent: Events.DOWNLOAD_MOTOR_POLICY,
});

const NoOwnDamage = () => (
  <View style={styles.empty}>
    <EmptyFolder size={180} />
    <ZVText color={colors.accent} style={styles.centred}>{`${NOTHING_SOLD}.`}</ZVText>
  </View>
);

export const ODTransactionsScreen = olderPage({
  fetch: old.getODTransaction,
  fill: slice.odTransactionSuccess,
  Card: cards.ODTransactionView,
  downloadEvent: Events.DOWNLOAD_SAOD_POLICY,
  empty: <NoOwnDamage />,
});

/**
 * Without a downloadEvent the partner is still asked first, but the download leaves no event.
 */
export const TPTransactionsScreen = olderPage({
  fetch: old.fetchTpTransaction,
  fill: slice.tpTransactionSuccess,
  Card: cards.TPTransactionView,
});

export const CVTransactionsScreen = olderPage({
  fetch: old.getLegacyCVTransaction,
  fill: slice.cvTransactionSuccess,
  Card: cards.CVView,
  downloadEvent: Events.DOWNLOAD_CV_POLICY,
  downloadsAtOnce: true,
});

export const HealthTransactionsScreen = olderPage({
  fetch: old.fetchHealthTransaction,
  fill: slice.healthTransactionSuccess,
  Card: cards.HealthView,
  downloadEvent: Events.DOWNLOAD_HEALTH_POLICY,
});

export const LifeTransactionsScreen = olderPage({
  // The end day is worked out at each fetch, not when the module loads, so an app left open
  // overnight asks up to the new day. The start stays fixed.
  fetch: (executive_code, page) =>
    old.fetchLifeTransaction(executive_code, page, dayjs().format('YYYY-M-D'), '2016-01-01'),
  fill: slice.lifeTransactionSuccess,
  Card: cards.LifeView,
  downloadEvent: Events.DOWNLOAD_LIFE_POLICY,
});

export const RPATransactionsScreen = olderPage({
  fetch: old.rpaHealthTransaction,
  fill: slice.rpatranslationSuccess,
  Card: cards.RPATransactionsView,
  downloadEvent: Events.DOWNLOAD_RPA_POLICY,
});

const styles = StyleSheet.create({
  empty: { marginTop: 40, alignItems: 'center' },
  centred: { textAlign: 'center' },
});
