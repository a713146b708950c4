import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { useSubmit } from '../../components/kit/useSubmit';
import { ZVText } from '../../components/kit/ZVText';
import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import { appConfig } from '../../config/appConfig';
import { AuthStyles } from '../../config/authStyles';
import { alert } from '../../platform/alert';
import { appVersion } from '../../platform/device';
import { store, useAppDispatch } from '../../store';
import { replace } from '../../utils/navigation';
import { nativeDriver } from '../../utils/platform';
import { type Start, startOfPartner, startOnboarding } from './actions/findStart';
import { userLogin } from './actions/signIn';
import { getUserDetailsAfterLogin } from './actions/user';
import { AuthLink, AuthPage } from './AuthPage';
import { CodeSignIn } from './CodeSignIn';
import { PasswordSignIn } from './PasswordSignIn';
import { ResetLinkForm } from './ResetLinkForm';
import { type AuthRoutes, useAuthNavigation } from './routes';
import { clearTempLogin } from './slices/onBoarding';
import { endSession } from './slices/user';

const open = ({ route, params }: Start) => replace(route, params);

const DevVersion = () => (
  <ZVText isWired size="small" style={AuthStyles.version}>
    {`DEV  |   Version  ${appVersion}`}
  </ZVText>
);

/** Signs a partner in by password or by one-time code, and takes him to the app or to his onboarding. */
export function LoginPasswordScreen() {
  const dispatch = useAppDispatch();
  const { navigation } = useAuthNavigation();
  const { byLink } = useRoute<RouteProp<AuthRoutes, 'Login'>>().params ?? {};
  const [mode, setMode] = useState<'password' | 'code' | 'link'>(byLink ? 'link' : 'password');
  // A new key gives an empty form.
  const [visit, setVisit] = useState(0);
  const [passwordBlock] = useState(() => new Animated.Value(1));

  useEffect(() => {
    dispatch(clearTempLogin());
  }, [dispatch]);

  const reset = () => {
    passwordBlock.setValue(1);
    setMode('password');
    setVisit((count) => count + 1);
  };

  // A code is good once: after a later failure the record that it brought counts, until another code is asked for.
  const accepted = useRef('');
  const identify = async (name: string, password: string, code = '') => {
    const proof = code && `${name} ${code}`;
    const known = proof === accepted.current && proof && store.getState().app.onBoarding.regData;
    if (known) return known;
    const registration = await dispatch(userLogin(name, password, code));
    accepted.current = registration ? proof : '';
    return registration;
  };

  const signIn = useSubmit(async (name: string, password: string, code?: string) => {
    const registration = await identify(name, password, code);
    if (!registration) return;
    if (!registration.email) {
      const start = await dispatch(startOnboarding());
      return start && open(start);
    }
    const partner = await dispatch(getUserDetailsAfterLogin(registration));
    if (!partner) return;
    const isComplete = registration.token && partner.executive;
    if (!isComplete) alert('Something wrong please try again');
    const start = isComplete && (await dispatch(startOfPartner(partner)));
    if (start) open(start);
    // He is still on the form, from where another partner may sign in or sign up.
    else dispatch(endSession());
  });

  const slide = (toValue: number, onEnd?: () => void) =>
    Animated.timing(passwordBlock, { toValue, duration: 100, useNativeDriver: nativeDriver }).start(
      ({ finished }) => finished && onEnd?.(),
    );
  const openPasswordMode = () => {
    setMode('password');
    passwordBlock.setValue(0);
    slide(1);
  };
  const openCodeMode = () => slide(0, () => setMode('code'));

  return (
    <AuthPage isLoading={signIn.isSubmitting} top={appConfig.debug && <DevVersion />}>
      {mode === 'link' && <ResetLinkForm onClose={openPasswordMode} />}
      {mode === 'code' && <CodeSignIn onSubmit={(mobile, code) => signIn.submit(mobile, '', code)} />}
      {mode === 'password' && (
        <PasswordSignIn
          key={visit}
          shown={passwordBlock}
          onSubmit={signIn.submit}
          onForgotten={() => navigation.navigate('EmailEnterScreen')}
        />
      )}
      <ZVTouchButton
        buttonType="wired"
        marginHorizontal={0}
        value={mode === 'code' ? 'Sign in with Password' : 'Log in with OTP'}
        onPress={mode === 'code' ? openPasswordMode : openCodeMode}
      />
      <AuthLink
        question="New User?"
        link="Sign Up"
        onPress={() => {
          reset();
          navigation.navigate('SignUp');
        }}
      />
    </AuthPage>
  );
}
