import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Rule } from '../../components/cards/ListCard';
import { DialogCard } from '../../components/dialogs/DialogCard';
import { ZVText } from '../../components/kit/ZVText';
import { IconDisc, type IconName } from '../../components/pictures/IconDisc';
import { appConfig } from '../../config/appConfig';
import { colors } from '../../config/colors';
import { managerDetails } from '../../services/common';
import { useAppDispatch, useAppSelector } from '../../store';
import { usePartnerCode } from '../../store/partner';
import { hideModal } from '../../store/common/plain';
import { call } from '../../utils/links';
import { asList } from '../../utils/rows';

type Manager = { reporting_type?: number | null; mobile_no?: string | number | null };

/** The partner's life relationship manager. */
const LIFE_MANAGER = 9;

type RowProps = { icon: IconName; who: string; number?: string | number | null };

const NumberRow = ({ icon, who, number }: RowProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`Call ${who} ${number || 'NA'}`}
    disabled={!number}
    onPress={() => void call(number!)}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <IconDisc icon={icon} size={36} color={colors.primary} background="#FFE3C7" />
    <ZVText size="large" fontType="bold" color={colors.hintColor}>
      {number || 'NA'}
    </ZVText>
  </Pressable>
);

type Props = {
  show: boolean;
  /** A tap outside and the back button. */
  onPress?: () => void;
};

/** The numbers under which a partner reaches help with life insurance. */
export function CallView({ show, onPress }: Props) {
  const dispatch = useAppDispatch();
  const code = usePartnerCode();
  const supportContacts = useAppSelector(({ common }) => common.managerData);
  const [own, setOwn] = useState<unknown>();
  useEffect(() => {
    if (code) void dispatch(managerDetails(code)).then(setOwn);
  }, [dispatch, code]);

  const manager = [...asList<Manager>(own), ...asList<Manager>(supportContacts)].find(
    ({ reporting_type }) => reporting_type === LIFE_MANAGER,
  );
  const close = onPress ?? (() => dispatch(hideModal('CALLING', { show: false })));
  return (
    <DialogCard show={show} onCancel={close} style={styles.card}>
      <NumberRow icon="headset-mic" who="support" number={appConfig.tollFree} />
      {manager && (
        <>
          <Rule />
          <NumberRow icon="support-agent" who="your life manager" number={manager.mobile_no} />
        </>
      )}
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, paddingVertical: 8, alignItems: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48 },
  pressed: { opacity: 0.5 },
});
