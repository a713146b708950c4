import { useEffect, useState } from 'react';
import { LogBox, StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { Provider } from 'react-redux';

import { onSessionExpired } from '../api/wrapper';
import { ModalRoot } from '../components/ModalRoot';
import { toastConfig } from '../components/toastConfig';
import { appRoutes, type RouteHeader } from '../config/routes';
import { connectBackButton } from '../platform/backButton';
import { loadFonts } from '../platform/fonts';
import { KeyboardProvider } from '../platform/KeyboardScroll';
import { log } from '../platform/log';
import { hideSplash, keepSplash } from '../platform/splash';
import { logout } from '../services/logout';
import { receivePushes } from '../services/notifications';
import { persistor, store } from '../store';
import { goBack, navigate, navigationRef } from '../utils/navigation';
import { isIOS } from '../utils/platform';
import { browserFrame } from '../utils/scale';
import { AppNavigator } from './AppNavigator';
import { dialogs } from './dialogs';

// `npm run look` and the browser journeys open screens by name, and ask for it before the app starts.
if ('wantsNavigateTo' in globalThis) Object.assign(globalThis, { navigateTo: navigate });

LogBox.ignoreAllLogs(); // a developer reads warnings in the console, not over the app

void keepSplash();

onSessionExpired(() => void logout({ tokenIsDead: true }));

/** The app shows nothing until the stored state is back, so that no screen starts from an empty store. */
function useStart() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const fonts = loadFonts().catch((error) => log.warn('The fonts did not load', error));
    void Promise.all([persistor.ready, fonts]).then(() => setReady(true));
  }, []);
  useEffect(() => {
    if (isReady) hideSplash();
  }, [isReady]);
  return isReady;
}

const headers: Record<string, RouteHeader | undefined> = appRoutes;

/** Android shows the app itself behind the status bar, so a screen that colours the bar colours what lies there. */
function useBarColor() {
  const [color, setColor] = useState('#fff');
  useEffect(
    () =>
      navigationRef.addListener('state', () => {
        const route = navigationRef.getCurrentRoute()?.name ?? '';
        setColor((!isIOS && headers[route]?.statusBar) || '#fff');
      }),
    [],
  );
  return color;
}

export function App() {
  const isReady = useStart();
  const backgroundColor = useBarColor();
  useEffect(receivePushes, []);
  useEffect(() => connectBackButton(goBack), []);
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        {isReady && (
          <KeyboardProvider>
            <SafeAreaView style={[styles.screen, { backgroundColor }]}>
              <StatusBar backgroundColor="#FFF" barStyle="dark-content" />
              <AppNavigator />
            </SafeAreaView>
          </KeyboardProvider>
        )}
        {isReady && <ModalRoot dialogs={dialogs} />}
        <Toast config={toastConfig} swipeable visibilityTime={2500} topOffset={60} />
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    ...(browserFrame && { ...browserFrame, overflow: 'hidden' }),
  },
});
