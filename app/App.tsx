import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { onSessionExpired } from '../api/wrapper';
import { loadFonts } from '../platform/fonts';
import { log } from '../platform/log';
import { logout } from '../services/logout';
import { persistor, store } from '../store';
import { AppNavigator } from './AppNavigator';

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
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        {isReady && (
          <SafeAreaView style={styles.screen}>
            <StatusBar backgroundColor="#FFF" barStyle="dark-content" />
            <AppNavigator />
          </SafeAreaView>
        )}
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#fff' } });
