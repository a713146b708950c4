import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';

import { appRoutes, type AppRoute, type RouteHeader } from '../config/routes';
import { widthScale } from '../utils/scale';
import { text } from '../utils/strings';
import { belowStatusBar, ScreenFrame } from './ScreenFrame';
import { screens } from './screens';

type Params = { title?: string; url?: string } | undefined;
const Stack = createNativeStackNavigator<Record<AppRoute, Params>>();

/** The longer a title, the smaller its letters, so that it stands beside the back button whole. */
const titleStyle = (title: string) => ({
  fontSize: Math.max(12, Math.min(18, widthScale(500) / title.length)),
});

const headerOptions =
  (header: RouteHeader) =>
  ({ route }: { route: { params?: { title?: string } } }): NativeStackNavigationOptions => {
    const title = (header.titleFromParams && text(route.params?.title)) || header.title || '';
    return {
      title: title || header.spoken,
      // In a header an empty text would be heard as a heading without words; without one it keeps the way back short.
      ...(!title && { headerTitle: header.hidden ? '' : () => null }),
      headerTitleStyle: titleStyle(title),
      headerShown: !header.hidden,
      ...(header.noBackTitle && { headerBackButtonDisplayMode: 'minimal' }),
      ...(header.noAnimation && { animation: 'none' }),
      ...(header.turns && { orientation: 'all' }),
    };
  };

/** Every screen that a signed-in partner can open. */
export const AppStack = () => (
  <Stack.Navigator initialRouteName="Home" screenOptions={belowStatusBar} screenLayout={ScreenFrame}>
    {(Object.keys(appRoutes) as AppRoute[]).map((name) => (
      <Stack.Screen
        key={name}
        name={name}
        component={screens[name]}
        options={headerOptions(appRoutes[name])}
      />
    ))}
  </Stack.Navigator>
);
