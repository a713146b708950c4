import type { ReactElement } from 'react';

import {
  chosenDays,
  dateCategory,
  joinedIn,
  listOnly,
  nameSearch,
  oneOf,
  optionsOf,
  severalOf,
  trimmed,
} from '../../components/list/filterParams';
import { isBeforeLast } from '../../components/list/pager';
import {
  type ListHandle,
  type ListSearchField,
  TransactionListScreen,
} from '../../components/list/TransactionListScreen';
import type { FilterSelection } from '../../components/search/filterSelection';
import { type Thunk } from '../../store';
import { usePartnerCode } from '../../store/partner';
import { text } from '../../utils/strings';
import { mobileOrText } from '../../utils/typing';
import * as orders from './actions/orders';
import { CreditCard, LoanAuto, LoanAutoCard, LoanCard } from './leadCards';
import { TrivonaTransactionCard, ZVLifeCard } from './orderCards';
import { PlanStrip } from './PlanStrip';
import type {
  AutoLoan,
  CardLead,
  CountedPage,
  HealthOrder,
  HealthOrderPage,
  HealthPlanSummary,
  LifeOrder,
  LifePlanSummary,
  LoanLead,
} from './slices/rows';

const healthFilters = [
  dateCategory('all_time'),
  severalOf(
    2,
    'Plan Name',
    optionsOf([
      ['Zovimo Health Gold', 'gold'],
      ['Zovimo Health Silver', 'silver'],
      ['Zovimo Health Wellness', 'wellness'],
    ]),
  ),
  severalOf(
    3,
    'Age Range',
    optionsOf([
      ['Less than 45 years', '0,45'],
      ['45 to 59 years', '45,59'],
      ['More than 60 years', '60,80'],
    ]),
  ),
  severalOf(
    4,
    'No. of Members',
    optionsOf([
      ['1 Adult', '1adult'],
      ['2 Adult', '2adult'],
      ['2 Adult + Upto 2 Children', '2child'],
    ]),
  ),
  severalOf(
    5,
    'Coverage',
    optionsOf([
      ['2L + OPD', '2lac'],
      ['5L + OPD', '5lac'],
    ]),
  ),
];
const healthSearch: ListSearchField<orders.HealthOrderQuery>[] = [
  { label: 'Customer Name', param: 'customer_name', write: nameSearch },
];
const toHealthQuery = (selection: FilterSelection | null): orders.HealthOrderQuery => ({
  date: chosenDays(selection, 'Date', 'YYYY-MM-DD')?.join(',') ?? joinedIn(selection, 'Date'),
  plan_name: joinedIn(selection, 'Plan Name'),
  age: joinedIn(selection, 'Age Range'),
  members: joinedIn(selection, 'No. of Members'),
  coverage: joinedIn(selection, 'Coverage'),
});
const renderHealthOrder = (order: HealthOrder) => <TrivonaTransactionCard {...order} />;

/** Stands before the name of each plan. */
const BRAND = 'ZV Health';
const HealthPlans = ({ side }: ListHandle<HealthOrderPage, HealthOrder, HealthPlanSummary[]>) => (
  <PlanStrip
    rows={side}
    toPlan={(plan) => ({
      name: text(plan['Plan Name']).slice(BRAND.length).trim(),
      policies: plan['Total Policy'],
      amount: plan['Total Amount'],
    })}
  />
);

export const HealthWellnessScreen = () => (
  <TransactionListScreen
    fetch={(query: orders.HealthOrderQuery, page) => orders.getZVHealthTransaction({ ...query, page })}
    rowsOf={(reply) => reply.transaction_details}
    totalOf={(reply) => reply.total_records}
    hasMore={isBeforeLast}
    renderRow={renderHealthOrder}
    searchFields={healthSearch}
    side={() => listOnly(orders.getCardsDetails())}
    refreshesSide
    filters={() => healthFilters}
    toParams={toHealthQuery}
    countLabel="Total Policy"
    hasGstNote
    Above={HealthPlans}
    emptyCategory="ZV Health"
    endThreshold={0.8}
  />
);

const lifeFilters = [
  dateCategory(''),
  severalOf(
    2,
    'Type of Plan',
    optionsOf([
      ['Zovimo Velmora Gold', 'ZV Velmora Gold'],
      ['Zovimo Velmora Platinum', 'ZV Velmora Platinum'],
      ['Senvia Platinum', 'ZV Wellness Platinum'],
      ['Senvia Gold', 'ZV Wellness Gold'],
    ]),
  ),
  oneOf(
    3,
    'Status',
    optionsOf([
      ['Success', 'SUCCESS'],
      ['Payment deducted', 'PAYMENT_DEDUCTED'],
      ['Cancelled', 'CANCELLED'],
      ['Rejected', 'REJECTED'],
    ]),
  ),
];
const lifeSearch: ListSearchField<orders.LifeOrderQuery>[] = [
  { label: 'Customer Name', param: 'customer_name', write: nameSearch },
  {
    label: 'Mobile No',
    param: 'customer_mobile_no',
    write: mobileOrText,
    keyboardType: 'phone-pad',
  },
  { label: 'Policy No', param: 'policy_number', write: trimmed },
];
const toLifeQuery = (selection: FilterSelection | null): orders.LifeOrderQuery => ({
  date: chosenDays(selection, 'Date', 'DD/MM/YYYY')?.join(',') ?? '',
  plan_name: joinedIn(selection, 'Type of Plan'),
  status: joinedIn(selection, 'Status'),
});
const renderLifeOrder = (order: LifeOrder) => <ZVLifeCard {...order} />;

const LifePlans = ({ side }: ListHandle<CountedPage<LifeOrder>, LifeOrder, LifePlanSummary>) => (
  <PlanStrip
    rows={side?.result}
    toPlan={({ category_name, nop, premium }) => ({ name: category_name, policies: nop, amount: premium })}
  />
);

export const LifeTermScreen = () => (
  <TransactionListScreen
    fetch={(query: orders.LifeOrderQuery, page) => orders.getZVLifeTransaction({ ...query, page })}
    rowsOf={(reply) => reply.results}
    totalOf={(reply) => reply.count}
    hasMore={isBeforeLast}
    renderRow={renderLifeOrder}
    searchFields={lifeSearch}
    side={orders.getLifeCardsDetails}
    refreshesSide
    filters={() => lifeFilters}
    toParams={toLifeQuery}
    countLabel="Total Policy"
    hasGstNote
    Above={LifePlans}
    emptyCategory="ZV Velmora"
  />
);

const leadSearch: ListSearchField<orders.LeadQuery>[] = [
  { label: 'Customer Name', param: 'customer_name', write: trimmed },
  { label: 'Lead ID', param: 'lead_id' },
];
const leadFilters = (lenders: string[] = []) => [
  dateCategory(''),
  severalOf(2, 'Lender Name', optionsOf(lenders.map((name) => [name, name]))),
];
const toDates = (selection: FilterSelection | null, format: string): orders.LeadQuery => {
  const [start_date = '', end_date = ''] = chosenDays(selection, 'Date', format) ?? [];
  return { start_date, end_date };
};

const toCardQuery = (selection: FilterSelection | null): orders.CardQuery => ({
  ...toDates(selection, 'DD/MM/YYYY'),
  lender_name: joinedIn(selection, 'Lender Name'),
});
const renderCard = (lead: CardLead) => <CreditCard {...lead} />;

export const CreditCardScreen = () => (
  <TransactionListScreen
    fetch={(query: orders.CardQuery, page_no) => orders.getCardTransaction({ ...query, page_no })}
    rowsOf={(reply) => reply.Credit_Card}
    totalOf={(reply) => reply.total}
    hasMore={isBeforeLast}
    renderRow={renderCard}
    searchFields={leadSearch}
    side={() => listOnly(orders.getLenderList())}
    filters={leadFilters}
    toParams={toCardQuery}
    countLabel="Total Cards:"
    emptyCategory="ZV cards"
  />
);

const toLoanQuery = (selection: FilterSelection | null): orders.LoanQuery => ({
  ...toDates(selection, 'MM/DD/YYYY'),
  selected_lender_transaction: joinedIn(selection, 'Lender Name'),
});
const renderLoan = (lead: LoanLead) => <LoanCard {...lead} />;
const loanLenders: Thunk<Promise<string[] | undefined>> = async (dispatch) =>
  (await dispatch(orders.getLoanLenderList()))?.selected_lender;

export const ZVLoan = () => (
  <TransactionListScreen
    fetch={(query: orders.LoanQuery, page) => orders.getZVLoanTransaction({ ...query, page })}
    rowsOf={(reply) => reply.results}
    totalOf={(reply) => reply.count}
    hasMore={isBeforeLast}
    renderRow={renderLoan}
    searchFields={leadSearch}
    side={() => listOnly(loanLenders)}
    filters={leadFilters}
    toParams={toLoanQuery}
    countLabel="Total Cards:"
    emptyCategory="ZV Loans"
  />
);

const autoLoanSearch: ListSearchField<orders.AutoLoanQuery>[] = [{ label: 'Lead ID', param: 'lead_id' }];

/** Makes one of the two lists of auto loans: those on their way, and those paid out. */
const autoLoanScreen = (
  ask: typeof orders.getZVAutoLoanLeads,
  renderRow: (loan: AutoLoan) => ReactElement,
  emptyCategory: string,
) =>
  function AutoLoanScreen() {
    const partner_id = usePartnerCode();
    return (
      <TransactionListScreen
        fetch={(query: orders.AutoLoanQuery, page) => ask({ ...query, page })}
        fixed={{ partner_id }}
        rowsOf={(reply) => reply.data}
        hasMore={isBeforeLast}
        renderRow={renderRow}
        searchFields={autoLoanSearch}
        emptyCategory={emptyCategory}
      />
    );
  };

export const ZVAutoLoan = autoLoanScreen(
  orders.getZVAutoLoanLeads,
  (lead) => <LoanAuto {...lead} />,
  'ZV Kestro Leads',
);
export const ZVAutoLoanDisbursal = autoLoanScreen(
  orders.getAutoLoanDisbursal,
  (loan) => <LoanAutoCard {...loan} />,
  'ZV Kestro',
);
