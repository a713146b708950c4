/*
 * Serves the lists of sold policies, orders, cards and loans, with the filters that their screens
 * offer. Handlers mostly follow one path: take made-up rows from call.rows, keep those that match
 * the parameters, cut out a page and rename its fields to what the endpoint returns. Filtering
 * comes before paging, so counts and page totals are those of the matches. Where several endpoints
 * must agree on the same rows, they name a common list.
 */
import { fail, type Call, type Handlers } from '../call';
import { has, isBetween, isInWindow, isOneOf } from '../data/filters';
import * as make from '../data/policies';
import { INSURERS, LIFE_INSURERS } from '../data/random';

/**
 * makeMotorPolicy takes the coverage type and returns the function that makes a row, hence the
 * doubled ReturnType.
 */
type Policy =
  | ReturnType<typeof make.makeHealthPolicy>
  | ReturnType<typeof make.makeLifePolicy>
  | ReturnType<ReturnType<typeof make.makeMotorPolicy>>;

/**
 * Shared by the motor, health and life lists, whose rows differ in a few fields. The executive
 * code in the parameters has to be the partner's own, otherwise the answer is 403.
 */
function findPolicies<Row extends Policy>({ params, page, partner }: Call, policies: Row[]) {
  if (params.executive_code !== partner.user.executive_code)
    return fail(403, { detail: ['Not your policies.'] });
  // A row must pass all the filters. The payment status is read from status_id where the row has
  // that field and from payment_status where it has not. A row without a vehicle number passes
  // whatever registration number was asked for.
  return page(
    policies.filter(
      (policy) =>
        isInWindow(policy.transaction_date, params) &&
        isOneOf(policy.insurer_id, params.insurer_name) &&
        isOneOf(policy.business_type, params.business_type) &&
        isOneOf('status_id' in policy ? policy.status_id : policy.payment_status, params.payment_status) &&
        has(policy.customer_name, params.customer_name) &&
        has(policy.policy_number, params.policy_number) &&
        (!('vehicle_number' in policy) || has(policy.vehicle_number, params.registration_number)),
    ),
  );
}
/**
 * One handler serves the three vehicle lists. The coverage type goes both to the row maker and to
 * rows, as the part of the list that is wanted.
 */
const motorPolicies = (call: Call) => {
  const { coverage_type } = call.params;
  return findPolicies(call, call.rows(make.makeMotorPolicy(coverage_type), { part: coverage_type }));
};

/** The older lists: a search text and two dates. */
const oldPolicies = ({ api, rows, page, params }: Call) =>
  page(
    rows(make.makeOldPolicy(api)).filter(
      ({ policy_number, insurer, premium: { customer }, payment_date }) =>
        has([policy_number, ...Object.values(customer), insurer].join(' '), params.query) &&
        isBetween(payment_date, params.startDate, params.endDate),
    ),
  );
/**
 * A search runs under another endpoint name than the list it looks through, so the list is given
 * by name. Only the policy number is compared here, while oldPolicies also looks at the customer
 * and the insurer.
 */
const searchOldPolicies = (list: string) => (call: Call) =>
  call.page(
    call
      .rows(make.makeOldPolicy(list), { list })
      .filter((policy) => has(policy.policy_number, call.params.query)),
  );

function autoLoans(call: Call) {
  const { partner_id, lead_id, page_size } = call.params;
  // Here the executive code arrives as partner_id, and a foreign one is refused before any rows
  // are made.
  if (partner_id !== call.partner.user.executive_code) return fail(403, { detail: ['Not your leads.'] });
  const loans = call.rows(make.makeAutoLoan).filter((loan) => has(loan._id, lead_id));
  // A missing, zero or unreadable page_size becomes 10, and the control's page size is the upper
  // limit: with a limit of 20, a request for 50 gets 20; with a limit of 5, a request without a
  // size gets 5.
  const size = Math.min(Number(page_size) || 10, call.control.pageSize);
  const { results, count, total_pages } = call.page(loans, size);
  return { data: results, total_count: count, total_pages };
}

/**
 * The list name is fixed so that the transaction list, the totals on the cards and orderDetails
 * all ask for the same orders, whichever endpoint was called.
 */
const healthOrders = ({ rows }: Call) => rows(make.makeHealthOrder, { list: 'getZVHealthTransaction' });
const lifeOrders = ({ rows }: Call) => rows(make.makeLifeOrder, { list: 'getZVLifeTransaction' });

export const transactionHandlers: Handlers = {
  transactions: {
    getTwoWheelerTransaction: motorPolicies,
    getPrivateCarTransaction: motorPolicies,
    getCVTransaction: motorPolicies,
    getHealthTransaction: (call) => findPolicies(call, call.rows(make.makeHealthPolicy)),
    getLifeTransactionList: (call) => findPolicies(call, call.rows(make.makeLifePolicy)),
    // The ids are positions in the array plus one, so reordering the insurers changes their ids.
    // The field names of the reply also depend on the product.
    getInsurerList: ({ params }) =>
      params.product === 'Life'
        ? LIFE_INSURERS.map((name, i) => ({
            policy__proposal__product__insurer__id: i + 1,
            policy__proposal__product__insurer__name: name,
          }))
        : INSURERS.map((name, i) => ({
            premium__insurer__id: i + 1,
            premium__insurer__insurer_name: name,
          })),
  },
  trivonatransactions: {
    getZVHealthTransaction(call) {
      const { params } = call;
      // For 'all_time' both ends stay undefined. Any other value is split at the comma into start
      // and end, so the parameter has to be present.
      const [from, to] = params.date === 'all_time' ? [] : params.date.split(',');
      // The ages come as one flat list of pairs. With '18,25,40,60' an order of age 45 fails the
      // pair at index 0, index 1 is skipped as an upper end, and the pair at index 2 matches. Both
      // ends are included. The filter tests params.age itself first, because splitting an empty
      // text still yields one element.
      const ages = params.age.split(',').map(Number);
      const { results, count, total_pages } = call.page(
        healthOrders(call).filter(
          (order) =>
            isBetween(order.valid_from, from, to) &&
            isOneOf(order.plan, params.plan_name) &&
            isOneOf(order.members, params.members) &&
            isOneOf(order.coverage, params.coverage) &&
            // Each range that was ticked adds its two ends.
            (!params.age ||
              ages.some((age, i) => i % 2 === 0 && order.age >= age && order.age <= ages[i + 1])) &&
            has(order.customer_name, params.customer_name),
        ),
      );
      return { transaction_details: results, total_records: count, total_pages };
    },
    getCardsDetails: (call) =>
      ['Gold', 'Silver', 'Wellness'].map((plan) => {
        // The totals cover all orders of the plan and not one page. The plan is lowercased because
        // the orders carry it that way; a plan with no orders gets a count and an amount of 0.
        const sold = healthOrders(call).filter((order) => order.plan === plan.toLowerCase());
        return {
          'Plan Name': `ZV Health ${plan}`,
          'Total Policy': sold.length,
          'Total Amount': sold.reduce((sum, { amount }) => sum + amount, 0),
        };
      }),
  },
  trivonaUat: {
    getZVLifeTransaction(call) {
      const { params } = call;
      // The fallback keeps split from failing when no range is sent; the end is then undefined.
      const [from, to] = (params.date_range ?? '').split(',');
      return call.page(
        lifeOrders(call).filter(
          (order) =>
            isBetween(order.transaction_date, from, to) &&
            isOneOf(order.plan.name, params.plan_name) &&
            isOneOf(order.status, params.status) &&
            has(order.customer.name, params.customer_name) &&
            has(order.customer.mobile_no, params.customer_mobile_no) &&
            has(order.policy_no, params.policy_no),
        ),
      );
    },
  },
  trivona: {
    getCardTransaction({ params, rows, page }) {
      const { results, count, total_pages } = page(
        rows(make.makeCard).filter(
          (card) =>
            isBetween(card.issued_date, params.start_date, params.end_date) &&
            isOneOf(card.bank_name, params.lender_name) &&
            has(card.customer_name, params.customer_name) &&
            has(card.lead_id, params.lead_id),
        ),
      );
      return { Credit_Card: results, total: count, total_pages };
    },
    getLenderList: () => make.LENDERS,
    orderDetails(call) {
      const { results, total_pages } = call.page(healthOrders(call));
      return { transaction_details: results, total_pages };
    },
    // Health order rows stand in for life ones. The plan name is spread in last, so it wins over
    // one already on the row, and the rows themselves stay unchanged.
    getLifeTransaction(call) {
      const { results, total_pages } = call.page(call.rows(make.makeHealthOrder));
      const plan_name = 'ZV Velmora Gold';
      return { transaction_details: results.map((order) => ({ ...order, plan_name })), total_pages };
    },
  },
  zvloan: {
    getZVLoan: ({ params, rows, page }) =>
      page(
        rows(make.makeLoan).filter(
          (loan) =>
            isBetween(loan.loan_disbursed_date, params.start_date, params.end_date, true) &&
            isOneOf(loan.selected_lender, params.selected_lender_transaction) &&
            has(loan.name, params.customer_name) &&
            has(loan.lead_id, params.lead_id),
        ),
      ),
    getLoanLenderList: () => ({ selected_lender: make.LENDERS }),
  },
  autoLoantransactions: {
    getAutoLoanLead: autoLoans,
    getAutoLoanDisbursal: autoLoans,
  },
  life: {
    ckycMotor: ({ rows, page }) => page(rows(make.makeCkyc)),
    lifeTransaction: ({ rows, page, params }) =>
      page(
        rows(make.makeOldLifePolicy).filter(({ payment_date }) =>
          isBetween(payment_date, params.startDate, params.endDate),
        ),
      ),
  },
  zovimoV1: {
    pypList({ partner, params, rows }) {
      // The parameter is text, so the partner's executive id is turned into text before the strict
      // comparison. The matches are returned as a plain array without paging.
      if (params.executive_id !== String(partner.user.executive))
        return fail(404, { detail: ['Not found.'] });
      return rows(make.makeRecovery).filter(({ date }) =>
        isBetween(date, params.start_Date, params.end_Date),
      );
    },
  },
  zovimo: {
    motortransaction: oldPolicies,
    cvtransaction: oldPolicies,
    odtransaction: oldPolicies,
    tpTransaction: oldPolicies,
    healthtransaction: oldPolicies,
    rpatransaction: oldPolicies,
    getRecentProposal: ({ rows, page }) => page(rows(make.makeProposal)),
    searchTransaction: searchOldPolicies('motortransaction'),
    searchCvTransaction: searchOldPolicies('cvtransaction'),
    searchTpTransaction: searchOldPolicies('tpTransaction'),
    searchOdTransaction: searchOldPolicies('odtransaction'),
  },
};
