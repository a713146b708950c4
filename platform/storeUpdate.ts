import { checkForUpdate, startUpdate } from 'expo-in-app-updates';

/** Whether the app store holds a newer version. A browser has no store and gives no answer. */
export const isUpdateInStore = async () => {
  const answer: { updateAvailable: boolean } | undefined = await checkForUpdate();
  return answer?.updateAvailable === true;
};

/** Runs the store's own update over the app (Android). One in the background would restart the app in mid-work. */
export const checkInAppUpdate = async () => (await isUpdateInStore()) && startUpdate(true);
