import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/** What the screens of the sign-in stack are given. */
export type AuthRoutes = {
  /** `byLink` begins with the reset of a forgotten password by an e-mailed link. */
  Login: { byLink?: boolean } | undefined;
  Intro: undefined;
  SignUp: undefined;
  Register: undefined;
  Otp: { queryParams: { email?: string; mobile: string; name?: string; pincode?: string } };
  MakeExecutiveScreen: undefined;
  AWebView: { url: string; title: string };
  EmailEnterScreen: undefined;
  OTPEnterScreen: { input: string };
  ResetPasswordScreen: undefined;
};

export function useAuthNavigation() {
  const navigation = useNavigation<NativeStackNavigationProp<AuthRoutes>>();
  return {
    navigation,
    /** Leaves a finished step for good: back never returns into it. */
    startAt: (name: 'Login' | 'SignUp' | 'ResetPasswordScreen') =>
      navigation.reset({ index: 0, routes: [{ name }] }),
  };
}
