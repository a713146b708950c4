import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';

import { appRoutes, type AppRoute, type RouteHeader } from '../config/routes';
import { NotBuiltScreen } from './NotBuiltScreen';
import { belowStatusBar, ScreenFrame } from './ScreenFrame';
import { screens } from './screens';

const Stack = createNativeStackNavigator<Record<AppRoute, { title?: string } | undefined>>();

const headerOptions =
  (header: RouteHeader) =>
  ({ route }: { route: { params?: { title?: string } } }): NativeStackNavigationOptions => ({
    headerShown: !header.hidden,
    title: (header.titleFromParams && route.params?.title) || (header.title ?? ''),
    ...(header.noBackTitle && { headerBackButtonDisplayMode: 'minimal' }),
    ...(header.noAnimation && { animation: 'none' }),
  });

/** Every screen that a signed-in partner can open. */
export const AppStack = () => (
  <Stack.Navigator initialRouteName="Home" screenOptions={belowStatusBar} screenLayout={ScreenFrame}>
    {(Object.keys(appRoutes) as AppRoute[]).map((name) => (
      <Stack.Screen
        key={name}
        name={name}
        component={screens[name] ?? NotBuiltScreen}
        options={headerOptions(appRoutes[name])}
      />
    ))}
  </Stack.Navigator>
);
