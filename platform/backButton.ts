import { BackHandler } from 'react-native';

/** Runs `handler` in place of what the phone's back button does. Call what it returns to stop. */
export function onBackButton(handler: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    handler();
    return true;
  });
  return () => subscription.remove();
}

/** The same for what lies over a screen. */
export const onDismissKey = onBackButton;

/** On a phone the navigators hear the back button by themselves. */
export const connectBackButton = (_goBack: () => boolean) => () => {};
