import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import {
  notify,
  onBackgroundPush,
  onNotificationTap,
  onPush,
  setBadge,
  type PushMessage,
} from '../platform/push';
import { createStore, store } from '../store';
import { LOGOUT } from '../store/session';
import { navigate, navigationRef, replace } from '../utils/navigation';
import { notificationCount } from './common';
import {
  notificationNavigate,
  receivePushes,
  registerPushHandlers,
  useTappedNotification,
} from './notifications';

jest.mock('../platform/push', () => ({
  askForNotifications: jest.fn(async () => {}),
  notify: jest.fn(async () => {}),
  onBackgroundPush: jest.fn(),
  onNotificationTap: jest.fn(),
  onPush: jest.fn(),
  setBadge: jest.fn(async () => {}),
}));
let mockIsIOS = false;
jest.mock('../utils/platform', () => ({
  get isIOS() {
    return mockIsIOS;
  },
}));
jest.mock('./common', () => ({ notificationCount: jest.fn(() => ({ type: 'count' })) }));

registerPushHandlers();
receivePushes();
const arrive = jest.mocked(onPush).mock.calls[0][0];
const arriveInBackground = jest.mocked(onBackgroundPush).mock.calls[0][0];
const tap = jest.mocked(onNotificationTap).mock.calls[0][0];
const common = () => store.getState().common;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2025-03-01T10:00:00Z') });
  jest.clearAllMocks();
  store.dispatch({ type: LOGOUT });
});

const flags = { is_offers: false, is_video: false, is_persistent: false, read: false };
test.each<[string, PushMessage, object, object]>([
  [
    'a video with all it can have',
    {
      messageId: 'm1',
      id: 'i1',
      sentTime: 1740000000000,
      data: {
        title: 'New film',
        body: 'Watch it',
        large_body: 'Watch it today',
        small_body: 'Training',
        image: 'https://files.example/film.png',
        carousel: '[{"image":"1.png"}]',
        product_tag: 'health',
        onclick_action: 'https://site.example/film',
        video_link: 'https://video.example/1',
        is_video: 'true',
        is_offers: 'true',
        is_persistent: 'false',
      },
    },
    {
      id: 'i1',
      title: 'New film',
      body: 'Watch it',
      longText: 'Watch it today',
      subtitle: 'Training',
      image: 'https://files.example/film.png',
      tag: 'health',
      actions: ['Play', 'Watch Later'],
      data: {
        onclick_action: 'https://site.example/film',
        video_link: 'https://video.example/1',
        offer_url: '',
        messageId: 'm1',
      },
    },
    {
      ...flags,
      id: 1740000000000,
      timestamp: 1740000000000,
      verb: 'New film',
      description: 'Watch it',
      carousel: [{ image: '1.png' }],
      image: 'https://files.example/film.png',
      is_video: true,
      is_offers: true,
      onclick_action: 'https://site.example/film',
      product_tag: 'health',
      video_link: 'https://video.example/1',
    },
  ],
  [
    'a bare message with an unreadable list of pictures',
    { messageId: 'm2', data: { title: 'Hi', carousel: '[{', is_persistent: 'false' } },
    { id: 'm2', title: 'Hi', actions: [] },
    {
      ...flags,
      id: '2025-03-01T10:00:01.000Z',
      timestamp: '2025-03-01T10:00:01.000Z',
      verb: 'Hi',
      onclick_action: null,
    },
  ],
])('shows and keeps %s', async (_, message, shown, kept) => {
  arrive(message);
  await jest.advanceTimersByTimeAsync(1000);
  expect(notify).toHaveBeenCalledWith(expect.objectContaining(shown));
  expect(common().notification).toEqual([kept]);
});

test('messages close together count one each; only those that ask for it are kept, the newest first', async () => {
  arrive({ data: { title: 'One', is_persistent: 'false' } });
  arrive({ data: { title: 'Two', is_persistent: 'true' } });
  arrive({});
  await jest.advanceTimersByTimeAsync(50);
  arrive({ data: { title: 'Three', is_persistent: 'false' } });
  await jest.advanceTimersByTimeAsync(1100);
  expect(jest.mocked(setBadge).mock.calls).toEqual([[1], [2], [3], [4]]);
  expect(common().notificationBadgeCount).toBe(4);
  expect(common().notification.map(({ verb }) => verb)).toEqual(['Three', 'One']);
  expect(notificationCount).not.toHaveBeenCalled();
});

test('a message that arrives in the background is stored for good before its handler ends', async () => {
  jest.mocked(notify).mockRejectedValueOnce(new Error('not allowed'));
  jest.spyOn(console, 'warn').mockImplementation();
  await arriveInBackground({ data: { title: 'Earlier', is_persistent: 'false' } });
  await arriveInBackground({ data: { title: 'Later', is_persistent: 'false' } });
  expect(common().notificationBadgeCount).toBe(2);

  const next = createStore(); // the app starts anew
  await next.persistor.ready;
  expect(next.store.getState().common.notification.map(({ verb }) => verb)).toEqual(['Later', 'Earlier']);
});

describe('in the app', () => {
  const Root = createNativeStackNavigator<Record<string, undefined>>();
  const Stack = createNativeStackNavigator<Record<string, undefined>>();
  const Empty = () => null;
  const Home = () => {
    useTappedNotification();
    return null;
  };
  const App = () => (
    <Stack.Navigator>
      <Stack.Screen name="Home" component={Home} />
      {['Notification', 'AllRenewal', 'LifeHomeScreen', 'WebView'].map((name) => (
        <Stack.Screen key={name} name={name} component={Empty} />
      ))}
    </Stack.Navigator>
  );
  const open = (first: string) =>
    render(
      <Provider store={store}>
        <NavigationContainer ref={navigationRef}>
          <Root.Navigator initialRouteName={first}>
            <Root.Screen name="Auth" component={Empty} />
            <Root.Screen name="App" component={App} />
            <Root.Screen name="KycUploadDocStack" component={Empty} />
          </Root.Navigator>
        </NavigationContainer>
      </Provider>,
    );
  const settle = () => act(() => jest.advanceTimersByTimeAsync(10));
  const current = () => navigationRef.getCurrentRoute()?.name;

  test('a tapped notification opens the list, and waits for the sign-in where nobody is signed in', async () => {
    open('Auth');
    act(() => tap({}));
    await settle();
    expect(current()).toBe('Auth');

    act(() => replace('App'));
    await settle();
    expect(current()).toBe('Notification');

    act(() => navigate('AllRenewal'));
    act(() => tap({ tag: 'LifeContainer' }));
    await settle();
    expect(current()).toBe('Notification');
    expect(common().isNotificationClicked).toBe(false);

    mockIsIOS = true;
    act(() => tap({ tag: 'LifeContainer' }));
    await settle();
    expect(current()).toBe('LifeHomeScreen');
    mockIsIOS = false;
  });

  test('a tapped notification waits until the partner has left his documents', async () => {
    open('App');
    await settle();
    act(() => navigate('KycUploadDocStack'));
    act(() => tap({}));
    await settle();
    expect(current()).toBe('KycUploadDocStack');
    act(() => navigationRef.goBack());
    await settle();
    expect(current()).toBe('Notification');
  });

  test.each([
    ['AllRenewal', 'AllRenewal'],
    ['LifeContainer', 'LifeHomeScreen'],
    ['fourWheeler', 'WebView'],
    ['HealthScreen', 'WebView'],
    ['two_wheeler', 'Notification'],
    ['Auth', 'Notification'],
    ['toString', 'Notification'],
    ['', 'Home'],
    [undefined, 'Home'],
  ])('the tag %p leads to %s', async (tag, route) => {
    open('App');
    await settle();
    act(() => notificationNavigate(tag));
    expect(current()).toBe(route);
  });

  test('a tag leaves the screen that is in front already as it was opened', async () => {
    open('App');
    await settle();
    act(() => navigate('AllRenewal', { id: 7 }));
    act(() => notificationNavigate('AllRenewal'));
    expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'AllRenewal', params: { id: 7 } });
  });

  test('a message asks for the new unread count where a partner is signed in', async () => {
    open('App');
    await act(async () => arrive({}));
    expect(notificationCount).toHaveBeenCalledTimes(1);
    await act(() => arriveInBackground({}));
    expect(notificationCount).toHaveBeenCalledTimes(2);
  });
});
