import type { PickedFile } from '../../platform/pickers';
import { useAppDispatch } from '../../store';
import { hideModal } from '../../store/common/plain';
import { ImageCapture } from '../ImageCapture';
import { ModalContainer } from '../ModalContainer';

type Props = { show: boolean; payload?: { onImageSelect: (file: PickedFile) => void } };

/** Takes one photo and hands it over as a file. */
export function OpenCamera({ show, payload }: Props) {
  const dispatch = useAppDispatch();
  const close = () => dispatch(hideModal('OPEN_CAMERA', { show: false }));
  return (
    <ModalContainer
      isVisible={show}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      onBackdropPress={close}
      onBackButtonPress={close}
    >
      <ImageCapture
        close={close}
        imageSave={({ uri }) =>
          payload?.onImageSelect({ uri, type: 'image/jpeg', name: `${Date.now()}.jpeg` })
        }
      />
    </ModalContainer>
  );
}
