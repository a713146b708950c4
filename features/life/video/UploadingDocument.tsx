import { useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { DialogCard } from '../../../components/dialogs/DialogCard';
import { Loader } from '../../../components/kit/Loader';
import { ZVButton } from '../../../components/kit/ZVButton';
import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc, type IconName } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { readBase64 } from '../../../platform/files';
import { log } from '../../../platform/log';
import { useAppDispatch } from '../../../store';
import { useOwnScreen } from '../../../utils/navigation';
import { resetVideoLife } from '../actions/video';
import { type LifeVideoDocument, type UploadedDocument, uploadVideo } from '../actions/videoUpload';
import { documentLabel, useDocument } from './documents';
import { REQUEST_STATUS } from './LifeVideo';

export type UploadParams = {
  document: LifeVideoDocument;
  imageUrl: { uri: string; type: string };
  videoUrl: string;
};

function ProgressBar({ progress }: { progress: number }) {
  const [filled] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const change = Animated.timing(filled, { toValue: progress, duration: 100, useNativeDriver: false });
    change.start();
    return () => change.stop();
  }, [filled, progress]);
  const width = filled.interpolate({
    inputRange: [0, 100],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  });
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: progress }}
      style={styles.track}
    >
      <Animated.View style={[styles.filled, { width }]} />
    </View>
  );
}

type ResultProps = { show: boolean; icon: IconName; title: string; color: string; children: ReactNode };

const Result = ({ show, icon, title, color, children }: ResultProps) => (
  <DialogCard show={show} style={styles.result}>
    <IconDisc icon={icon} size={80} color={colors.white} background={color} />
    <ZVText size="xLarge" fontType="bold" color={color}>
      {title}
    </ZVText>
    {children}
  </DialogCard>
);

/** Sends the customer's photo and film, and tells how it ended. */
export function UploadingDocument() {
  const dispatch = useAppDispatch();
  const own = useOwnScreen();
  const { imageUrl, videoUrl } = (useRoute().params ?? {}) as Partial<UploadParams>;
  const document = useDocument();
  const files = useRef<[photo: string, film: string]>(undefined);
  const [setUpProgress, setProgress] = useState(0);
  const [responseType, setResponseType] = useState<'success' | 'error'>();
  const [uploaded, setUploaded] = useState<UploadedDocument>();

  const submit = async () => {
    try {
      if (!imageUrl || !videoUrl) throw new Error('They are missing');
      files.current ??= [await readBase64(imageUrl.uri), await readBase64(videoUrl)];
      setUploaded(await uploadVideo(document, ...files.current, setProgress));
      setResponseType('success');
    } catch (error) {
      log.warn('The photo and the video were not sent', error);
      setResponseType('error');
    }
  };
  const begin = useEffectEvent(submit);
  useEffect(() => void begin(), []);

  const tryAgain = () => {
    setResponseType(undefined);
    void submit();
  };
  const leave = () => {
    dispatch(resetVideoLife());
    own.popTo('LifeVideo', REQUEST_STATUS);
  };

  return (
    <View style={styles.screen}>
      <ZVText size="large" fontType="bold" color={colors.white}>
        Image /Video Uploading
      </ZVText>
      <ProgressBar progress={setUpProgress} />
      <ZVText size="large" fontType="bold" color={colors.white}>
        {setUpProgress} % Uploaded
      </ZVText>
      <ZVText color={colors.white}>Please wait while we upload the video.</ZVText>
      <ZVText color={colors.white} style={styles.centred}>
        {"Please don't disconnect the internet services."}
      </ZVText>
      <Loader isLoading={!responseType} />

      <Result show={responseType === 'success'} icon="check" title="Congratulations!" color={colors.success}>
        <ZVText style={styles.centred}>
          The submission of face image and video of Life assured with details:
        </ZVText>
        {uploaded && (
          <ZVText fontType="bold">
            {documentLabel(uploaded.document_name)} :- {uploaded.document_number}
          </ZVText>
        )}
        <ZVText style={styles.centred}>
          {"for QC is successful and you can check status of QC under 'Request Status' tab."}
        </ZVText>
        <ZVButton value="OK" onPress={leave} />
      </Result>
      <Result show={responseType === 'error'} icon="priority-high" title="Alert!" color={colors.error}>
        <ZVText style={styles.centred}>Network or Server issue please try again later.</ZVText>
        <View style={styles.answers}>
          <ZVButton value="Try Again" onPress={tryAgain} />
          <ZVButton value="Cancel" buttonType="wired" onPress={leave} />
        </View>
      </Result>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    gap: 16,
    padding: 24,
    paddingTop: 40,
    backgroundColor: colors.inspectionBlue,
  },
  track: {
    width: '100%',
    height: 20,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  filled: { height: '100%', borderRadius: 10, backgroundColor: colors.primary },
  result: { gap: 12 },
  answers: { alignSelf: 'stretch' },
  centred: { textAlign: 'center' },
});
