import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { useAppDispatch } from '../../store';
import { hideModal } from '../../store/common/plain';
import { Icon } from '../kit/Icon';
import { ZVText } from '../kit/ZVText';
import { ModalContainer } from '../ModalContainer';

type Props = { show: boolean; message?: string; error?: boolean };

/** A short confirmation under the header, which goes by itself. */
export function TopSnackBar({ show, message = '', error = false }: Props) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const close = () => dispatch(hideModal('TOPSNACKBAR', { show: false, error }));
  const closeLater = useEffectEvent(close);
  // Ends with the bar, so that a dialog that has taken its place stays.
  useEffect(() => {
    if (!show) return;
    const timer = setTimeout(() => closeLater(), 1500);
    return () => clearTimeout(timer);
  }, [show]);

  return (
    <ModalContainer
      isVisible={show}
      animationOut="slideOutRight"
      backdropColor="transparent"
      onBackdropPress={close}
      onBackButtonPress={close}
      style={[styles.place, { paddingTop: top + 64 }]}
    >
      <View accessibilityRole="alert" style={[styles.bar, baseStyle.shadow]}>
        <Icon
          name={error ? 'error' : 'check-circle'}
          size={22}
          color={error ? colors.error : colors.success}
        />
        <ZVText fontType="medium" style={styles.text}>
          {message}
        </ZVText>
      </View>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-start', alignItems: 'flex-end', paddingHorizontal: 12 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  text: { flexShrink: 1 },
});
