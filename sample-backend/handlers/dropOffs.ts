/*
 * Serves made-up proposals that wait for the customer or have failed, and lets the app search,
 * delete and share them. Row makers build each product's proposals from a random picker and a row
 * index, and small functions such as motorOf fetch them through call.rows. The searches filter
 * those rows by the request's parameters and return one page. The deletions ignore what remove
 * returns, so they need call.rows to hand out the kept list itself, not a copy.
 */
import settings from 'app-settings';

import { fail, type Call, type Handlers } from '../call';
import { daysAgo } from '../data/dates';
import { has, isBetween, isInWindow, isOneOf } from '../data/filters';
import type { Pick } from '../data/random';
import { remove } from '../data/remove';

/**
 * Rows lie five days apart, newest first: index 0 falls on today and index 3 on 15 days ago, so a
 * date filter has something to leave out.
 */
const dayOf = (index: number) => `${daysAgo(index * 5)}T11:20:00`;

/** Every fifth journey has expired. */
const journeyOf = (product: string, index: number) =>
  index % 5 === 4 ? null : `${settings.sites.quotePlatform}/${product}/proposal-${index + 1}/`;

/** One customer's name shows whether a search is written well. */
const customerOf = (pick: Pick, index: number) => (index === 2 ? 'A&B Traders' : pick.name());

/** A proposal's id tells its product, for deletions. */
const FIRST_ID = { 'two-wheeler': 510_000, car: 520_000, 'commercial-vehicle': 530_000, health: 540_000 };

/**
 * Takes the product first and returns the row maker that call.rows wants. The id repeats across
 * the three products, as each starts at 51_000; only proposal_id tells them apart, such as 519_998
 * for the car at index 2.
 */
const makeMotor = (product: Exclude<keyof typeof FIRST_ID, 'health'>) => (pick: Pick, index: number) => ({
  id: 51_000 - index,
  proposal_id: FIRST_ID[product] - index,
  customer_name: customerOf(pick, index),
  contact_no: pick.mobile(),
  registrationno: pick.vehicleNumber(),
  total_premium: pick.int(900, 45_000),
  last_updated: dayOf(index),
  status: pick.one(
    product === 'commercial-vehicle'
      ? ['pending', 'paynow', 'failure']
      : ['pending', 'proposal_pending', 'paynow', 'failure'],
  ),
  action: journeyOf(product, index),
  coverage_type: pick.one(['comprehensive', 'own_damage', 'third_party']),
});

const makeHealth = (pick: Pick, index: number) => {
  // An expired journey has no link, so action becomes null together with complete_status. The row
  // at index 4 is the first of these.
  const link = journeyOf('health', index);
  return {
    id: 52_000 - index,
    proposal_id: FIRST_ID.health - index,
    customer_name: customerOf(pick, index),
    phone_number: pick.mobile(),
    amount: pick.int(4_000, 60_000),
    last_updated: dayOf(index),
    action: link && 'paynow',
    status: 'pending',
    complete_status: link,
    members: pick.one(['individual', 'family']),
  };
};

/**
 * Rows carry both id and Id: the first counts up from 1, the second down from 53_000, and deletion
 * goes by Id. Proposer and customer are drawn separately, so a search by one name need not find
 * the other.
 */
const makeZVHealth = (pick: Pick, index: number) => ({
  id: index + 1,
  Id: 53_000 - index,
  proposer_name: pick.name(),
  proposer_mobile: pick.mobile(),
  customer_name: customerOf(pick, index),
  Amount: pick.int(2_999, 24_999),
  last_updated: dayOf(index),
  action: pick.one([2, 3, 6]),
  complete_status: journeyOf('zv-health', index),
  category: `Zovimo Health ${pick.one(['Gold', 'Silver', 'Wellness'])}`,
  plan_type: pick.int(1, 2),
});

/**
 * Three rows have a gap on purpose: index 5 has no customer, 6 no lead and 7 no plan. Code that
 * reads these fields has to allow for that, as the ?. in the search and in shareLink does.
 */
const makeZVLife = (pick: Pick, index: number) => {
  const customer = { name: customerOf(pick, index), mobile_no: pick.mobile() };
  const plan = { name: pick.one(['ZV Velmora Gold', 'ZV Velmora Platinum', 'ZV Insta Tele']) };
  return {
    id: 54_000 - index,
    customer: index === 5 ? null : customer,
    lead: index === 6 ? undefined : { status: pick.one(['Quote', 'Proposal', 'Payment']) },
    plan: index === 7 ? null : plan,
    amount: pick.int(6_000, 40_000),
    created_at: dayOf(index),
    status: pick.one(['PENDING', 'FAILURE']),
    policy_no: `ZVL${pick.digits(8)}`,
  };
};

/**
 * Two-wheelers and cars share a list name, so part has to keep their rows apart.
 */
const motorOf = (call: Call, product: 'two-wheeler' | 'car') =>
  call.rows(makeMotor(product), { list: 'getMotorProposals', part: product });
const commercialOf = (call: Call) => call.rows(makeMotor('commercial-vehicle'), { list: 'getCVProposals' });
const healthOf = (call: Call) => call.rows(makeHealth, { list: 'getHealthProposals' });
const zvHealthOf = (call: Call) => call.rows(makeZVHealth, { list: 'getZVHealthProposals' });
const zvLifeOf = (call: Call) => call.rows(makeZVLife, { list: 'getZVLifeProposals' });

/**
 * Throws on a mismatch, so callers can ignore the result and simply go on to the next line.
 */
const checkPartner = ({ params, partner }: Call) => {
  if (params.lead_executive !== partner.user.executive_code)
    throw fail(403, { detail: ['Not your proposals.'] });
};

/**
 * Serves commercial vehicles too, since their rows have the same shape. The request must carry
 * actions, because replace is called on it directly; 'failed' turns into 'failure', the status
 * that makeMotor gives.
 */
function findMotor(call: Call, proposals: ReturnType<typeof motorOf>) {
  checkPartner(call);
  const { params } = call;
  // The filter knows a failed case by another word than the case itself.
  const actions = params.actions.replace('failed', 'failure');
  return call.page(
    proposals.filter(
      (proposal) =>
        isInWindow(proposal.last_updated, params) &&
        isOneOf(proposal.coverage_type, params.coverage_type) &&
        isOneOf(proposal.status, actions) &&
        has(proposal.customer_name, params.customer_name) &&
        has(proposal.contact_no, params.contact_no),
    ),
  );
}

export const dropOffHandlers: Handlers = {
  orvel: {
    // Here '0' means two-wheeler, while the handler under proposal takes '1' for it. In both, any
    // other value, or none, gives cars.
    getMotorProposals: (call) =>
      findMotor(call, motorOf(call, call.params.vehicle_class === '0' ? 'two-wheeler' : 'car')),
  },
  proposal: {
    // The same cases under the other numbers for their class.
    getMotorProposals: (call) =>
      findMotor(call, motorOf(call, call.params.vehicle_class === '1' ? 'two-wheeler' : 'car')),
    getCVProposals: (call) => findMotor(call, commercialOf(call)),
    // Takes no actions filter, as each health row has the status 'pending'. The parameter
    // contact_no is compared with phone_number, the name this product uses.
    getHealthProposals(call) {
      checkPartner(call);
      const { params } = call;
      return call.page(
        healthOf(call).filter(
          (proposal) =>
            isInWindow(proposal.last_updated, params) &&
            isOneOf(proposal.members, params.members) &&
            has(proposal.customer_name, params.customer_name) &&
            has(proposal.phone_number, params.contact_no),
        ),
      );
    },
    // The request names ids but no product, so all four lists are searched. The ranges in FIRST_ID
    // start 10,000 apart, which keeps an id from matching in two lists: 519_999 can only be the
    // car at index 1. Ids must come as numbers, because includes does not match '519999' with
    // 519999.
    deleteMotorLeads(call) {
      checkPartner(call);
      const isGone = ({ proposal_id }: { proposal_id: number }) =>
        call.body.proposal_ids.includes(proposal_id);
      for (const rows of [motorOf(call, 'two-wheeler'), motorOf(call, 'car'), commercialOf(call)])
        remove(rows, isGone);
      remove(healthOf(call), isGone);
      return null;
    },
    // Status 204 means success without content, so fail serves here to set a status and not to
    // report an error.
    deleteZVHealthLeads(call) {
      remove(zvHealthOf(call), ({ Id }) => call.body.ids.includes(Id));
      return fail(204);
    },
    deleteZVLifeLeads(call) {
      remove(zvLifeOf(call), ({ id }) => call.body.ids.includes(id));
      return fail(204);
    },
  },
  zvsales: {
    // The status parameter filters action, which holds a number in these rows. With name_cat 'p'
    // the name is looked up among proposers, otherwise among customers.
    getZVHealthProposals(call) {
      const { params } = call;
      return call.page(
        zvHealthOf(call).filter(
          (order) =>
            isBetween(order.last_updated, params.start_date, params.end_date) &&
            isOneOf(order.action, params.status) &&
            isOneOf(order.category, params.category) &&
            isOneOf(order.plan_type, params.plan_type) &&
            has(params.name_cat === 'p' ? order.proposer_name : order.customer_name, params.name) &&
            has(order.proposer_mobile, params.mobile),
        ),
      );
    },
  },
  trivonaUat: {
    getZVLifeProposals(call) {
      const { params } = call;
      // The range arrives as one text, with the first and last day on either side of a comma.
      // Without a comma, to is undefined.
      const [from, to] = (params.date_range ?? '').split(',');
      return call.page(
        zvLifeOf(call).filter(
          (order) =>
            isBetween(order.created_at, from, to) &&
            isOneOf(order.plan?.name, params.plan_name) &&
            isOneOf(order.status, params.status) &&
            has(order.customer?.name, params.customer_name) &&
            has(order.customer?.mobile_no, params.customer_mobile_no) &&
            has(order.policy_no, params.policy_no),
        ),
      );
    },
    // The order must be sent as a number to match. For the row at index 5, order 53_995, there is
    // no customer, so the message says 'the customer' instead of a name.
    shareLink(call) {
      const order = zvLifeOf(call).find(({ id }) => id === call.body.order);
      if (!order) return fail(404, { detail: ['Not found.'] });
      return { message: `The link has been sent to ${order.customer?.name ?? 'the customer'}.` };
    },
  },
};
