import { checkForUpdate, startUpdate } from 'expo-in-app-updates';

/** Whether the app store holds a newer version. A browser has no store and gives no answer. */
export const isUpdateInStore = async () => {
  const answer: { updateAvailable: boolean } | undefined = await checkForUpdate();
  return answer?.updateAvailable === true;
};

/** Runs the store's own update inside the app (Android). */
export const checkInAppUpdate = async () => (await isUpdateInStore()) && startUpdate();
