/*
 * Reshapes renewals into the rows of older lists, for motor and for health, and makes life
 * renewals from scratch. Both reshaping functions get their notice from noticeOf, so a policy
 * lacks it by the same rule in either list.
 */
import { daysAgo } from './dates';
import type { Pick } from './random';
import { type Renewal, toMotorRow } from './renewals';

/**
 * Any product but "4W" gets class 1. The two fields come after the spread, so they win over fields
 * of the same name from toMotorRow.
 */
export const toOlderMotorRow = (renewal: Renewal) => ({
  ...toMotorRow(renewal),
  vehicle_class: renewal.product === '4W' ? 0 : 1,
  renewal_notice: noticeOf(renewal),
});

/**
 * The notice depends on the id: 9 and 17 leave 1 when divided by 8, so they have null.
 */
export const toOlderHealthRow = (renewal: Renewal) => ({
  pyp: renewal.policy_no,
  plan_name: `${renewal.insurer} ${renewal.plan}`,
  due_date: renewal.due_date,
  proposer_name: renewal.full_name,
  proposer_mobileno: renewal.customer.mobile,
  insurer_name: renewal.insurer,
  renewal_link: renewal.links.renewal_link,
  bitly_link: renewal.links.bitly_link,
  renewal_notice: noticeOf(renewal),
});

/** Some policies never get a notice; for others it hasn't come yet. */
const noticeOf = ({ id, links }: Renewal) => (id % 8 === 1 ? null : links.renewal_notice);

/** Due dates from almost six years back to 90 days ahead; one row lacks whatever a policy can lack. */
export const makeLifeRenewal = (plans: { id: number; name: string }[]) => (pick: Pick, index: number) => {
  // The plans are bound first, and an empty list leaves nothing to pick from.
  const plan = pick.one(plans);
  // The fourth row has no due date, mobile or mode, and 0 instalments due.
  const isBare = index === 3;
  return {
    id: 70_000 + index,
    plan_id: plan.id,
    plan_name: plan.name,
    policy_number: `LF${pick.digits(9)}`,
    renewal_due_date: isBare ? null : daysAgo(index < 15 ? index * 7 - 90 : index * 80),
    gross_premium: pick.int(5, 90) * 1_000,
    installment_due: isBare ? 0 : pick.int(1, 4),
    total_benefit: pick.int(3, 90) * 1_00_000,
    policy_status: pick.one(['Active', 'Grace period', 'Lapsed']),
    customer_name: pick.name(),
    mobile_no: isBare ? null : pick.mobile(),
    renewal_mode: isBare ? '' : pick.one(['Manual', 'auto debit']),
  };
};
