/** The picture that the phone itself shows while the app starts. A browser has none. */
export { hide as hideSplash, preventAutoHideAsync as keepSplash } from 'expo-splash-screen';
