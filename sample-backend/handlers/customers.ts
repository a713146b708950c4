import { fail, type Call, type Handlers } from '../call';
import { daysAgo } from '../data/dates';
import { has, isBetween } from '../data/filters';
import type { Pick } from '../data/random';

/** By the numbers that the search takes. */
const PRODUCTS = [
  ...['Health Insurance', 'Life Insurance', 'Commercial Vehicle', 'Two Wheeler', 'Private Vehicle'],
  'ZV Health',
];

const makeCustomer = (pick: Pick, index: number) => {
  const [firstname, ...rest] = pick.name().split(' ');
  const bought = PRODUCTS.filter((_, product) => product === index % 3 || pick.chance(0.4));
  const policies = (count: number) => Array.from({ length: count }, () => ({ policy: pick.digits(10) }));
  return {
    id: 21_000 - index,
    firstname: index === 2 ? 'A&B Traders' : firstname,
    ...(index !== 2 && { lastname: rest.join(' ') }),
    mobileno: pick.mobile(),
    active_products: bought,
    recommended_products: PRODUCTS.filter((product) => !bought.includes(product)),
    policy_summary: Object.fromEntries(
      bought.map((product) => [
        product.replace(' ', ':_:'),
        { policy_data: policies(pick.int(1, 3)), renewal_data: policies(pick.int(0, 2)) },
      ]),
    ),
    latest_transaction: index === 3 ? null : daysAgo(index * 2),
  };
};

const makeProspect = (pick: Pick, index: number) => ({
  id: 22_000 - index,
  customer_name: pick.name(),
  customer_mobile: pick.mobile(),
  customer_email: `customer${index}@example.in`,
  ...(index !== 3 && { cross_sell_type: pick.one(['SIP Plan', 'Health Insurance', 'Term Plan']) }),
});

const checkPartner = (code: string, { partner }: Call) => {
  if (code !== partner.user.executive_code) throw fail(403, { detail: ['Not your customers.'] });
};
const toPage = ({ page }: Call, rows: object[]) => {
  const { results, current, total_pages } = page(rows);
  return { data: results, current_page: current, total_pages };
};
const customersOf = (call: Call) => call.rows(makeCustomer, { list: 'getBusinessTransaction' });
const prospectsOf = (call: Call) => call.rows(makeProspect, { list: 'getCrossSellTransaction', count: 120 });

export const customerHandlers: Handlers = {
  crossSales: {
    getBusinessTransaction(call) {
      const { params } = call;
      checkPartner(params.executive_code, call);
      const product = PRODUCTS[Number(params.product_search) - 1];
      return toPage(
        call,
        customersOf(call).filter(
          (customer) =>
            isBetween(customer.latest_transaction ?? daysAgo(0), params.start_date, params.end_date) &&
            has(`${customer.firstname} ${customer.lastname} ${customer.mobileno}`, params.search_term) &&
            (!product || customer.active_products.includes(product)) &&
            (params.business_potential !== 'true' || customer.recommended_products.length > 0),
        ),
      );
    },
    getCrossSellTransaction(call) {
      checkPartner(call.params.executive_code, call);
      const prospects = prospectsOf(call);
      return { ...toPage(call, prospects), data_count: prospects.length };
    },
    getSalesCount(call) {
      checkPartner(call.params.executive_code, call);
      const { start_date, end_date } = call.params;
      const customers = customersOf(call).filter(({ latest_transaction }) =>
        isBetween(latest_transaction ?? daysAgo(0), start_date, end_date),
      );
      return { customer_count: customers.length, bp_count: customers.length };
    },
  },
  trivona: { getProposalTransaction: () => ({ Total: 18 }) },
  transactions: {
    getProposalPendingRenewals(call) {
      checkPartner(call.params.executive_code, call);
      return { response: { data_30_days: 23 } };
    },
  },
  zovimo: {
    transactionCount(call) {
      checkPartner(call.body.partner_code, call);
      return { total_transactions: 64, total_proposals: 31 };
    },
  },
};
