import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { OnBoardingUser } from '../features/onboarding/OnBoardingUser';
import { Questionnair } from '../features/onboarding/steps/Questionnair';
import { ScreenFrame } from './ScreenFrame';

const Stack = createNativeStackNavigator();

/** What a partner goes through before he can sell. */
export const KycAuthStack = () => (
  <Stack.Navigator
    initialRouteName="OnBoardingUser"
    screenOptions={{ headerShown: false }}
    screenLayout={ScreenFrame}
  >
    <Stack.Screen name="OnBoardingUser" component={OnBoardingUser} options={{ title: 'Registration' }} />
    <Stack.Screen name="Questionnair" component={Questionnair} options={{ title: 'Questions' }} />
  </Stack.Navigator>
);
