import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Cell, Cells, ListCard, Rule, sizeInHalf } from '../../../components/cards/ListCard';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { colors } from '../../../config/colors';
import { writeDay } from '../../../utils/dates';
import type { ZVLifeDropOff } from '../slices/proposals';

type Props = { order: ZVLifeDropOff; isSharing: boolean; share: (order: ZVLifeDropOff) => void };

/** An unfinished order of one of our own life plans. */
export const ZVLifeLeadsCardV2 = memo(function ZVLifeLeadsCardV2({ order, isSharing, share }: Props) {
  const { customer, lead, plan } = order;
  return (
    <ListCard>
      <View style={styles.row}>
        <View style={styles.half}>
          <ZVText fontType="bold" size={sizeInHalf(customer?.name)}>
            {customer?.name}
          </ZVText>
          <ZVText size="small" color={colors.hintColor}>
            {customer?.mobile_no}
          </ZVText>
        </View>
        <Cell label="Journey stage" value={lead?.status} />
      </View>
      <Rule />
      <View style={styles.row}>
        <ZVText fontType="medium" style={styles.half}>
          {plan?.name}
        </ZVText>
        <ZVText fontType="bold" style={styles.half}>{`₹ ${order.amount ?? ''}`}</ZVText>
      </View>
      <Cells values={{ 'Last Updated': writeDay(order.created_at, 'DD MMM YYYY'), Status: order.status }} />
      <View style={styles.button}>
        <ZVTouchButton
          value="Share Link"
          leftIcon="share"
          buttonType="wired"
          marginHorizontal={0}
          active={!isSharing}
          onPress={() => share(order)}
        />
      </View>
    </ListCard>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 10 },
  half: { width: '50%', paddingRight: 8 },
  button: { marginTop: 10 },
});
