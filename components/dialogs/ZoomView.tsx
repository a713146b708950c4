import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../../config/colors';
import { useAppDispatch } from '../../store';
import { hideModal } from '../../store/common/plain';
import { ZVText } from '../kit/ZVText';
import { ModalContainer } from '../ModalContainer';
import { ZoomablePicture } from '../ZoomablePicture';
import { CloseCross } from './DialogCard';

type Item = { file?: string | null; imagePath?: string | null; thumbPath?: string | null };
type Props = { show: boolean; data?: Item[]; index?: number };

const SWIPE = 50;

/** Pictures over the whole screen: a swipe turns them, two fingers or a double tap enlarge them. */
export function ZoomView({ show, data = [], index = 0 }: Props) {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const close = () => dispatch(hideModal('Zoom', { show: false, data, index }));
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
      <ZoomablePicture
        key={index}
        uri={uri}
        spinnerColor={colors.white}
        onSwipe={(dx) => {
          if (Math.abs(dx) > SWIPE) turn(dx < 0 ? 1 : -1);
        }}
      />
      {data.length > 0 && (
        <ZVText color={colors.white} size="large" style={styles.count}>
          {`${index + 1}/${data.length}`}
        </ZVText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cross: { position: 'absolute', right: 8 },
  count: { alignSelf: 'center', padding: 16 },
});
