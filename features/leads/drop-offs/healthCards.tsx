import { memo } from 'react';

import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import type { HealthDropOff, ZVHealthDropOff } from '../slices/proposals';
import { DropOffCard, type Tickable } from './DropOffCard';
import { JourneyButton } from './JourneyButton';

export const HealthProposalCard = memo(function HealthProposalCard(props: Tickable<HealthDropOff>) {
  const { lead, isChecked, tick } = props;
  const isOpen = lead.action || lead.status;
  return (
    <DropOffCard
      head={{ 'Contact Number': lead.phone_number, 'Customer Name': lead.customer_name }}
      values={{ Amount: `₹ ${lead.amount ?? ''}` }}
      lastUpdated={lead.last_updated}
      isChecked={isChecked}
      onCheck={(isOn) => tick(lead, isOn)}
    >
      <JourneyButton label="Pay Now" link={isOpen && lead.complete_status} />
    </DropOffCard>
  );
});

const PENDING = 3;
const LABELS: Record<number, string> = { 2: 'Failure', 6: 'Pay Now' };

/** An order of one of our own health plans. */
export const ZVHealthLeadsCard = memo(function ZVHealthLeadsCard(props: Tickable<ZVHealthDropOff>) {
  const { lead, isChecked, tick } = props;
  const state = Number(lead.action);
  return (
    <DropOffCard
      head={{ 'Proposer Name': lead.proposer_name, 'Contact Number': lead.proposer_mobile }}
      values={{ 'Customer Name': lead.customer_name, Amount: `₹ ${lead.Amount ?? ''}` }}
      lastUpdated={lead.last_updated}
      isChecked={isChecked}
      onCheck={(isOn) => tick(lead, isOn)}
    >
      {state === PENDING ? (
        <ZVText fontType="bold" color={colors.accent}>
          Pending
        </ZVText>
      ) : (
        <JourneyButton label={LABELS[state] ?? ''} link={lead.complete_status} />
      )}
    </DropOffCard>
  );
});
