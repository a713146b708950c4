import type { useCameraPermissions } from 'expo-camera';
import { useEffect } from 'react';
import { Linking } from 'react-native';

/**
 * Gets the partner's refusal of a camera or its sound. `ask` asks once more, or opens the settings where the phone no
 * longer asks.
 */
export type OnRefused = (ask: () => void) => void;

/** Asks for one permission after the other. The camera can open once all are granted. */
export function useCameraAccess(
  onRefused: OnRefused,
  ...permissions: ReturnType<typeof useCameraPermissions>[]
) {
  const missing = permissions.find(([permission]) => !permission?.granted);
  const [permission, request] = missing ?? [];
  const status = permission?.status;
  const canAskAgain = permission?.canAskAgain;

  useEffect(() => {
    if (!request) return;
    if (status === 'undetermined') void request();
    if (status === 'denied')
      onRefused(async () => {
        // He may have allowed it in the settings meanwhile.
        const { granted } = await request();
        if (!granted && !canAskAgain) await Linking.openSettings();
      });
  }, [status, canAskAgain, request, onRefused]);
  return !missing;
}
