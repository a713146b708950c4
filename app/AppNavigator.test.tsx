import { act, render } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { serve } from '../platform/__mocks__/server';
import { store } from '../store';
import { navigateFromHome } from '../store/common/plain';
import { navigationRef, replace } from '../utils/navigation';
import { AppNavigator } from './AppNavigator';
import { HomeScreen } from './screens';

jest.mock('../platform/http');
jest.mock('./chooseStart', () => ({ chooseStart: () => new Promise(() => {}) }));

const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 740 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

test('a screen left for the home tab to open is opened when the signed-in app starts', async () => {
  jest.useFakeTimers();
  await HomeScreen.load(); // as the start does
  serve({});
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <AppNavigator />
      </SafeAreaProvider>
    </Provider>,
  );
  await wait(100);
  store.dispatch(navigateFromHome('CallToManager'));
  act(() => replace('App'));
  for (let turn = 0; turn < 5; turn++) await wait(200);
  expect(navigationRef.getCurrentRoute()?.name).toBe('CallToManager');
});
