import type { ReactNode } from 'react';

import { colors } from '../../config/colors';
import { dateformat, writeMoment } from '../../utils/dates';
import { ZVText } from '../kit/ZVText';
import { RowGuard } from '../list/RowGuard';
import { FollowupStep, type Step } from './FollowupStep';
import { FormCard, FormPage } from './FormPage';
import { Cells, Rule } from './ListCard';

type Ticket = {
  id?: number | string;
  title?: string;
  branch?: string;
  assigned_to?: string;
  transaction_date?: string;
  created?: string;
};
type Props<Followup> = {
  heading?: string;
  ticket: Ticket;
  followups: Followup[];
  toStep: (followup: Followup) => Step;
  /** Stands before the title of each step. */
  stepLabel: string;
  isResolved: boolean;
  /** The partner's answer, below the steps. */
  children?: ReactNode;
};

/** What became of a ticket so far. */
export function TicketDetails<Followup>(props: Props<Followup>) {
  const { heading, ticket, followups, toStep, stepLabel, isResolved, children } = props;
  const { id, title, branch, assigned_to, transaction_date, created } = ticket;
  const renderStep = (followup: Followup) => (
    <FollowupStep {...toStep(followup)} label={stepLabel} isResolved={isResolved} />
  );
  return (
    <FormPage>
      <FormCard>
        <ZVText size="large" fontType="bold">
          {heading}
        </ZVText>
        <ZVText>{`Quotation request for vehicle no : ${title ?? ''}`}</ZVText>
        <ZVText size="small" color={colors.hintColor}>
          {dateformat(new Date(transaction_date ?? NaN), 'dd-MMM-yyyy')}
        </ZVText>
        <Rule />
        <Cells
          values={{
            'Service Request ID': id,
            'Assigned To Branch': branch,
            'Assigned To': assigned_to,
            'Request Received On': writeMoment(created),
          }}
        />
        <Rule />
        {followups.map((followup, i) => (
          <RowGuard key={i} row={followup} render={renderStep} />
        ))}
        {children}
      </FormCard>
    </FormPage>
  );
}
