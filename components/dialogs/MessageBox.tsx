import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { errorHandler } from '../../api/failure';
import { colors } from '../../config/colors';
import { logout } from '../../services/logout';
import { useAppDispatch } from '../../store';
import { hideModal } from '../../store/common/plain';
import { Icon } from '../kit/Icon';
import { ZVText } from '../kit/ZVText';
import { DialogCard } from './DialogCard';

const TOKEN_EXPIRED = 'Authentication token has expired. Please login again to continue.';

const KINDS = {
  success: { icon: 'check-circle', color: '#3b6730', title: 'Success' },
  error: { icon: 'error', color: '#b90b0b', title: 'Error !' },
  info: { icon: 'live-help', color: '#c3c30b', title: 'Information' },
} as const;

type Props = {
  show: boolean;
  /** As a rule a text. Some servers answer with a list or a record; the first text in it is shown. */
  message: unknown;
  messageType: keyof typeof KINDS;
  cancelable?: boolean;
  onModalClose?: () => void;
};

/** The dialog that tells of failures and confirmations. */
export function MessageBox({ show, message, messageType, cancelable = true, onModalClose }: Props) {
  const dispatch = useAppDispatch();
  const { icon, color, title } = KINDS[messageType] ?? KINDS.info;
  const text = errorHandler(message) || 'Something went wrong';

  const close = () => {
    dispatch(hideModal('MESSAGE_BOX', { show: false, messageType, message }));
    onModalClose?.();
    if (text === TOKEN_EXPIRED) void logout({ tokenIsDead: true });
  };

  return (
    <DialogCard show={show} onCancel={cancelable ? close : undefined}>
      <Icon name={icon} size={44} color={color} />
      <ZVText size="large" fontType="bold" color={color} style={styles.title}>
        {title}
      </ZVText>
      <ScrollView style={styles.scroll}>
        <ZVText style={styles.message}>{text}</ZVText>
      </ScrollView>
      <Pressable accessibilityRole="button" style={styles.button} onPress={close}>
        <ZVText size="large" fontType="bold" color={colors.accent}>
          OK
        </ZVText>
      </Pressable>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 8 },
  scroll: { flexGrow: 0, marginVertical: 12, alignSelf: 'stretch' },
  message: { textAlign: 'center', lineHeight: 20 },
  button: { minWidth: 88, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
