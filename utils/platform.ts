import { Platform } from 'react-native';

/** Where the app branches, a browser behaves as Android: ask for iOS, never for Android. */
export const isIOS = Platform.OS === 'ios';
