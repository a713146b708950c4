import Toast from 'react-native-toast-message';

/** A short message over the screen, which goes by itself. */
export const showToast = (type: 'success' | 'error', text: string) => Toast.show({ type, text1: text });
