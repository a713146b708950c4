import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { fonts } from '../config/fonts';
import { store } from '../store';
import { navigationRef, type RootRoute } from '../utils/navigation';
import { screen } from '../utils/screen';
import { AppStack } from './AppStack';
import { FirstMoment } from './FirstMoment';
import { ScreenFrame } from './ScreenFrame';
import { HomeScreen } from './screens';
import { SplashScreen } from './SplashScreen';

const ZvIntroScreen = screen(() => import('./intro/ZvIntroScreen').then((m) => m.ZvIntroScreen));
const AuthStack = screen(() => import('./AuthStack').then((m) => m.AuthStack));
const KycAuthStack = screen(() => import('./KycAuthStack').then((m) => m.KycAuthStack));
const KycUploadDocStack = screen(() => import('./KycUploadDocStack').then((m) => m.KycUploadDocStack));
const RootStack = createNativeStackNavigator<Record<RootRoute, object | undefined>>();

const face = (fontFamily: string) => ({ fontFamily, fontWeight: 'normal' as const });
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: '#f8faff' },
  fonts: {
    regular: face(fonts.montserratRegular),
    medium: face(fonts.montserratMedium),
    bold: face(fonts.montserratSemiBold),
    heavy: face(fonts.montserratBold),
  },
};

/** In a browser the title carries the badge too; see `setBadge`. */
const badge = () => document.title.match(/^\(\d+\) /)?.[0] ?? '';

/** The stacks that share the whole screen. No address bar follows them: route parameters can hold secrets. */
export function AppNavigator() {
  useEffect(() => {
    // What the partner will see first loads while the server answers. A failure shows when it is opened.
    const first = store.getState().app.user.auth.data?.token ? HomeScreen : AuthStack;
    first.load().catch(() => {});
  }, []);
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ formatter: (options) => badge() + (options?.title || 'Zovimo') }}
      // A screen above the bottom tabs opens a tab by its name.
      navigationInChildEnabled
    >
      <RootStack.Navigator
        initialRouteName="splash"
        layout={FirstMoment}
        screenOptions={{ headerShown: false, orientation: 'portrait_up' }}
        screenLayout={ScreenFrame}
      >
        <RootStack.Screen name="splash" component={SplashScreen} />
        <RootStack.Screen name="Intro" component={ZvIntroScreen} options={{ title: 'Intro' }} />
        <RootStack.Screen name="App" component={AppStack} />
        <RootStack.Screen name="Auth" component={AuthStack} />
        <RootStack.Screen name="KycAuth" component={KycAuthStack} />
        <RootStack.Screen name="KycUploadDocStack" component={KycUploadDocStack} />
      </RootStack.Navigator>
    </NavigationContainer>
  );
}
