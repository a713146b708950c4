import settings from 'app-settings';

import { daysAgo } from './dates';
import { FILES } from './files';
import { INSURERS, type Pick } from './random';

const { publicSite } = settings.sites;

export type Product = '2W' | '4W' | 'CV' | 'HEALTH' | 'ZV_HEALTH';

const TYPES: Record<Product, string[]> = {
  '2W': ['CO', 'OD', 'TP'],
  '4W': ['CO', 'OD', 'TP'],
  CV: ['CO', 'TP'],
  HEALTH: ['topup', 'base'],
  ZV_HEALTH: [''],
};

/** The due dates lie from 95 days back to 95 days ahead, spread evenly however long the list is. */
const dueDay = (index: number) => daysAgo(((index * 37) % 191) - 95);

/** Most renewals can be bought, mailed and downloaded; of each eight, four lack something. */
function linksOf(id: number, index: number) {
  const renewal_link = `${publicSite}/renewal/${id}/`;
  const rollover_link = `${publicSite}/rollover/${id}/`;
  const bitly_link = `${publicSite}/short/${id}/`;
  const none = { renewal_link: '', rollover_link: '', bitly_link: '', renewal_notice: [] as string[] };
  const renewal_notice = [FILES.policy];
  const some = [{ rollover_link }, { bitly_link }, { renewal_notice }];
  return { ...none, ...(some[index % 8] ?? { renewal_link, rollover_link, bitly_link, renewal_notice }) };
}

/** A policy that runs out, whatever it covers. Each list of renewals writes it in its own way. */
export const makeRenewal = (product: Product) => (pick: Pick, index: number) => {
  const id = 90_000 + index;
  const [first_name, last_name] = index % 6 === 5 ? ['Gupta', '& Sons'] : pick.name().split(/ (?=\S+$)/);
  return {
    id,
    product,
    type: pick.one(TYPES[product]),
    /** Renewed already, or still to be. */
    status: pick.chance(0.25) ? 'success' : 'pending',
    insurer: pick.one(INSURERS),
    policy_no:
      index % 8 === 4 ? `ZV/${pick.digits(5)}&${pick.digits(2)}` : `${pick.digits(4)}/${pick.digits(8)}`,
    due_date: dueDay(index),
    premium: pick.int(900, 90_000),
    full_name: `${first_name} ${last_name}`,
    customer: {
      first_name,
      last_name,
      email: index % 8 === 3 ? null : `customer${index}@example.in`,
      mobile: pick.mobile(),
    },
    registrationno: pick.vehicleNumber(),
    vehicle_class: pick.int(0, product === 'CV' ? 2 : 1),
    plan: pick.one(['Gold', 'Silver', 'Wellness']),
    sum_insured: pick.one([3, 5, 10, 50]) * 1_00_000,
    links: linksOf(id, index),
  };
};
export type Renewal = ReturnType<ReturnType<typeof makeRenewal>>;

export const toMotorRow = (renewal: Renewal) => ({
  id: renewal.id,
  customer: renewal.customer,
  previous_insurer: renewal.insurer,
  previous_policy_number: renewal.policy_no,
  previous_policy_enddate: renewal.due_date,
  registrationno: renewal.registrationno,
  last_transaction: daysAgo(300),
  vehicle_class: renewal.vehicle_class,
  last_year_premium: renewal.premium,
  ...renewal.links,
});

export const toHealthRow = (renewal: Renewal) => ({
  id: renewal.id,
  insurer_name: renewal.insurer,
  policy_no: renewal.policy_no,
  proposer_name: renewal.full_name,
  plan_name: `${renewal.insurer} ${renewal.plan}`,
  sum_insured: renewal.sum_insured,
  due_date: renewal.due_date,
  ...renewal.links,
});

export const toZVHealthRow = (renewal: Renewal) => ({
  id: renewal.id,
  insurer: renewal.insurer,
  policy_no: renewal.policy_no,
  customer_name: renewal.full_name,
  plan_variant: renewal.plan,
  sum_insured: renewal.sum_insured,
  expiry_date: renewal.due_date,
  remark: renewal.id % 2 ? 'Buy_Now' : null,
});

export const toSummary = (renewal: Renewal) => ({
  id: renewal.id,
  full_name: renewal.full_name,
  policy_number: renewal.policy_no,
  product: renewal.product,
  premium_amount: renewal.premium,
  due_date: renewal.due_date,
  status: renewal.status,
});
