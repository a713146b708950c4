import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { alert } from '../../platform/alert';
import { log } from '../../platform/log';
import { pickPdf, pickPhoto, type PickedFile } from '../../platform/pickers';
import { useAppDispatch } from '../../store';
import { hideModal, showModal } from '../../store/common/plain';
import { Icon } from '../kit/Icon';
import { ZVText } from '../kit/ZVText';
import { BottomSheet } from './BottomSheet';
import { CloseCross } from './DialogCard';

const MAX_SIZE = 10_000_000;

const OPTIONS = [
  { key: 'camera', label: 'Camera', icon: 'camera-alt' },
  { key: 'gallery', label: 'Gallery', icon: 'photo-library' },
  { key: 'document', label: 'PDF Document', icon: 'picture-as-pdf' },
] as const;
type Option = (typeof OPTIONS)[number]['key'];

type Props = {
  show: boolean;
  onImageSelect: (file: PickedFile) => void;
  /** Which options are offered; camera and gallery unless told otherwise. */
  optionsVisiblity?: Partial<Record<Option, boolean>>;
};

/** The one way by which a form gets a file from the partner. */
export function ImagePicker(props: Props) {
  const { show, onImageSelect, optionsVisiblity } = props;
  const dispatch = useAppDispatch();
  const visible = { camera: true, gallery: true, document: false, ...optionsVisiblity };
  const close = () => dispatch(hideModal('IMAGEPICKER', { ...props, show: false }));

  const pick = async (option: 'gallery' | 'document') => {
    try {
      const file = await (option === 'gallery' ? pickPhoto() : pickPdf());
      if (!file) return;
      const { size, ...photo } = file;
      if (size > MAX_SIZE) return alert('Warning', 'Please keep the file size under 10 MB');
      onImageSelect(option === 'gallery' ? photo : file);
    } catch (error) {
      log.warn('No file was picked', error);
    }
  };

  const choose = (option: Option) => {
    close();
    if (option === 'camera') dispatch(showModal('OPEN_CAMERA', { show: true, payload: { onImageSelect } }));
    else void pick(option);
  };

  return (
    <BottomSheet show={show} onClose={close}>
      <View style={styles.header}>
        <ZVText size="large" fontType="medium">
          Choose Photo from
        </ZVText>
        <CloseCross onPress={close} />
      </View>
      <View style={styles.options}>
        {OPTIONS.filter(({ key }) => visible[key]).map(({ key, label, icon }) => (
          <Pressable key={key} accessibilityRole="button" style={styles.option} onPress={() => choose(key)}>
            <Icon name={icon} size={40} color={colors.primary} />
            <ZVText>{label}</ZVText>
          </Pressable>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 20,
    paddingRight: 8,
    paddingTop: 8,
  },
  options: { flexDirection: 'row', justifyContent: 'space-around', padding: 16 },
  option: { minWidth: 88, minHeight: 72, alignItems: 'center', gap: 6 },
});
