import { Platform } from 'react-native';

/** Where the app branches, a browser behaves as Android: ask for iOS, never for Android. */
export const isIOS = Platform.OS === 'ios';

/** Animations run on the phone's own thread; a browser has none and would warn. */
export const nativeDriver = Platform.OS !== 'web';
