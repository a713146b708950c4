import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { useAppDispatch } from '../../store';
import { hideModal } from '../../store/common/plain';
import { browserFrame } from '../../utils/scale';
import { Icon } from '../kit/Icon';
import { ZVText } from '../kit/ZVText';
import { Layer } from '../Layers';
import { slideFrom, useSoftly } from '../ModalContainer';

type Props = { show: boolean; message?: string; error?: boolean };

/** A short confirmation under the header, which goes by itself and disturbs nobody who types or taps meanwhile. */
export function TopSnackBar({ show, message = '', error = false }: Props) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { isOpen, shown } = useSoftly(show);
  const closeLater = useEffectEvent(() => dispatch(hideModal('TOPSNACKBAR', { show: false, error })));
  useEffect(() => {
    if (!show) return;
    const timer = setTimeout(() => closeLater(), 1500);
    return () => clearTimeout(timer);
  }, [show]);

  if (!isOpen) return null;
  return (
    <Layer leavesFocus>
      <Animated.View
        pointerEvents="none"
        style={[
          browserFrame,
          styles.place,
          { marginTop: top + 64 },
          show ? { opacity: shown } : { transform: [{ translateX: slideFrom(shown, width) }] },
        ]}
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
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'flex-end', paddingHorizontal: 12 },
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
