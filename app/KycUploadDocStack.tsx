import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { DocumentStack } from '../features/onboarding/documents/documents';
import { screen } from '../utils/screen';
import { belowStatusBar, ScreenFrame } from './ScreenFrame';

type Routes = DocumentStack & {
  UploadDocs: undefined;
  KycWebView: { url: string; title: string };
};
const Stack = createNativeStackNavigator<Routes>();

const UploadDocs = screen(() =>
  import('../features/onboarding/documents/UploadDocs').then((m) => m.UploadDocs),
);
const TermAndConditions = screen(() =>
  import('../features/onboarding/documents/TermAndConditions').then((m) => m.TermAndConditions),
);
const SearchCity = screen(() =>
  import('../features/onboarding/documents/SearchCity').then((m) => m.SearchCity),
);
const WebViewScreen = screen(() => import('../components/web/screens').then((m) => m.WebViewScreen));

/** Where a partner hands in the documents for his certification. */
export const KycUploadDocStack = () => (
  <Stack.Navigator
    initialRouteName="UploadDocs"
    screenOptions={{ ...belowStatusBar, headerShown: false }}
    screenLayout={ScreenFrame}
  >
    {/* The way back to it bears its title. */}
    <Stack.Screen name="UploadDocs" component={UploadDocs} options={{ title: 'Documents' }} />
    <Stack.Screen
      name="TermAndConditions"
      component={TermAndConditions}
      options={{ title: 'Terms & Conditions' }}
    />
    <Stack.Screen
      name="KycWebView"
      component={WebViewScreen}
      options={({ route }) => ({ headerShown: true, title: route.params.title })}
    />
    <Stack.Screen
      name="SearchCity"
      component={SearchCity}
      options={{ headerShown: true, title: 'Search City' }}
    />
  </Stack.Navigator>
);
