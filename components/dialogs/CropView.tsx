import { useEffect, useEffectEvent, useMemo, useReducer, useState } from 'react';
import { PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../../config/colors';
import { alert } from '../../platform/alert';
import { openPicture, type Area, type OpenPicture, type Picture } from '../../platform/crop';
import { Image } from '../../platform/Image';
import { log } from '../../platform/log';
import { Spinner } from '../../platform/Spinner';
import { ZVButton } from '../kit/ZVButton';
import { ZVText } from '../kit/ZVText';
import { dragFrame, FIRST_FRAME, fitInto, toPixels, type Grip, type Size } from './cropFrame';

type Props = { uri: string; onCancel: () => void; onCrop: (picture: Picture) => void };

/** Shows a picture with a frame to move and size, and saves what is in the frame. */
export function CropView({ uri, onCancel, onCrop }: Props) {
  const insets = useSafeAreaInsets();
  const [box, setBox] = useState<Size>();
  const [picture, setPicture] = useState<OpenPicture>();
  const [{ frame }, drag] = useReducer(moveFrame, { frame: FIRST_FRAME, start: FIRST_FRAME });
  const [isCropping, setCropping] = useState(false);

  const fail = (error: unknown) => {
    log.warn('A picture could not be cropped', error);
    alert('Error', 'Something went wrong');
    onCancel();
  };
  const failToOpen = useEffectEvent(fail);
  useEffect(() => {
    let isCurrent = true;
    openPicture(uri).then(
      (opened) => isCurrent && setPicture(opened),
      (error) => isCurrent && failToOpen(error),
    );
    return () => void (isCurrent = false);
  }, [uri]);

  const crop = async () => {
    if (!picture) return;
    setCropping(true);
    await picture.crop(toPixels(frame, picture)).then(onCrop, fail);
  };

  const shown = box && picture && fitInto(box, picture);
  return (
    <View style={styles.screen}>
      <ZVText size="large" fontType="bold" style={[styles.title, { paddingTop: insets.top + 16 }]}>
        Crop Image
      </ZVText>
      <View style={styles.stage}>
        <View style={styles.box} onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)}>
          {shown ? (
            <View
              style={[
                styles.picture,
                { left: shown.x, top: shown.y, width: shown.width, height: shown.height },
              ]}
            >
              <Image source={{ uri }} accessibilityLabel="Picture" style={StyleSheet.absoluteFill} />
              <Frame frame={frame} shown={shown} drag={drag} />
            </View>
          ) : (
            <Spinner size="large" color={colors.white} style={StyleSheet.absoluteFill} />
          )}
        </View>
      </View>
      <View style={[styles.buttons, { paddingBottom: insets.bottom + 8 }]}>
        <View style={styles.button}>
          <ZVButton buttonType="wired" value="Cancel" onPress={onCancel} />
        </View>
        <View style={styles.button}>
          <ZVButton value="Crop" active={!!picture} isLoading={isCropping} onPress={crop} />
        </View>
      </View>
    </View>
  );
}

type Drag = 'start' | { grip: Grip; by: { x: number; y: number }; least: Size };
type Frames = { frame: Area; start: Area };

/** A finger's way is counted from where it went down. */
const moveFrame = ({ frame, start }: Frames, drag: Drag): Frames =>
  drag === 'start'
    ? { frame, start: frame }
    : { start, frame: dragFrame(start, drag.grip, drag.by, drag.least) };

const GRIPS: { grip: Grip; style: ViewStyle }[] = [
  { grip: 'middle', style: { top: 0, bottom: 0, left: 0, right: 0 } },
  { grip: { x: 'left', y: 'top' }, style: { top: -22, left: -22 } },
  { grip: { x: 'right', y: 'top' }, style: { top: -22, right: -22 } },
  { grip: { x: 'left', y: 'bottom' }, style: { bottom: -22, left: -22 } },
  { grip: { x: 'right', y: 'bottom' }, style: { bottom: -22, right: -22 } },
];

type FrameProps = { frame: Area; shown: Size; drag: (drag: Drag) => void };

function Frame({ frame, shown: { width, height }, drag }: FrameProps) {
  const handles = useMemo(
    () =>
      GRIPS.map(({ grip }) =>
        PanResponder.create({
          onStartShouldSetPanResponder: () => true,
          onPanResponderTerminationRequest: () => false,
          onPanResponderGrant: () => drag('start'),
          onPanResponderMove: (_, { dx, dy }) =>
            drag({
              grip,
              by: { x: dx / width, y: dy / height },
              least: { width: Math.min(1, 60 / width), height: Math.min(1, 60 / height) },
            }),
        }),
      ),
    [width, height, drag],
  );
  const place = {
    left: frame.x * width,
    top: frame.y * height,
    width: frame.width * width,
    height: frame.height * height,
  };
  return (
    <View style={[styles.frame, place]}>
      {GRIPS.map(({ grip, style }, index) => (
        <View key={index} {...handles[index].panHandlers} style={[styles.grip, style]}>
          {grip !== 'middle' && <View style={styles.dot} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  title: { padding: 16, textAlign: 'center', backgroundColor: colors.white },
  stage: { flex: 1, padding: 24, overflow: 'hidden' },
  box: { flex: 1 },
  picture: { position: 'absolute' },
  frame: {
    position: 'absolute',
    borderWidth: 2,
    borderColor: colors.white,
    boxShadow: '0 0 0 2000px #00000080',
  },
  grip: { position: 'absolute', minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 18, height: 18, borderRadius: 9, backgroundColor: colors.white },
  buttons: { flexDirection: 'row', paddingTop: 8, backgroundColor: colors.white },
  button: { flex: 1 },
});
