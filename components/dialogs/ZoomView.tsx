import { ReactNativeZoomableView } from '@openspacelabs/react-native-zoomable-view';
import { useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../../config/colors';
import { useAppDispatch } from '../../store';
import { hideModal } from '../../store/common/plain';
import { ZVText } from '../kit/ZVText';
import { ModalContainer } from '../ModalContainer';
import { CloseCross } from './DialogCard';

type Item = { file?: string | null; imagePath?: string | null; thumbPath?: string | null };
type Props = { show: boolean; data?: Item[]; index?: number };

const SWIPE = 50;

/** Pictures over the whole screen: a swipe turns them, two fingers or a double tap enlarge them. */
export function ZoomView({ show, data = [], index = 0 }: Props) {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const close = () => dispatch(hideModal('Zoom', { show: false }));
  return (
    <ModalContainer
      isVisible={show}
      backdropColor={colors.black}
      onBackdropPress={close}
      onBackButtonPress={close}
      style={{ paddingTop: insets.top, paddingBottom: insets.bottom }}
    >
      <Gallery key={index} data={data} first={index} />
      <CloseCross color={colors.white} style={[styles.cross, { top: insets.top + 4 }]} onPress={close} />
    </ModalContainer>
  );
}

function Gallery({ data, first }: { data: Item[]; first: number }) {
  const [index, setIndex] = useState(first);
  const item = data[index];
  const uri = item?.file || item?.imagePath || item?.thumbPath;
  const turn = (by: number) => setIndex((now) => Math.max(0, Math.min(now + by, data.length - 1)));
  return (
    <>
      <ReactNativeZoomableView
        key={index}
        maxZoom={4}
        minZoom={1}
        disablePanOnInitialZoom
        visualTouchFeedbackEnabled={false}
        onPanResponderEnd={(_, { dx }, { zoomLevel }) => {
          if (zoomLevel === 1 && Math.abs(dx) > SWIPE) turn(dx < 0 ? 1 : -1);
        }}
      >
        {uri && <Picture uri={uri} />}
      </ReactNativeZoomableView>
      {data.length > 0 && (
        <ZVText color={colors.white} size="large" style={styles.count}>
          {`${index + 1}/${data.length}`}
        </ZVText>
      )}
    </>
  );
}

function Picture({ uri }: { uri: string }) {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={styles.picture}>
      <Image
        source={{ uri }}
        accessibilityLabel="Picture"
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && <ActivityIndicator size="large" color={colors.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  cross: { position: 'absolute', right: 8 },
  picture: { width: '100%', height: '100%', justifyContent: 'center' },
  count: { alignSelf: 'center', padding: 16 },
});
