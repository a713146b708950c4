import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { useLoad } from '../../../components/kit/useLoad';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { colors } from '../../../config/colors';
import { Spinner } from '../../../platform/Spinner';
import { store, useAppDispatch } from '../../../store';
import { navigate } from '../../../utils/navigation';
import { videoServerInstrustion } from '../actions/video';
import { DocumentName, useDocument } from './documents';

const paragraphs = [
  'We at Zovimo always believe in delivering quality services for you as well as your customers. To ensure a smooth in warding of all the offline sourced Life policies we are launching a Video Inspection Service.',
  'In this service, you are required to submit a real-time photo and a video of the assured person before issuing an offline life policy.',
  'The Video and Photo will be verified by our Quality Control Team and only verified cases will be in-warded in the system.',
  'Please follow these simple steps to send in your cases for authentication:',
  '1. Click the photo through the camera option and upload the customer’s image',
  '2. Start the video verification by recording the customer’s video answering quick questions about the customer’s personal details such as Name, DOB, Address, etc.',
  '3. Cases will only be uploaded when both video & image are uploaded & submitted successfully.',
  "    **Note: Gallery access is not allowed to upload assured customer's photo & video. It is mandatory to upload real-time clicked picture & video.",
];

/** Explains the video check while the customer's questions are fetched. */
export function Instruction() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const document = useDocument();
  const { isLoading } = useLoad(() => dispatch(videoServerInstrustion()));
  const { submit: proceed, isSubmitting } = useSubmit(async () => {
    // Questions that failed to come are asked for again: the customer answers them in the film.
    const isReady =
      store.getState().app.life.videoInstrustion.length > 0 || (await dispatch(videoServerInstrustion()));
    if (isReady && navigation.isFocused()) navigate('VideoCapture', { document });
  });
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ZVText size="large" fontType="bold">
        Welcome, Zovimo Partner!
      </ZVText>
      {!!document.document_type && (
        <DocumentName type={document.document_type} number={document.document_number} />
      )}
      {paragraphs.map((text) => (
        <ZVText key={text} fontType="bold">
          {text}
        </ZVText>
      ))}
      {isLoading ? (
        <Spinner size="large" color={colors.primary} />
      ) : (
        <ZVTouchButton
          value="PROCEED"
          marginHorizontal={0}
          isLoading={isSubmitting}
          onPress={() => void proceed()}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 12 } });
