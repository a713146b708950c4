import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';

import { navigate, navigationRef, replace, useOwnScreen } from './navigation';

type OwnScreen = ReturnType<typeof useOwnScreen>;
const Stack = createNativeStackNavigator();
const Root = createNativeStackNavigator();

let form: OwnScreen;
const Screen = () => null;
function Form() {
  const own = useOwnScreen();
  useEffect(() => {
    form = own;
  });
  return null;
}
const Tab = createBottomTabNavigator();
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="First" component={Screen} />
    <Tab.Screen name="Second" component={Form} />
  </Tab.Navigator>
);
const App = () => (
  <Stack.Navigator>
    {['Home', 'List', 'Details', 'Notification', 'Done'].map((name) => (
      <Stack.Screen key={name} name={name} component={Screen} />
    ))}
    <Stack.Screen name="Form" component={Form} />
    <Stack.Screen name="Tabs" component={Tabs} />
  </Stack.Navigator>
);

const routes = () => navigationRef.getRootState()?.routes[0].state?.routes ?? [];
const open = () => routes().map(({ name }) => name);
const go = (name: string, params?: object) => act(() => navigate(name, params));

beforeEach(async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="App" component={App} />
        <Root.Screen name="Auth" component={Screen} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await go('List', { tab: 'open', page: 2 });
  await go('Details');
  await go('Form');
});

type Case = [what: string, leave: () => void, left: string[]];
const cases: Case[] = [
  ['closes', () => form.close(), ['Home', 'List', 'Details']],
  ['closes with the one below', () => form.close(2), ['Home', 'List']],
  ['never closes the first screen', () => form.close(9), ['Home']],
  ['gives its place away', () => form.replace('Done'), ['Home', 'List', 'Details', 'Done']],
  ['gives two places away', () => form.replace('Done', {}, 2), ['Home', 'List', 'Done']],
  ['returns', () => form.popTo('List'), ['Home', 'List']],
  ['stays', () => form.popTo('Form'), ['Home', 'List', 'Details', 'Form']],
  ['returns to what was not open', () => form.popTo('Done'), ['Home', 'List', 'Details', 'Done']],
];

test.each(cases)('a form %s, whatever lies on top of it by then', async (_, leave, left) => {
  await go('Notification');
  await act(leave);
  expect(open()).toEqual([...left, 'Notification']);
  await act(leave);
  expect(open()).toEqual([...left, 'Notification']);
});

test('what a form opens lies right on top of it, and a form that has been left opens nothing', async () => {
  await go('Notification');
  await act(() => form.open('Done'));
  expect(open()).toEqual(['Home', 'List', 'Details', 'Form', 'Done', 'Notification']);
  await act(() => form.close());
  await act(() => form.open('Done'));
  expect(open()).toEqual(['Home', 'List', 'Details', 'Done', 'Notification']);
});

test('a page among tabs closes the screen that holds them', async () => {
  await go('Tabs');
  await go('Second');
  await go('Notification');
  await act(() => form.close());
  expect(open()).toEqual(['Home', 'List', 'Details', 'Form', 'Notification']);
});

test('a screen that is returned to keeps its parameters beside the new ones', async () => {
  await act(() => form.popTo('List', { tab: 'closed' }));
  expect(open()).toEqual(['Home', 'List']);
  expect(routes()[1].params).toEqual({ tab: 'closed', page: 2 });
});

test('a form that outlives its session leaves the sign-in alone', async () => {
  const complained = jest.spyOn(console, 'error');
  await act(() => replace('Auth'));
  await act(() => {
    form.close();
    form.replace('Done');
    form.popTo('List', { tab: 'open' });
  });
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: 'Auth' }]);
  expect(complained).not.toHaveBeenCalled();
});
