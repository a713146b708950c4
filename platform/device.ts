import {
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const model = Device.modelName ?? '';
export const manufacturer = Device.manufacturer ?? '';
export const osVersion = Device.osVersion ?? '';
export const buildNumber = nativeBuildVersion ?? '';
/** The app's version as partners read it: "1.10.0". */
export const appVersion = nativeApplicationVersion ?? '';

/** Stays the same for as long as the app is installed. */
export const uniqueId = async () =>
  (Platform.OS === 'ios' ? await getIosIdForVendorAsync() : getAndroidId()) ?? '';
