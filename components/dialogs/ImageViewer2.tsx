import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { Image, measurePicture } from '../../platform/Image';
import { log } from '../../platform/log';
import { useAppDispatch } from '../../store';
import { hideModal } from '../../store/common/plain';
import { standardHeight, standardWidth } from '../../utils/scale';
import { ModalContainer } from '../ModalContainer';

type Size = { width: number; height: number };

/** The size at which a picture fills the window but for a margin. One of the frame's own shape is not enlarged. */
function fitPicture(picture: Size, window: Size): Size {
  const known = window.width && window.height ? window : { width: standardWidth, height: standardHeight };
  const across = (known.width - 20) / picture.width;
  const down = (known.height - 80) / picture.height;
  const scale = across === down ? Math.min(across, 1) : Math.min(across, down);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** Shows one picture as large as the screen allows. */
export function ImageViewer2({ show, imageData }: { show: boolean; imageData?: { uri: string } }) {
  const dispatch = useAppDispatch();
  const window = useWindowDimensions();
  const [natural, setNatural] = useState<Size>();
  const uri = imageData?.uri;
  const close = () => dispatch(hideModal('IMAGEVIEWER2', { show: false }));

  useEffect(() => {
    if (!show || !uri) return;
    let isCurrent = true;
    measurePicture(
      uri,
      (width, height) => isCurrent && setNatural({ width, height }),
      () => log.warn('A picture could not be measured'),
    );
    return () => {
      isCurrent = false;
      setNatural(undefined);
    };
  }, [show, uri]);

  return (
    <ModalContainer isVisible={show} onBackButtonPress={close} style={styles.place}>
      <Pressable accessibilityRole="button" accessibilityLabel="Close" style={styles.screen} onPress={close}>
        {uri && natural && (
          <Image
            source={{ uri }}
            accessibilityLabel="Document"
            resizeMode="contain"
            style={[styles.picture, fitPicture(natural, window)]}
          />
        )}
      </Pressable>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  // The picture takes the whole window, also in a wide browser.
  place: { maxWidth: '100%' },
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { borderRadius: 10 },
});
