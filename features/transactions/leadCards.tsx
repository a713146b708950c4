/*
 * Draws the cards for credit cards, loans and auto loans. The lead's fields arrive as separate
 * props, so memo compares them one by one and skips the redraw while none has changed. Each card
 * hands its labels and values to Cells inside a ListCard, and the two auto loan cards share the
 * heading made by Customer.
 */
import { memo } from 'react';

import { Cells, ListCard, Rule } from '../../components/cards/ListCard';
import { ZVText } from '../../components/kit/ZVText';
import { writeDay } from '../../utils/dates';
import { getStatusData, getSubStatusData } from '../../utils/labels';
import type { AutoLoan, CardLead, LoanLead } from './slices/rows';

/**
 * Used for the card and loan leads, where 7 March 2021 reads 07-Mar-2021. The auto loan cards show
 * their days as they come.
 */
const DAY = 'DD-MMM-YYYY';

export const CreditCard = memo(function CreditCard(lead: CardLead) {
  return (
    <ListCard>
      <ZVText fontType="bold">{lead.card_name}</ZVText>
      <Rule />
      <Cells
        values={{
          'Customer Name': lead.customer_name,
          'Issue Date': writeDay(lead.issued_date, DAY),
          'Lender Name': lead.bank_name,
          'Lead ID': lead.lead_id,
        }}
      />
    </ListCard>
  );
});

/**
 * Only a null or missing amount is replaced, so 0 reads ₹ 0 while no amount leaves the sign alone.
 */
export const LoanCard = memo(function LoanCard(lead: LoanLead) {
  return (
    <ListCard>
      <ZVText fontType="bold">{lead.selected_lender}</ZVText>
      <Rule />
      <Cells
        values={{
          'Customer Name': lead.name,
          'Issue Date': writeDay(lead.loan_disbursed_date, DAY),
          'Total Amount': `₹ ${lead.loan_amount_disbursed ?? ''}`,
          'Lead ID': lead.lead_id,
        }}
      />
    </ListCard>
  );
});

/**
 * A missing id or name part becomes an empty string, so the word undefined is not printed.
 */
const Customer = ({ _id, customer }: AutoLoan) => (
  <>
    <ZVText fontType="bold">{`Lead ID : ${_id ?? ''}`}</ZVText>
    <ZVText fontType="medium">
      {`Customer Name : ${customer?.first_name ?? ''} ${customer?.last_name ?? ''}`}
    </ZVText>
    <Rule />
  </>
);

/** An auto loan on its way. */
export const LoanAuto = memo(function LoanAuto(lead: AutoLoan) {
  // The statuses are turned into numbers before their labels are looked up: the string '3' gives
  // 3, a missing status gives NaN, and null gives 0.
  return (
    <ListCard>
      <Customer {...lead} />
      <Cells
        values={{
          'Mobile Number': lead.customer?.mobile_no,
          'Date Of Lead Generation': lead.created_at,
          Bank: lead.bank_name,
          'Vehicle MMV': lead.vehicle_mmv,
          Status: getStatusData(Number(lead.lead_status)),
          'Sub Status': getSubStatusData(Number(lead.lead_sub_status)),
          'Next Status': getStatusData(Number(lead.next_lead_status)),
        }}
      />
    </ListCard>
  );
});

/** An auto loan that has been paid out. */
export const LoanAutoCard = memo(function LoanAutoCard(loan: AutoLoan) {
  return (
    <ListCard>
      <Customer {...loan} />
      <Cells
        values={{
          'Mobile Number': loan.customer?.mobile_no,
          'Date Of Lead Generation': loan.created_at,
          'Date Of Loan Disbursed': loan.loan_disbursed_at,
          'Vehicle MMV': loan.vehicle_mmv,
          Bank: loan.bank_name,
          'Loan Amount': loan.loan_amount,
        }}
      />
    </ListCard>
  );
});
