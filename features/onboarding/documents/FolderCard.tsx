import { Pressable, StyleSheet, View } from 'react-native';
import { useState } from 'react';

import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { Pulse } from '../../../components/Pulse';
import { colors } from '../../../config/colors';
import { alert } from '../../../platform/alert';
import { Image } from '../../../platform/Image';
import type { PickedFile } from '../../../platform/pickers';
import { downloadFile } from '../../../services/downloads';
import { useAppDispatch } from '../../../store';
import { hideModal, showModal } from '../../../store/common/plain';
import { isPdf } from '../../../utils/links';
import { heightScale, widthScale } from '../../../utils/scale';
import { FolderPicture } from './FolderPicture';

type Props = {
  /** The address of the file on record. Without one the card invites the partner to pick a photo. */
  preFilledImage?: string | null;
  /** Gives nothing after a failure. */
  uploadImage: (file: PickedFile) => Promise<unknown>;
  /** From 0 to 1. */
  progressValue?: number;
  isDisable?: boolean;
  /** Tells why a disabled card takes no photo. */
  disableError?: string;
};

/** Takes a photo of a document, lets the partner look at it and crop it, and sends it. */
export function FolderCard(props: Props) {
  const { preFilledImage, uploadImage, progressValue = 0, isDisable = false, disableError = '' } = props;
  const dispatch = useAppDispatch();
  /** The photo that could not be sent. */
  const [unsent, setUnsent] = useState<PickedFile>();
  const { submit: send, isSubmitting } = useSubmit(async (file: PickedFile) => {
    setUnsent((await uploadImage(file)) ? undefined : file);
  });

  const show = (picked: PickedFile) => {
    let image = picked;
    dispatch(
      showModal('IMAGEVIEWER', {
        show: true,
        imageData: picked,
        getCropImage: (cropped: PickedFile) => {
          image = cropped;
        },
        onReupload: () => {
          setUnsent(undefined);
          dispatch(hideModal('IMAGEVIEWER', { show: false }));
        },
        onSave: () => void send(image),
      }),
    );
  };
  const pick = () => {
    if (isDisable) return alert('Error', disableError);
    if (unsent) return show(unsent);
    dispatch(
      showModal('IMAGEPICKER', {
        show: true,
        optionsVisiblity: { document: false },
        onImageSelect: show,
      }),
    );
  };

  const look = (uri: string) =>
    isPdf(uri)
      ? void downloadFile(uri)
      : dispatch(showModal('IMAGEVIEWER', { show: true, imageData: { uri, prefill: true } }));

  if (isSubmitting)
    return (
      <View style={styles.place}>
        <View style={styles.folder}>
          <FolderPicture />
          <IconDisc icon="cloud-upload" size={100} color={colors.inspectionBlue} background={colors.white} />
          <ZVText color={colors.inspectionBlue}>Uploading...</ZVText>
        </View>
        <View
          accessibilityRole="progressbar"
          accessibilityValue={{ min: 0, max: 100, now: Math.round(progressValue * 100) }}
          style={styles.track}
        >
          <View style={[styles.filled, { width: `${progressValue * 100}%` }]} />
        </View>
      </View>
    );
  if (preFilledImage)
    return (
      <View style={styles.place}>
        <View style={styles.folder}>
          <FolderPicture />
          <Pulse>
            <IconDisc icon="check" size={100} color={colors.white} background="#20C374" />
          </Pulse>
        </View>
        <View style={styles.row}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="View"
            hitSlop={7}
            onPress={() => look(preFilledImage)}
          >
            <IconDisc icon="visibility" size={30} color={colors.primary} background="#FFF3E4" />
          </Pressable>
          <ZVText fontType="bold" color="#20C374">
            File uploaded successfully
          </ZVText>
        </View>
      </View>
    );
  return (
    <View style={styles.place}>
      <Pressable accessibilityRole="button" style={styles.folder} onPress={pick}>
        <FolderPicture isGrey={isDisable} />
        {unsent ? (
          <Image source={{ uri: unsent.uri }} resizeMethod="resize" style={styles.unsent} />
        ) : (
          <IconDisc
            icon="add-a-photo"
            size={100}
            color={isDisable ? colors.hintColor : colors.primary}
            background={colors.white}
          />
        )}
        <ZVText>
          Click photo or <ZVText color={isDisable ? colors.hintColor : colors.primary}>browse</ZVText> files
        </ZVText>
      </Pressable>
      <ZVText size="small" color={colors.hintColor}>
        Document size limit: 100 KB to 10 MB
      </ZVText>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 12 },
  folder: {
    width: widthScale(260),
    height: heightScale(200),
    paddingTop: 24,
    gap: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  unsent: { width: 100, height: 100, borderRadius: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  track: {
    width: widthScale(160),
    height: 10,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: '#bdbdbd',
  },
  filled: { height: '100%', backgroundColor: '#0277bd' },
});
