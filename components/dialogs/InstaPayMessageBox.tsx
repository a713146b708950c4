import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { useAppDispatch } from '../../store';
import { hideModal } from '../../store/common/plain';
import { nativeDriver } from '../../utils/platform';
import { Icon } from '../kit/Icon';
import { ZVText } from '../kit/ZVText';
import { ZVTouchButton } from '../kit/ZVTouchButton';
import { DialogCard } from './DialogCard';

const STATES = {
  on: { word: 'Activated', color: '#20C374', icon: 'check' },
  off: { word: 'Deactived', color: '#ED614D', icon: 'power-settings-new' },
} as const;

/** Tells how the switch for instant payouts now stands. */
export function InstaPayMessageBox({ show, isActive = false }: { show: boolean; isActive?: boolean }) {
  const dispatch = useAppDispatch();
  // The closing dialog keeps its face, although it is no longer told of its state.
  const [shown, setShown] = useState(isActive);
  if (show && shown !== isActive) setShown(isActive);
  const { word, color, icon } = STATES[shown ? 'on' : 'off'];
  const close = () => dispatch(hideModal('INSTAPAY_BOX', { show: false }));
  return (
    <DialogCard show={show} onCancel={close} onCross={close}>
      <View style={styles.emblem}>
        <Icon name="bolt" size={32} color={colors.white} />
      </View>
      <ZVText size="xLarge" fontType="bold">
        Insta Pay{' '}
        <ZVText size="xLarge" fontType="bold" color={color}>
          {word}
        </ZVText>
      </ZVText>
      <PoppingIcon key={icon} name={icon} color={color} />
      <View style={styles.button}>
        <ZVTouchButton value="Continue" onPress={close} />
      </View>
    </DialogCard>
  );
}

function PoppingIcon({ name, color }: { name: 'check' | 'power-settings-new'; color: string }) {
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.spring(scale, { toValue: 1, friction: 4, delay: 200, useNativeDriver: nativeDriver }).start();
  }, [scale]);
  return (
    <Animated.View style={[styles.picture, { backgroundColor: color, transform: [{ scale }] }]}>
      <Icon name={name} size={56} color={colors.white} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch' },
  emblem: { padding: 10, marginBottom: 12, borderRadius: 26, backgroundColor: colors.primary },
  picture: { padding: 16, marginVertical: 20, borderRadius: 44 },
});
