import dayjs from 'dayjs';
import { useCallback, useEffect, useState } from 'react';
import { SectionList, StyleSheet } from 'react-native';

import { NoDataFound } from '../../../components/cards/NoDataFound';
import { RetryNote } from '../../../components/kit/RetryNote';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVText } from '../../../components/kit/ZVText';
import { RowGuard } from '../../../components/list/RowGuard';
import { ZoomView } from '../../../components/slider/ZoomView';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { RefreshControl } from '../../../platform/RefreshControl';
import { fetchNotification, notificationRead } from '../../../services/common';
import { clearBadge } from '../../../services/notifications';
import { useAppDispatch, useAppSelector } from '../../../store';
import { partner } from '../../../store/partner';
import type { NotificationItem } from '../../../store/common/notifications';
import { setInitiallSavedNotification, showNotificationLoading } from '../../../store/common/plain';
import { NOTIFICATION_OPEN } from '../../../store/common/types';
import { useAction } from '../../../store/listen';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';
import { followProductTag } from '../followProductTag';
import { NotificationRow } from './NotificationRow';
import { NotificationsList } from './NotificationsList';

/** Nothing for notifications without a readable time. */
function dateFilter(date: string | undefined) {
  const day = dayjs(date ?? NaN);
  if (!day.isValid()) return undefined;
  if (day.isSame(dayjs(), 'day')) return 'Today';
  if (day.isSame(dayjs().subtract(1, 'day'), 'day')) return 'Yesterday';
  return day.format('DD-MM-YYYY');
}

/** The server's notifications by day, newest first. */
export function NotificationScreen() {
  const dispatch = useAppDispatch();
  const groups = useAppSelector((state) => state.common.allNotification);
  const [running, setRunning] = useState<'first' | 'refresh' | undefined>('first');
  const [hasList, setHasList] = useState(false);
  const [imageForZoom, setImageForZoom] = useState<string>();
  const [zoomView, setZoomView] = useState(false);

  const load = useCallback(
    (isBackground = false) =>
      dispatch(fetchNotification({ isBackground })).then((list) => {
        if (!list) return;
        setHasList(true);
        clearBadge();
      }),
    [dispatch],
  );
  const refresh = async () => {
    setRunning('refresh');
    await load();
    setRunning(undefined);
  };

  useEffect(() => {
    const username = partner()?.executive_code;
    ZVFirebase.shootEvent(Events.NOTIFICATIONS_SCREEN, { username });
    dispatch(setInitiallSavedNotification());
    dispatch(showNotificationLoading());
    clearBadge();
    void load().then(() => setRunning(undefined));
  }, [dispatch, load]);

  // A tapped notification leads here, where the list may be open already.
  useAction(NOTIFICATION_OPEN, () => void load(true));

  const markRead = useCallback(
    async ({ id }: NotificationItem) => {
      if ((await dispatch(notificationRead(id))) !== undefined) await load(true);
    },
    [dispatch, load],
  );
  const open = useCallback(
    (item: NotificationItem) => {
      if (item.onclick_action) navigate('WebView', { url: item.onclick_action });
      else followProductTag(NotificationsList, item.product_tag);
      void markRead(item);
    },
    [markRead],
  );
  const zoom = useCallback(
    (item: NotificationItem) => {
      setImageForZoom(item.image ?? undefined);
      setZoomView(true);
      void markRead(item);
    },
    [markRead],
  );

  const drawRow = (item: NotificationItem) => <NotificationRow item={item} onPress={open} onZoom={zoom} />;
  return (
    <>
      <SectionList
        sections={groups}
        keyExtractor={({ id }, index) => String(id ?? index)}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => (
          <ZVText fontType="bold" color={colors.indigo} style={styles.day}>
            {dateFilter(section.date)}
          </ZVText>
        )}
        renderItem={({ item }) => <RowGuard row={item} render={drawRow} />}
        refreshControl={
          <RefreshControl
            refreshing={running === 'refresh'}
            onRefresh={refresh}
            colors={[colors.primary]}
            tintColor={colors.primary}
          />
        }
        ListEmptyComponent={
          hasList ? (
            <NoDataFound message="You have no notifications yet" />
          ) : running ? null : (
            <RetryNote text="Your notifications did not load." onPress={() => void refresh()} />
          )
        }
        contentContainerStyle={styles.list}
      />
      <ZVActivityIndicator isLoading={running === 'first'} />
      <ZoomView show={zoomView} data={imageForZoom} onPress={() => setZoomView(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  day: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
});
