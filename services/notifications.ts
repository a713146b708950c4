import { useEffect, useSyncExternalStore } from 'react';

import { appRoutes } from '../config/routes';
import { staticUrl } from '../config/staticUrl';
import { log } from '../platform/log';
import {
  askForNotifications,
  notify,
  onBackgroundPush,
  onNotificationTap,
  onPush,
  setBadge,
  type PushMessage,
} from '../platform/push';
import { persistor, store, useAppSelector } from '../store';
import type { LocalNotificationRecord } from '../store/common/notifications';
import {
  notificationFlagClear,
  notificationOpen,
  saveNewPushNotification,
  saveNewPushNotificationBadge,
} from '../store/common/plain';
import { sessionNumber } from '../store/session';
import { navigate, navigationRef } from '../utils/navigation';
import { isIOS } from '../utils/platform';
import { notificationCount } from './common';
import { getWebParamForHealthOrvel, getWebParamForOrvel } from './webJourneys';

function actionsOf({ is_video, is_offers }: NonNullable<PushMessage['data']>) {
  if (is_video === 'true') return ['Play', 'Watch Later'];
  return is_offers === 'true' ? ['View Offers'] : [];
}

const post = ({ id, messageId, data = {} }: PushMessage) =>
  notify({
    id: id ?? messageId,
    title: data.title,
    body: data.body,
    longText: data.large_body,
    subtitle: data.small_body,
    image: data.image,
    tag: data.product_tag,
    actions: actionsOf(data),
    data: {
      onclick_action: data.onclick_action ?? '',
      video_link: data.video_link ?? '',
      offer_url: data.offer_url ?? '',
      messageId: messageId ?? '',
    },
  }).catch((error) => log.warn('A notification could not be shown', error));

function parseList(text?: string): unknown[] | undefined {
  try {
    const list: unknown = JSON.parse(text || 'null');
    return Array.isArray(list) ? list : undefined;
  } catch {
    return undefined;
  }
}

/** What the notification list keeps of a message. */
function recordOf({ sentTime, data = {} }: PushMessage): LocalNotificationRecord {
  const time = sentTime ?? new Date().toISOString();
  return {
    id: time,
    timestamp: time,
    verb: data.title,
    description: data.body,
    carousel: parseList(data.carousel),
    gif: data.gif,
    image: data.image,
    is_offers: data.is_offers === 'true',
    is_video: data.is_video === 'true',
    offer_url: data.offer_url,
    onclick_action: data.onclick_action || null,
    product_tag: data.product_tag,
    video_link: data.video_link,
    is_persistent: false,
  };
}

/** As the server means it: "false" asks for a place in the list. */
const isKept = ({ data }: PushMessage) => data?.is_persistent === 'false';

const showBadge = (count: number) =>
  setBadge(count).catch((error) => log.warn('The badge could not be set', error));

const badgeCount = () => store.getState().common.notificationBadgeCount || 0;
let unsavedBadges = 0; // messages that the slice hasn't counted yet

/** Counts a message on the app's icon at once; what it returns counts it in the slice. */
function raiseBadge() {
  const session = sessionNumber();
  unsavedBadges += 1;
  void showBadge(badgeCount() + unsavedBadges);
  return () => {
    unsavedBadges -= 1;
    if (session === sessionNumber()) store.dispatch(saveNewPushNotificationBadge(badgeCount() + 1));
  };
}

/** The partner has seen all messages: they are counted anew, also on the app's icon. */
export function clearBadge() {
  store.dispatch(saveNewPushNotificationBadge(0));
  void showBadge(0);
}

function saveNotification(message: PushMessage) {
  const session = sessionNumber();
  const saveBadge = raiseBadge();
  setTimeout(saveBadge, 100);
  if (!isKept(message)) return;
  setTimeout(async () => {
    await persistor.ready; // the stored list takes the place of the present one
    // What came for a partner who has left is not the next one's.
    if (session === sessionNumber()) store.dispatch(saveNewPushNotification(recordOf(message)));
  }, 1000);
}

const isSignedIn = () =>
  navigationRef.isReady() && navigationRef.getRootState()?.routes.at(-1)?.name === 'App';

/** The unread count at the bell, where there is one. */
const renewCount = async () => isSignedIn() && store.dispatch(notificationCount());

/** Shows a push message on the phone; `save` also counts it and keeps it where it asks for that. */
export async function showLocalNotification(message: PushMessage, save: boolean) {
  await post(message);
  if (save) saveNotification(message);
  void renewCount();
}

/** The phone may end the app right after this, so everything is saved by then. */
async function receiveInBackground(message: PushMessage) {
  const save = async () => {
    await persistor.ready;
    if (isKept(message)) store.dispatch(saveNewPushNotification(recordOf(message)));
    raiseBadge()();
    await persistor.flush();
  };
  await Promise.all([post(message), save(), renewCount()]);
}

const motorJourney = (title: string) =>
  navigate('WebView', getWebParamForOrvel(title, staticUrl.ORVEL_MOTOR_INSURANCE));
const TAGS = new Map([
  ['twoWheeler', () => motorJourney('Buy Two Wheeler Insurance')],
  ['fourWheeler', () => motorJourney('Buy Private Car Insurance')],
  ['LifeContainer', () => navigate('LifeHomeScreen', {})],
  [
    'HealthScreen',
    () =>
      navigate('WebView', getWebParamForHealthOrvel('Health Insurance', staticUrl.ORVEL_HEALTH_INSURANCE)),
  ],
]);

/** Opens what a product tag stands for, or the route that it names; for any other the list of notifications. */
export function notificationNavigate(tag?: string) {
  if (!tag) return;
  const open = TAGS.get(tag);
  if (open) return open();
  const route = Object.hasOwn(appRoutes, tag) ? tag : 'Notification';
  // A form in which the partner is writing keeps what it was opened with.
  if (navigationRef.getCurrentRoute()?.name !== route) navigate(route, {});
}

let tappedTag: string | undefined;

/** For the entry of the app: hears taps and background messages, which may come before anything is on the screen. */
export function registerPushHandlers() {
  onBackgroundPush(receiveInBackground);
  onNotificationTap(({ tag }) => {
    tappedTag = isIOS ? tag : undefined;
    store.dispatch(notificationOpen());
  });
}

/** For the root component, when it mounts: asks for the permission and hears messages until it is unmounted. */
export function receivePushes() {
  askForNotifications().catch((error) => log.warn('Notifications may not be allowed', error));
  return onPush((message) => void showLocalNotification(message, true));
}

const onNavigation = (changed: () => void) => navigationRef.addListener('state', changed);

/** For the signed-in home host: opens what a tapped notification leads to, also one tapped before the sign-in. */
export function useTappedNotification() {
  const isTapped = useAppSelector((state) => state.common.isNotificationClicked);
  // Documents or a form of the onboarding may lie on top. Whatever opens below would close them.
  const isInFront = useSyncExternalStore(onNavigation, isSignedIn);
  useEffect(() => {
    if (!isTapped || !isInFront) return;
    // A moment later the navigators around the home host are ready too.
    const timer = setTimeout(() => {
      store.dispatch(notificationFlagClear());
      notificationNavigate(tappedTag || 'Notification');
      tappedTag = undefined;
    });
    return () => clearTimeout(timer);
  }, [isTapped, isInFront]);
}
