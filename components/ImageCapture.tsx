import { useCallback, useRef, useState } from 'react';
import { Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../config/colors';
import { Image } from '../platform/Image';
import { log } from '../platform/log';
import { Spinner } from '../platform/Spinner';
import type { StillCameraHandle } from '../platform/StillCamera';
import { late } from '../utils/screen';
import { showToast } from '../utils/toast';
import { Icon } from './kit/Icon';
import type { GlyphName } from './kit/ZVImage';
import { ZVText } from './kit/ZVText';

export const StillCamera = late(() => import('../platform/StillCamera').then((m) => m.StillCamera));

type Props = {
  close: () => void;
  /** Gets the picture that the partner has confirmed, after `close`. */
  imageSave: (picture: { uri: string }) => void;
};

/** The camera over the whole screen: one picture, shown still before it is handed over. */
export function ImageCapture({ close, imageSave }: Props) {
  const camera = useRef<StillCameraHandle>(null);
  const insets = useSafeAreaInsets();
  const [isReady, setReady] = useState(false);
  const [isTaking, setTaking] = useState(false);
  const [ask, setAsk] = useState<() => void>();
  const [imageUri, setImageUri] = useState<string>();
  const onReady = useCallback(() => setReady(true), []);
  const onRefused = useCallback((askAgain: () => void) => setAsk(() => askAgain), []);

  const takePicture = async () => {
    if (isTaking) return;
    setTaking(true);
    try {
      setImageUri(await camera.current?.take());
    } catch (error) {
      log.warn('No picture was taken', error);
      showToast('error', 'Something went wrong');
    }
    setTaking(false);
  };
  const confirm = (uri: string) => {
    close();
    imageSave({ uri });
  };

  return (
    <View style={styles.screen}>
      <StatusBar backgroundColor={colors.black} barStyle="light-content" />
      {imageUri ? (
        <Image
          source={{ uri: imageUri }}
          accessibilityLabel="Your picture"
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <StillCamera ref={camera} onReady={onReady} onRefused={onRefused} />
      )}
      {!isReady && (ask ? <CameraRefused ask={ask} close={close} /> : spinner)}
      {isTaking && spinner}
      <View style={[styles.controls, { paddingBottom: insets.bottom + 24 }]}>
        <CameraControl icon="close" label="Close" onPress={close} />
        {imageUri ? (
          <CameraControl icon="check" label="Use this picture" onPress={() => confirm(imageUri)} />
        ) : (
          isReady && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Take a picture"
              style={styles.shutter}
              onPress={takePicture}
            />
          )
        )}
        <View style={styles.control} />
      </View>
    </View>
  );
}

const spinner = <Spinner size="large" color={colors.white} style={StyleSheet.absoluteFill} />;

type ControlProps = {
  icon: GlyphName;
  label: string;
  onPress: () => void;
};
/** A round button over a camera's picture. */
export const CameraControl = ({ icon, label, onPress }: ControlProps) => (
  <Pressable accessibilityRole="button" accessibilityLabel={label} style={styles.control} onPress={onPress}>
    <Icon name={icon} size={36} color={colors.white} />
  </Pressable>
);

/** Stands in the place of the picture while the partner refuses the camera. */
export const CameraRefused = ({ ask, close }: { ask: () => void; close: () => void }) => (
  <View style={styles.refused}>
    <ZVText size="large" fontType="bold" color={colors.white}>
      Permission to use camera
    </ZVText>
    <ZVText color={colors.white} style={styles.reason}>
      We need your permission to use your camera
    </ZVText>
    <View style={styles.answers}>
      {[
        { label: 'Cancel', onPress: close },
        { label: 'Ok', onPress: ask },
      ].map(({ label, onPress }) => (
        <Pressable key={label} accessibilityRole="button" style={styles.answer} onPress={onPress}>
          <ZVText size="large" fontType="bold" color={colors.primary}>
            {label}
          </ZVText>
        </Pressable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  controls: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
  },
  control: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
  shutter: {
    width: 72,
    height: 72,
    borderRadius: 36,
    borderWidth: 4,
    borderColor: colors.lightgray,
    backgroundColor: colors.white,
  },
  refused: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  reason: { textAlign: 'center', marginVertical: 12 },
  answers: { flexDirection: 'row', gap: 24 },
  answer: { minWidth: 88, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
