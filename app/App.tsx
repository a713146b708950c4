import { useEffect, useState } from 'react';
import { Platform, StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { Provider } from 'react-redux';

import { onSessionExpired } from '../api/wrapper';
import { ModalRoot } from '../components/ModalRoot';
import { toastConfig } from '../components/toastConfig';
import { loadFonts } from '../platform/fonts';
import { KeyboardProvider } from '../platform/KeyboardScroll';
import { log } from '../platform/log';
import { logout } from '../services/logout';
import { receivePushes } from '../services/notifications';
import { persistor, store } from '../store';
import { navigate } from '../utils/navigation';
import { FRAME_WIDTH } from '../utils/scale';
import { AppNavigator } from './AppNavigator';
import { dialogs } from './dialogs';

// `npm run look` and the browser journeys open screens by name, and ask for it before the app starts.
if ('wantsNavigateTo' in globalThis) Object.assign(globalThis, { navigateTo: navigate });

onSessionExpired(() => void logout({ tokenIsDead: true }));

/** The app shows nothing until the stored state is back, so that no screen starts from an empty store. */
function useStart() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const fonts = loadFonts().catch((error) => log.warn('The fonts did not load', error));
    void Promise.all([persistor.ready, fonts]).then(() => setReady(true));
  }, []);
  return isReady;
}

export function App() {
  const isReady = useStart();
  useEffect(receivePushes, []);
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        {isReady && (
          <KeyboardProvider>
            <SafeAreaView style={styles.screen}>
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
    backgroundColor: '#fff',
    ...(Platform.OS === 'web' && {
      width: '100%',
      maxWidth: FRAME_WIDTH,
      alignSelf: 'center',
      overflow: 'hidden',
    }),
  },
});
