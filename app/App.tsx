import { useEffect, useState } from 'react';
import { LogBox, StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { onSessionExpired } from '../api/wrapper';
import { Layers } from '../components/Layers';
import { ModalRoot } from '../components/ModalRoot';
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
import { pause } from '../utils/pause';
import { isIOS } from '../utils/platform';
import { browserFrame } from '../utils/scale';
import { late } from '../utils/screen';
import { AppNavigator } from './AppNavigator';
import { dialogs, MessageBox, ProgressBar } from './dialogs';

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

const ToastHost = late(() => import('../components/ToastHost').then((m) => m.ToastHost));

/** What tells of a failure loads right after the first screen: later there may be no connection to load it from. */
function useMessages() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const load = async (): Promise<void> => {
      try {
        await Promise.all([ToastHost.load(), MessageBox.load(), ProgressBar.load()]);
        setReady(true);
      } catch {
        await pause(5000);
        return load();
      }
    };
    const stop = navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.name === 'splash') return;
      stop();
      void load();
    });
    return stop;
  }, []);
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
  const canTell = useMessages();
  const backgroundColor = useBarColor();
  useEffect(receivePushes, []);
  useEffect(() => connectBackButton(goBack), []);
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        {isReady && (
          <KeyboardProvider>
            <Layers>
              <SafeAreaView role="main" style={[styles.screen, { backgroundColor }]}>
                <StatusBar backgroundColor="#FFF" barStyle="dark-content" />
                <AppNavigator />
              </SafeAreaView>
              <ModalRoot dialogs={dialogs} />
            </Layers>
          </KeyboardProvider>
        )}
        {canTell && <ToastHost />}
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
