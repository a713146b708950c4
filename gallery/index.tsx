import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { Layers } from '../components/Layers';
import { TabBar } from '../components/search/TabBar';
import { loadFonts } from '../platform/fonts';
import { store } from '../store';
import { sections } from './sections';

const tabs = sections.map(({ title }, id) => ({ id, title }));

/** The pieces of the UI kit, to look at while one works on them. */
function Gallery() {
  const [shown, setShown] = useState(0);
  const [isReady, setReady] = useState(false);
  useEffect(() => void loadFonts().then(() => setReady(true)), []);
  const { render: Page } = sections[shown];
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <Layers>
          <SafeAreaView style={{ flex: 1, backgroundColor: '#FAFBFF' }}>
            <TabBar
              tabData={tabs}
              onChange={({ id }) => setShown(id)}
              textStyle={{ fontSize: 10 }}
              textContainerStyle={{ paddingHorizontal: 0 }}
            />
            <ScrollView key={shown} keyboardShouldPersistTaps="handled">
              {isReady && (
                <View style={{ padding: 14, gap: 18 }}>
                  <Page />
                </View>
              )}
            </ScrollView>
          </SafeAreaView>
        </Layers>
      </SafeAreaProvider>
    </Provider>
  );
}

registerRootComponent(Gallery);
