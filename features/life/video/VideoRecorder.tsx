import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CameraControl, CameraRefused } from '../../../components/ImageCapture';
import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { Spinner } from '../../../platform/Spinner';
import type { VideoCameraHandle } from '../../../platform/VideoCamera';
import { formatInt, inIndia } from '../../../utils/dates';
import { late } from '../../../utils/screen';
import type { LifeVideoQuestion } from '../slices/life';
import { useRecording } from './useRecording';

const VideoCamera = late(() => import('../../../platform/VideoCamera').then((m) => m.VideoCamera));

/** The time in India, whatever the phone's own zone is, as "5/3/2024 14:05". */
export function indianTime(instant: number) {
  const there = inIndia(instant);
  const day = [there.getUTCDate(), there.getUTCMonth() + 1, there.getUTCFullYear()].join('/');
  return `${day} ${formatInt(there.getUTCHours())}:${formatInt(there.getUTCMinutes())}`;
}

type ButtonProps = {
  isRecording: boolean;
  disabled: boolean;
  onStartPress: () => void;
  onStopPress: () => void;
};

const CameraButton = ({ isRecording, disabled, onStartPress, onStopPress }: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={isRecording ? 'Stop recording' : 'Record'}
    disabled={disabled}
    style={[styles.ring, disabled && styles.off]}
    onPress={isRecording ? onStopPress : onStartPress}
  >
    <View style={isRecording ? styles.square : styles.disc} />
  </Pressable>
);

const BlinkingText = ({ text }: { text: string }) => (
  <ZVText size="xLarge" color={colors.white} accessibilityLiveRegion="polite" style={styles.prompt}>
    {text}
  </ZVText>
);

type Props = {
  close: () => void;
  /** Gets the address of the film that the partner keeps. */
  videoSave: (uri: string) => void;
  propsVideo: { videoInstrustion: LifeVideoQuestion[] };
};

/** The camera over the whole screen: films the customer for 15 seconds while he answers the prompts. */
export function VideoRecorder({ close, videoSave, propsVideo }: Props) {
  const camera = useRef<VideoCameraHandle>(null);
  const insets = useSafeAreaInsets();
  const [dateTime] = useState(() => indianTime(Date.now()));
  const [isReady, setReady] = useState(false);
  const [ask, setAsk] = useState<() => void>();
  const onReady = useCallback(() => setReady(true), []);
  const onRefused = useCallback((askAgain: () => void) => setAsk(() => askAgain), []);
  const recording = useRecording(camera, propsVideo.videoInstrustion);
  const { isRecording, isDeciding, isLit, time, viewText, clip } = recording;

  const leave = useEffectEvent(close);
  useEffect(() => {
    if (!isReady) return; // Android's question for the camera sends the app to the background too.
    const subscription = AppState.addEventListener('change', (state) => state === 'background' && leave());
    return () => subscription.remove();
  }, [isReady]);

  // A message can open another screen on top. The camera must not run on under it; a finished film stays.
  const isUnseen = !useIsFocused() && !clip && !isDeciding;
  useEffect(() => {
    if (isUnseen) leave();
  }, [isUnseen]);

  return (
    <View style={styles.screen}>
      <VideoCamera ref={camera} torch={isLit} onReady={onReady} onRefused={onRefused} />
      {!isReady && ask && <CameraRefused ask={ask} close={close} />}
      {(isDeciding || (!isReady && !ask)) && (
        <Spinner size="large" color={colors.white} style={StyleSheet.absoluteFill} />
      )}
      <View pointerEvents="box-none" style={[styles.top, { paddingTop: insets.top + 16 }]}>
        <View style={styles.row}>
          <ZVText size="small" color={colors.white} style={styles.cell}>
            {dateTime}
          </ZVText>
          <View style={styles.cell}>
            <View style={styles.countdown}>
              <ZVText fontType="bold" color={colors.white}>{`00:${formatInt(time)}`}</ZVText>
            </View>
          </View>
          <View style={styles.cell}>
            <CameraControl
              icon={isLit ? 'flash-on' : 'flash-off'}
              label={isLit ? 'Switch the light off' : 'Switch the light on'}
              onPress={recording.changeFlash}
            />
          </View>
        </View>
        <BlinkingText text={viewText} />
      </View>
      <View style={[styles.row, styles.bottom, { paddingBottom: insets.bottom + 24 }]}>
        <View style={styles.cell}>
          <CameraControl icon="close" label="Close" onPress={close} />
        </View>
        <View style={styles.cell}>
          <CameraButton
            isRecording={isRecording}
            disabled={!isReady || (isDeciding && !isRecording)}
            onStartPress={() => void recording.startVideo()}
            onStopPress={recording.stopVideo}
          />
        </View>
        <View style={styles.cell}>
          {clip && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Use this video"
              onPress={() => videoSave(clip)}
            >
              <IconDisc icon="check" size={56} color={colors.success} background={colors.white} />
            </Pressable>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  top: { position: 'absolute', top: 0, width: '100%', gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1, alignItems: 'center', textAlign: 'center' },
  countdown: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000080',
  },
  prompt: { marginHorizontal: 16, textAlign: 'center' },
  bottom: { position: 'absolute', bottom: 0, width: '100%' },
  ring: {
    width: 72,
    height: 72,
    borderRadius: 36,
    borderWidth: 4,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  off: { opacity: 0.4 },
  disc: { width: 52, height: 52, borderRadius: 26, backgroundColor: 'red' },
  square: { width: 30, height: 30, borderRadius: 6, backgroundColor: 'red' },
});
