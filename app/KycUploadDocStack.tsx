import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { screen } from '../utils/screen';
import { NotBuiltScreen } from './NotBuiltScreen';
import { belowStatusBar, ScreenFrame } from './ScreenFrame';

type Routes = {
  UploadDocs: undefined;
  TermAndConditions: undefined;
  KycWebView: { url: string; title: string };
  SearchCity: { selectedCity?: { id: number; name: string } } | undefined;
};
const Stack = createNativeStackNavigator<Routes>();

const WebViewScreen = screen(() => import('../components/web/WebViewScreen').then((m) => m.WebViewScreen));

/** Where a partner hands in the documents for his certification. */
export const KycUploadDocStack = () => (
  <Stack.Navigator
    initialRouteName="UploadDocs"
    screenOptions={{ ...belowStatusBar, headerShown: false }}
    screenLayout={ScreenFrame}
  >
    <Stack.Screen name="UploadDocs" component={NotBuiltScreen} />
    <Stack.Screen name="TermAndConditions" component={NotBuiltScreen} />
    <Stack.Screen
      name="KycWebView"
      component={WebViewScreen}
      options={({ route }) => ({ headerShown: true, title: route.params.title })}
    />
    <Stack.Screen
      name="SearchCity"
      component={NotBuiltScreen}
      options={{ headerShown: true, title: 'Search City' }}
    />
  </Stack.Navigator>
);
