import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { ZVImage } from '../../../components/kit/ZVImage';
import { colors } from '../../../config/colors';
import { text } from '../../../utils/strings';
import type { MotorDropOff } from '../slices/proposals';
import { DropOffCard, type Tickable } from './DropOffCard';
import { JourneyButton } from './JourneyButton';
import { shareJourney } from './journeys';

const partsOf = (lead: MotorDropOff) => ({
  head: { 'Customer Name': lead.customer_name, 'Contact Number': lead.contact_no },
  values: { 'Registration No': lead.registrationno, Premium: `₹ ${lead.total_premium ?? ''}` },
  lastUpdated: lead.last_updated,
});

const STAGES: Record<string, string> = {
  paynow: 'Pay Now',
  proposal_pending: 'Proposal Drop Off',
  failure: 'Failed',
};

/** Two-wheelers and private cars. */
export const OrvelMotorLeadsCard = memo(function OrvelMotorLeadsCard(lead: MotorDropOff) {
  return (
    <DropOffCard
      {...partsOf(lead)}
      beside={
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Share the journey of ${text(lead.customer_name)}`}
          onPress={() => shareJourney(lead.action)}
          style={({ pressed }) => [styles.share, pressed && styles.pressed]}
        >
          <ZVImage name="share" size={20} color={colors.primary} />
        </Pressable>
      }
    >
      <JourneyButton label={STAGES[lead.status ?? ''] ?? 'Quote Drop Off'} link={lead.action} />
    </DropOffCard>
  );
});

const CV_STAGES: Record<string, string> = { paynow: 'Pay Now', failure: 'Failed' };

/** Commercial vehicles. */
export const MotorLeadsCard = memo(function MotorLeadsCard({
  lead,
  isChecked,
  tick,
}: Tickable<MotorDropOff>) {
  return (
    <DropOffCard {...partsOf(lead)} isChecked={isChecked} onCheck={(isOn) => tick(lead, isOn)}>
      <JourneyButton label={CV_STAGES[lead.status ?? ''] ?? 'Pending'} link={lead.action} />
    </DropOffCard>
  );
});

const styles = StyleSheet.create({
  share: {
    width: 44,
    height: 44,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: colors.primary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
});
