import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { Linking, StyleSheet } from 'react-native';

export type StillCameraHandle = {
  /** The address of the picture taken. */
  take(): Promise<string | undefined>;
};
type Props = {
  ref?: Ref<StillCameraHandle>;
  onReady: () => void;
  /** The partner refuses the camera. `ask` asks once more, or opens the settings where the phone no longer asks. */
  onRefused: (ask: () => void) => void;
};

/** The back camera for still pictures, with automatic flash. */
export function StillCamera({ ref, onReady, onRefused }: Props) {
  const camera = useRef<CameraView>(null);
  const [permission, request] = useCameraPermissions();
  const status = permission?.status;
  const canAskAgain = permission?.canAskAgain;

  useEffect(() => {
    if (status === 'undetermined') void request();
    if (status === 'denied')
      onRefused(async () => {
        // He may have allowed it in the settings meanwhile.
        const { granted } = await request();
        if (!granted && !canAskAgain) await Linking.openSettings();
      });
  }, [status, canAskAgain, request, onRefused]);
  useImperativeHandle(ref, () => ({
    take: async () => (await camera.current?.takePictureAsync({ quality: 0.8, imageType: 'jpg' }))?.uri,
  }));

  if (!permission?.granted) return null;
  return (
    <CameraView
      ref={camera}
      facing="back"
      flash="auto"
      style={StyleSheet.absoluteFill}
      onCameraReady={onReady}
    />
  );
}
