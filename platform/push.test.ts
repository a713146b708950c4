import * as messaging from '@react-native-firebase/messaging';
import notifee, { EventType, type Notification } from 'react-native-notify-kit';
import validate from '../node_modules/react-native-notify-kit/dist/validators/validateNotification';

import { notify, onNotificationTap } from './push';

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  getInitialNotification: jest.fn(async () => null),
  onNotificationOpenedApp: jest.fn(),
}));

test.each([
  [
    'all it can have',
    { title: 'A', body: 'B', longText: 'C', subtitle: 'D', image: 'https://a.example/b.png' },
  ],
  ['a picture alone', { image: 'https://a.example/b.png' }],
  ['nothing', {}],
  ['empty texts', { title: '', body: '', subtitle: '', image: '', tag: '' }],
])('the phone takes a notification with %s', async (_, notification) => {
  await notify({ ...notification, id: '1', actions: ['Play', 'Watch Later'] });
  const shown = jest.mocked(notifee.displayNotification).mock.lastCall![0] as Notification;
  expect(validate(shown).android?.actions).toHaveLength(2);
});

test('hears taps in every state of the app, and nothing but taps', async () => {
  jest.mocked(notifee.getInitialNotification).mockResolvedValueOnce(null);
  const tapped = jest.fn();
  onNotificationTap(tapped);
  const [whileOpen] = jest.mocked(notifee.onForegroundEvent).mock.lastCall!;
  const [whileClosed] = jest.mocked(notifee.onBackgroundEvent).mock.lastCall!;
  const [, fromThePhone] = jest.mocked(messaging.onNotificationOpenedApp).mock.lastCall!;
  for (const type of [EventType.DELIVERED, EventType.ACTION_PRESS, EventType.DISMISSED]) {
    whileOpen({ type, detail: {} });
    await whileClosed({ type, detail: {} });
  }
  expect(tapped).not.toHaveBeenCalled();

  whileOpen({ type: EventType.PRESS, detail: {} });
  await whileClosed({ type: EventType.PRESS, detail: {} });
  fromThePhone({ data: { product_tag: 'AllRenewal' } } as never);
  expect(tapped.mock.calls).toEqual([[{}], [{}], [{ tag: 'AllRenewal' }]]);

  const started = jest.fn();
  onNotificationTap(started); // the library's stand-in says that a notification started the app
  await Promise.resolve();
  expect(started).toHaveBeenCalledTimes(1);
});
