/*
 * Serves the renewal lists for motor, commercial and health policies, along with a summary and its
 * counts. `renewalsOf` is the common source, also for the older lists, so one renewal looks the
 * same wherever it is shown. The due and missed lists pass through `waiting`, then the search
 * fields, and are cut into pages last. The summary skips `waiting` and covers the products
 * together, whatever their status.
 */
import { type Call, fail, type Handlers } from '../call';
import { daysAgo } from '../data/dates';
import { has, isBetween, isOneOf } from '../data/filters';
import { INSURERS } from '../data/random';
import * as data from '../data/renewals';

/**
 * Two-wheelers and cars share a list name and are told apart by the `part` given to `rows`. The
 * type demands an entry for each product, and the order here is the order of `PRODUCTS`.
 */
const LISTS: Record<data.Product, string> = {
  '2W': 'getMotorRenewal',
  '4W': 'getMotorRenewal',
  CV: 'getCVRenewal',
  HEALTH: 'getHealthRenewal',
  ZV_HEALTH: 'getZVHealthRenewal',
};
const PRODUCTS = Object.keys(LISTS) as data.Product[];

/** The partner's renewals of one product, soonest first: all lists and counts show the same ones. */
export const renewalsOf = ({ rows }: Call, product: data.Product) =>
  rows(data.makeRenewal(product), { list: LISTS[product], part: product, count: 60 }).toSorted((a, b) =>
    a.due_date.localeCompare(b.due_date),
  );

/** What every list of renewals can be asked by. */
const isFound = (renewal: data.Renewal, params: Record<string, string>) =>
  has(renewal.policy_no, params.policy_no) &&
  has(renewal.full_name, params.customer_name) &&
  has(renewal.registrationno, params.registration_no) &&
  isBetween(renewal.due_date, params.start_date, params.end_date);

/** Those that still wait: from today on, or the ones behind, the latest first. */
function waiting(call: Call, product: data.Product, isDue: boolean) {
  const found = renewalsOf(call, product).filter(
    ({ status, due_date }) => status === 'pending' && due_date >= daysAgo(0) === isDue,
  );
  // Reversing in place is fine, as `filter` has just made this array.
  return isDue ? found : found.reverse();
}

function dueOrMissed<Row>(
  call: Call,
  product: data.Product,
  types: string,
  write: (renewal: data.Renewal) => Row,
) {
  const { params, partner } = call;
  // The list is given only to the partner whose code is asked for, and this is settled before any
  // rows are read.
  if (params.executives !== partner.user.executive_code) return fail(403, { detail: ['Not your renewals.'] });
  const found = waiting(call, product, params.is_due === 'true').filter(
    (renewal) => isFound(renewal, params) && isOneOf(renewal.type, types),
  );
  // The page is cut after all filters, so `count` tells how many renewals were found and not how
  // many exist.
  const { results, count, current, next } = call.page(found.map(write));
  return { data: results, count, page_number: String(current), next };
}

const counts = (all: data.Renewal[], name: string) => {
  const count = (wanted: string) => all.filter(({ status }) => status === wanted).length;
  // The star marks where the status goes: "all_renewal_*_count" gives "all_renewal_pending_count"
  // and "all_renewal_done_count". What is stored as "success" is reported as done.
  return { [name.replace('*', 'pending')]: count('pending'), [name.replace('*', 'done')]: count('success') };
};

const insurers = () => INSURERS;

export const renewalHandlers: Handlers = {
  zovimo: {
    getMotorRenewal(call) {
      // The first entry is the vehicle and the rest are renewal types: "4W,a,b" gives cars of type
      // a or b. Any first entry other than "4W" means two-wheelers.
      const [vehicle, ...types] = call.params.filter.split(',');
      return dueOrMissed(call, vehicle === '4W' ? '4W' : '2W', types.join(','), data.toMotorRow);
    },
    // The first entry can be the word "null" in place of a vehicle. It is cut off with its comma,
    // so "null,a" leaves "a" and "null" alone leaves nothing.
    getCVRenewal: (call) =>
      dueOrMissed(call, 'CV', call.params.filter.replace(/^null,?/, ''), data.toMotorRow),
    getHealthRenewal: (call) => dueOrMissed(call, 'HEALTH', call.params.filter, data.toHealthRow),
    getMotorRenewalInsurers: insurers,
    getCVRenewalInsurers: insurers,
    getHealthRenewalInsurers: insurers,
    renewalEmail({ body }) {
      const missing = ['emailID', 'id', 'link', 'product'].filter((field) => !body[field]);
      return missing.length ? fail(400, { detail: [`Missing: ${missing.join(', ')}`] }) : {};
    },
    renewalHealthEmail: ({ body }) => (body.policy_no ? {} : fail(400, { detail: ['Missing: the policy'] })),
  },
  trivona: {
    getZVHealthRenewal(call) {
      // In this call `created_at` and `due_date` are the two ends of the window, so they are
      // renamed to what `isFound` reads. Anything but "missed" in `isDue` asks for the coming
      // ones.
      const { created_at, due_date, insurer_Name, isDue, ...params } = call.params;
      const asked = { ...params, start_date: created_at, end_date: due_date };
      const { results, count, total_pages } = call.page(
        waiting(call, 'ZV_HEALTH', isDue !== 'missed').filter(
          (renewal) => isFound(renewal, asked) && isOneOf(renewal.insurer, insurer_Name),
        ),
      );
      return { results: results.map(data.toZVHealthRow), count, total_pages };
    },
    getZVHealthRenewalInsurer: insurers,
    trivonaEmailLinks: () => ({}),
  },
  zovimoV1: {
    get_renewals(call) {
      const { status, count_only } = call.params;
      // One list for each product, in the order of `PRODUCTS`, which lets the counts below find
      // their product by position.
      const found = PRODUCTS.map((product) =>
        renewalsOf(call, product).filter(
          (renewal) => isFound(renewal, call.params) && isOneOf(renewal.status, status),
        ),
      );
      if (count_only !== 'true') return { renewal_data: found.flat().map(data.toSummary) };
      // The counts are taken after the filters, so asking for pending ones alone makes the done
      // counts 0. For two-wheelers the name becomes "2w_pending_renewal_count".
      return Object.assign(
        counts(found.flat(), 'all_renewal_*_count'),
        ...found.map((all, i) => counts(all, `${PRODUCTS[i].toLowerCase()}_*_renewal_count`)),
      );
    },
  },
};
