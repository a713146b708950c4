import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, useState, type Ref, type RefObject } from 'react';
import { StyleSheet } from 'react-native';

import { useCameraAccess, type OnRefused } from './cameraAccess';
import { log } from './log';
import { prepareQrReader } from './qrReader';

export type StillCameraHandle = {
  /** The address of the picture taken. */
  take(): Promise<string | undefined>;
};
type Props = {
  ref?: Ref<StillCameraHandle>;
  onReady: () => void;
  onRefused: OnRefused;
  /** Makes the camera read QR codes. It tells a code again and again while it sees it. */
  onCode?: (text: string) => void;
};

const QR_CODES = { barcodeTypes: ['qr' as const] };

/** A browser's camera calls itself ready a moment before it has a picture: the press waits for it, 5 s at most. */
async function takePicture(
  camera: RefObject<CameraView | null>,
  triesLeft = 50,
): Promise<string | undefined> {
  try {
    return (await camera.current?.takePictureAsync({ quality: 0.8, imageType: 'jpg' }))?.uri;
  } catch (error) {
    if (!triesLeft || (error as { code?: string }).code !== 'ERR_CAMERA_NOT_READY') throw error;
    await new Promise((resolve) => setTimeout(resolve, 100));
    return takePicture(camera, triesLeft - 1);
  }
}

/** The back camera for still pictures, with automatic flash. */
export function StillCamera({ ref, onReady, onRefused, onCode }: Props) {
  const camera = useRef<CameraView>(null);
  const isGranted = useCameraAccess(onRefused, useCameraPermissions());
  const [canRead, setCanRead] = useState(false);
  const reads = !!onCode;
  useEffect(() => {
    if (reads)
      prepareQrReader().then(
        () => setCanRead(true),
        (error) => log.warn('QR codes cannot be read', error),
      );
  }, [reads]);
  // In a browser the camera keeps the first function that it is given.
  const tell = useRef(onCode);
  useEffect(() => void (tell.current = onCode), [onCode]);
  useImperativeHandle(ref, () => ({ take: () => takePicture(camera) }));

  if (!isGranted) return null;
  return (
    <CameraView
      ref={camera}
      facing="back"
      flash="auto"
      style={StyleSheet.absoluteFill}
      onCameraReady={onReady}
      barcodeScannerSettings={reads ? QR_CODES : undefined}
      onBarcodeScanned={reads && canRead ? ({ data }) => tell.current?.(data) : undefined}
    />
  );
}
