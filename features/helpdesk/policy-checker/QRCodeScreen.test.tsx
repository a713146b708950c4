/*
 * Drives the scanner and the details screen together in a real navigation stack, with the camera
 * replaced and codes fed in by hand. It follows one round trip: scan, details, back, scan again.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { StillCamera } from '../../../components/ImageCapture';
import { navigationRef } from '../../../utils/navigation';
import { QRCodeDetailedScreen } from './QRCodeDetailedScreen';
import { QRCodeScreen } from './QRCodeScreen';

// The platform's camera draws nothing here; codes come from see() instead.
jest.mock('../../../platform/StillCamera', () => ({ StillCamera: () => null }));

const Stack = createNativeStackNavigator();
/**
 * The codes share one handler inside a single act, so the second arrives before the scanner can be
 * taken away.
 */
const see = (...codes: string[]) => {
  const { onCode } = screen.UNSAFE_getByType(StillCamera).props;
  act(() => codes.forEach((code) => onCode?.(code)));
};

test('one code opens its details, and the next one is read after them', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="QRCodeScreen" component={QRCodeScreen} />
        <Stack.Screen name="QRCodeDetailedScreen" component={QRCodeDetailedScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The second code has to be ignored, as the first has already been read.
  see('Asha;31-10-2024', 'Ravi;31-10-2025');
  expect(screen.getByText('Asha')).toBeTruthy();
  expect(screen.UNSAFE_queryByType(StillCamera)).toBeNull();
  fireEvent.press(screen.getByText('SCAN ANOTHER POLICY'));
  // Going back must remove the details, leaving only the scanner's route.
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
  see('Asha;31-10-2024'); // The phone still lies over the first policy.
  expect(screen.queryByText('Asha')).toBeNull();
  // A different text is read at once, without waiting for the pause to end. It holds no separator,
  // so no details can be made of it.
  see('A shopping list');
  expect(screen.getByText('Sorry! Unable to scan ')).toBeTruthy();
  expect(screen.queryByText(/^If these details match/)).toBeNull();
});
