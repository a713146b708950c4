import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { EmailEnterScreen } from '../features/auth/forgotten/EmailEnterScreen';
import { OTPEnterScreen } from '../features/auth/forgotten/OTPEnterScreen';
import { ResetPasswordScreen } from '../features/auth/forgotten/ResetPasswordScreen';
import { LoginPasswordScreen } from '../features/auth/LoginPasswordScreen';
import type { AuthRoutes } from '../features/auth/routes';
import { SignUpScreen } from '../features/auth/SignUpScreen';
import { screen, screensOf } from '../utils/screen';
import { belowStatusBar, ScreenFrame } from './ScreenFrame';

const Stack = createNativeStackNavigator<AuthRoutes>();

const older = screensOf(() => import('../features/auth/older/screens'));
const MakeExecutiveScreen = older('MakeExecutiveScreen');
const RegisterView = older('RegisterView');
const VerifyOtp = older('VerifyOtp');
const WebViewScreen = screen(() => import('../components/web/screens').then((m) => m.WebViewScreen));
const ZvIntroScreen = screen(() => import('./intro/ZvIntroScreen').then((m) => m.ZvIntroScreen));

/** What a partner can open before he has signed in. */
export const AuthStack = () => (
  <Stack.Navigator
    initialRouteName="Login"
    screenOptions={{ ...belowStatusBar, headerShown: false }}
    screenLayout={ScreenFrame}
  >
    <Stack.Screen name="Login" component={LoginPasswordScreen} options={{ title: 'Log In' }} />
    <Stack.Screen name="Intro" component={ZvIntroScreen} options={{ title: 'Intro' }} />
    <Stack.Screen name="SignUp" component={SignUpScreen} options={{ title: 'Sign Up' }} />
    <Stack.Screen name="Register" component={RegisterView} options={{ title: 'Register' }} />
    <Stack.Screen name="Otp" component={VerifyOtp} options={{ title: 'Verify OTP' }} />
    <Stack.Screen
      name="MakeExecutiveScreen"
      component={MakeExecutiveScreen}
      options={{ title: 'Register' }}
    />
    <Stack.Screen
      name="AWebView"
      component={WebViewScreen}
      options={({ route }) => ({ headerShown: true, title: route.params.title })}
    />
    <Stack.Screen
      name="EmailEnterScreen"
      component={EmailEnterScreen}
      options={{ title: 'Forgot Password' }}
    />
    <Stack.Screen name="OTPEnterScreen" component={OTPEnterScreen} options={{ title: 'Verify OTP' }} />
    <Stack.Screen
      name="ResetPasswordScreen"
      component={ResetPasswordScreen}
      options={{ title: 'Create New Password' }}
    />
  </Stack.Navigator>
);
