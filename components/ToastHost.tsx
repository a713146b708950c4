import { useEffect } from 'react';
import Toast from 'react-native-toast-message';

import { connectToasts } from '../utils/toast';
import { toastConfig } from './toastConfig';

/** Draws the app's short messages. */
export function ToastHost() {
  useEffect(() => connectToasts(Toast.show), []);
  return <Toast config={toastConfig} swipeable visibilityTime={2500} topOffset={60} />;
}
