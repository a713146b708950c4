import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { LoginPasswordScreen } from '../features/auth/LoginPasswordScreen';
import type { AuthRoutes } from '../features/auth/routes';
import { screen } from '../utils/screen';
import { belowStatusBar, ScreenFrame } from './ScreenFrame';

const Stack = createNativeStackNavigator<AuthRoutes>();

const ZvIntroScreen = screen(() => import('./intro/ZvIntroScreen').then((m) => m.ZvIntroScreen));
const WebViewScreen = screen(() => import('../components/web/WebViewScreen').then((m) => m.WebViewScreen));
const SignUpScreen = screen(() => import('../features/auth/SignUpScreen').then((m) => m.SignUpScreen));
const EmailEnterScreen = screen(() =>
  import('../features/auth/forgotten/EmailEnterScreen').then((m) => m.EmailEnterScreen),
);
const OTPEnterScreen = screen(() =>
  import('../features/auth/forgotten/OTPEnterScreen').then((m) => m.OTPEnterScreen),
);
const ResetPasswordScreen = screen(() =>
  import('../features/auth/forgotten/ResetPasswordScreen').then((m) => m.ResetPasswordScreen),
);
const RegisterView = screen(() => import('../features/auth/older/RegisterView').then((m) => m.RegisterView));
const VerifyOtp = screen(() => import('../features/auth/older/VerifyOtp').then((m) => m.VerifyOtp));
const MakeExecutiveScreen = screen(() =>
  import('../features/auth/older/MakeExecutiveScreen').then((m) => m.MakeExecutiveScreen),
);

/** What a partner can open before he has signed in. */
export const AuthStack = () => (
  <Stack.Navigator
    initialRouteName="Login"
    screenOptions={{ ...belowStatusBar, headerShown: false }}
    screenLayout={ScreenFrame}
  >
    <Stack.Screen name="Login" component={LoginPasswordScreen} />
    <Stack.Screen name="Intro" component={ZvIntroScreen} />
    <Stack.Screen name="SignUp" component={SignUpScreen} />
    <Stack.Screen name="Register" component={RegisterView} />
    <Stack.Screen name="Otp" component={VerifyOtp} />
    <Stack.Screen name="MakeExecutiveScreen" component={MakeExecutiveScreen} />
    <Stack.Screen
      name="AWebView"
      component={WebViewScreen}
      options={({ route }) => ({ headerShown: true, title: route.params.title })}
    />
    <Stack.Screen name="EmailEnterScreen" component={EmailEnterScreen} />
    <Stack.Screen name="OTPEnterScreen" component={OTPEnterScreen} />
    <Stack.Screen name="ResetPasswordScreen" component={ResetPasswordScreen} />
  </Stack.Navigator>
);
