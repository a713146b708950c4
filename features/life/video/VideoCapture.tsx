import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { CloseCross } from '../../../components/dialogs/DialogCard';
import { ImageCapture } from '../../../components/ImageCapture';
import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { ModalContainer } from '../../../components/ModalContainer';
import { IconDisc, type IconName } from '../../../components/pictures/IconDisc';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { alert } from '../../../platform/alert';
import { Image } from '../../../platform/Image';
import { useAppSelector } from '../../../store';
import { navigate } from '../../../utils/navigation';
import { ClipPreview } from './ClipPreview';
import { DocumentName, useDocument } from './documents';
import type { UploadParams } from './UploadingDocument';
import { VideoRecorder } from './VideoRecorder';

type CardProps = {
  icon: IconName;
  label: string;
  onOpen: () => void;
  onRemove: () => void;
  /** What has been taken. */
  children: ReactNode;
};

const CaptureCard = ({ icon, label, onOpen, onRemove, children }: CardProps) => (
  <View style={styles.card}>
    {children ? (
      <>
        {children}
        <CloseCross onPress={onRemove} color={colors.white} style={styles.cross} />
      </>
    ) : (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={onOpen}
        style={({ pressed }) => [styles.empty, pressed && styles.pressed]}
      >
        <IconDisc icon={icon} size={96} color={colors.primary} background="#FFE3C7" />
        <ZVText size="large" fontType="bold">
          {label}
        </ZVText>
      </Pressable>
    )}
  </View>
);

/** Takes the customer's photo and film. Both stay until the partner takes them away or leaves. */
export function VideoCapture() {
  const life = useAppSelector(({ app }) => app.life);
  const document = useDocument();
  const [photo, setPhoto] = useState<UploadParams['imageUrl']>();
  const [clip, setClip] = useState<string>();
  const [camera, setCamera] = useState<'photo' | 'film'>();
  const close = () => setCamera(undefined);

  const submit = () => {
    if (!photo?.uri || !clip) return alert('', 'Video or image not found ');
    navigate('UploadingDocument', { document, imageUrl: photo, videoUrl: clip } satisfies UploadParams);
  };
  const slide = {
    animationIn: 'slideInUp',
    animationOut: 'slideOutDown',
    backdropColor: 'transparent',
    onBackButtonPress: close,
  } as const;

  if (!document.document_type) return <PlainEmptyMessage />;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <DocumentName type={document.document_type} number={document.document_number} />
      <CaptureCard
        icon="photo-camera"
        label="Capture Image"
        onOpen={() => setCamera('photo')}
        onRemove={() => setPhoto(undefined)}
      >
        {photo && (
          <Image
            source={{ uri: photo.uri }}
            accessibilityLabel="The customer's photo"
            resizeMode="contain"
            style={styles.photo}
          />
        )}
      </CaptureCard>
      <CaptureCard
        icon="videocam"
        label="Record Video"
        onOpen={() => setCamera('film')}
        onRemove={() => setClip(undefined)}
      >
        {clip && <ClipPreview uri={clip} />}
      </CaptureCard>
      <ZVTouchButton value="SUBMIT" marginHorizontal={0} onPress={submit} />
      <ModalContainer {...slide} isVisible={camera === 'photo'}>
        <ImageCapture close={close} imageSave={({ uri }) => setPhoto({ uri, type: 'image/jpeg' })} />
      </ModalContainer>
      <ModalContainer {...slide} isVisible={camera === 'film'}>
        <VideoRecorder
          close={close}
          propsVideo={life}
          videoSave={(uri) => {
            setClip(uri);
            close();
          }}
        />
      </ModalContainer>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  card: { borderRadius: 14, overflow: 'hidden', backgroundColor: colors.white, ...baseStyle.shadow },
  cross: { position: 'absolute', top: 4, right: 4, borderRadius: 22, backgroundColor: '#00000080' },
  empty: { height: 200, alignItems: 'center', justifyContent: 'center', gap: 12 },
  pressed: { opacity: 0.6 },
  photo: { height: 200, backgroundColor: colors.black },
});
