import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Line, ListCard, Rule } from '../../components/cards/ListCard';
import { ZVText } from '../../components/kit/ZVText';
import { hasNext } from '../../components/list/pager';
import { TransactionListScreen } from '../../components/list/TransactionListScreen';
import { colors } from '../../config/colors';
import { Events } from '../../config/events';
import { usePartnerCode } from '../../store/partner';
import { ZVFirebase } from '../../utils/analytics';
import { navigate } from '../../utils/navigation';
import { capitalizeFirst } from '../../utils/strings';
import { getCkycMotor } from './actions/requests';
import type { CkycCase } from './slices/rows';

type Props = CkycCase & { onProceed: (page: string) => void };

export const CkycCard = memo(function CkycCard({ action, onProceed, ...row }: Props) {
  return (
    <ListCard>
      <View style={styles.row}>
        <View style={styles.names}>
          <Line label="Insurer Name :" value={row.insurer_name} />
          <Line label="Insured Name :" value={row.insured_name} />
        </View>
        <View style={styles.badge}>
          <ZVText size="small" fontType="medium">
            {capitalizeFirst(row.ckyc_status)}
          </ZVText>
        </View>
      </View>
      <Rule />
      <View style={styles.row}>
        <View style={styles.names}>
          <Line label="Product :" value={row.product} />
        </View>
        <Line label="PID :" value={row.payment_id} />
      </View>
      <Line label="Chassis No.:" value={row.chassis_no} />
      <Line label="Registration No.:" value={row.registrationno} />
      <Line label="URN :" value={row.urn_no} />
      <Line label="Verification Raised Date :" value={row.verified_raise_date} />
      <Line label="Verification Raised Time :" value={row.verified_raise_time} />
      <Line label="Insurer TAT (Days & Hrs.) :" value={row.insurer_tat} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Proceed"
        disabled={!action}
        onPress={() => action && onProceed(action)}
        style={({ pressed }) => [styles.proceed, !action && styles.disabled, pressed && styles.pressed]}
      >
        <ZVText fontType="bold" color={action ? '#FFA052' : '#d9d9d9'}>
          Proceed
        </ZVText>
      </Pressable>
    </ListCard>
  );
});

const openPage = (url: string) => navigate('WebView', { title: '', url });
const renderRow = (row: CkycCase) => <CkycCard {...row} onProceed={openPage} />;

/** The customers whose identity an insurer still has to verify. */
export function CKYCScreen() {
  const executive_code = usePartnerCode();
  return (
    <TransactionListScreen
      fetch={(query: { executive_code?: string }, page) => {
        if (page === 1) ZVFirebase.shootEvent(Events.CKYC_SCREEN);
        return getCkycMotor({ ...query, page });
      }}
      fixed={{ executive_code }}
      rowsOf={(reply) => reply.results}
      hasMore={hasNext}
      renderRow={renderRow}
      emptyCategory="C-KYC"
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  names: { flex: 1 },
  badge: {
    maxWidth: '45%',
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 10,
    backgroundColor: colors.smoke,
  },
  proceed: {
    height: 44,
    marginTop: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: '#FFA052',
  },
  disabled: { borderColor: '#d9d9d9' },
  pressed: { opacity: 0.6 },
});
