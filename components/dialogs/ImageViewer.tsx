import { useEffect, useState } from 'react';
import { Animated, Pressable, StatusBar, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import type { PickedFile } from '../../platform/pickers';
import { useAppDispatch } from '../../store';
import { hideModal } from '../../store/common/plain';
import { nativeDriver } from '../../utils/platform';
import { ZVButton } from '../kit/ZVButton';
import { ZVText } from '../kit/ZVText';
import { ModalContainer } from '../ModalContainer';
import { CropView } from './CropView';

type Shown = Pick<PickedFile, 'uri'> &
  Partial<PickedFile> & { /** It is on file already. */ prefill?: boolean };
export type CroppedFile = PickedFile & { width: number; height: number };

type Props = {
  show: boolean;
  imageData?: Shown;
  getCropImage?: (file: CroppedFile) => void;
  onReupload?: () => void;
  onSave?: () => void;
};

/** Shows a picked picture before it is uploaded. The partner may crop it or take another. */
export function ImageViewer({ show, imageData, getCropImage, onReupload, onSave }: Props) {
  const dispatch = useAppDispatch();
  const [image, setImage] = useState(imageData);
  const [given, setGiven] = useState(imageData);
  const [isCrop, setCrop] = useState(false);
  // The closing dialog is given no picture any more and keeps the one it has.
  if (imageData !== given) {
    setGiven(imageData);
    setCrop(false);
    if (imageData) setImage(imageData);
  }
  const close = () => dispatch(hideModal('IMAGEVIEWER', { show: false }));
  const save = () => {
    onSave?.();
    close();
  };
  const leaveCrop = () => setCrop(false);

  return (
    <ModalContainer
      isVisible={show}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      onBackButtonPress={isCrop ? leaveCrop : close}
    >
      <StatusBar
        backgroundColor={isCrop ? colors.white : '#00000080'}
        barStyle={isCrop ? 'light-content' : 'dark-content'}
      />
      {isCrop && image ? (
        <CropView
          uri={image.uri}
          onCancel={leaveCrop}
          onCrop={(picture) => {
            const file = { ...picture, name: `${Date.now()}.jpg`, type: 'image/jpeg' };
            getCropImage?.(file);
            setImage(file);
            leaveCrop();
          }}
        />
      ) : (
        <View style={styles.card}>
          {image && <PulsingImage key={image.uri} uri={image.uri} />}
          {!image?.prefill && (
            <>
              <View style={styles.actions}>
                <TextButton label="Crop" onPress={() => image && setCrop(true)} />
                <View style={styles.rule} />
                <TextButton label="Reupload" onPress={() => onReupload?.()} />
              </View>
              <ZVButton value="Save" onPress={save} />
            </>
          )}
          <ZVButton buttonType="wired" value="Cancel" onPress={close} />
        </View>
      )}
    </ModalContainer>
  );
}

const TextButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.action} onPress={onPress}>
    <ZVText fontType="bold" color={colors.primary}>
      {label}
    </ZVText>
  </Pressable>
);

/** A picture that pulses until it is there. */
function PulsingImage({ uri }: { uri: string }) {
  const [isLoading, setLoading] = useState(true);
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isLoading) return opacity.setValue(1);
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 800, useNativeDriver: nativeDriver });
    const pulse = Animated.loop(Animated.sequence([fade(1), fade(0.3)]));
    pulse.start();
    return () => pulse.stop();
  }, [isLoading, opacity]);
  return (
    <View style={styles.frame}>
      <Animated.Image
        source={{ uri }}
        accessibilityLabel="Picture"
        resizeMode="cover"
        style={[styles.image, { opacity }]}
        onLoadEnd={() => setLoading(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 4,
    width: '90%',
    maxWidth: 360,
    alignSelf: 'center',
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  frame: { height: 250, borderRadius: 12, overflow: 'hidden', backgroundColor: colors.smoke },
  image: { width: '100%', height: '100%' },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginVertical: 4 },
  action: { minWidth: 110, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  rule: { width: 1, height: 20, backgroundColor: colors.lightgray },
});
