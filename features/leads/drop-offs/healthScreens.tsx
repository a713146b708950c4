import type { ReactElement } from 'react';

import {
  chosenDays,
  dateCategory,
  joinedIn,
  nameSearch,
  oneOf,
  optionsOf,
  severalOf,
} from '../../../components/list/filterParams';
import { hasNext } from '../../../components/list/pager';
import {
  type ListSearchField,
  type RowContext,
  TransactionListScreen,
} from '../../../components/list/TransactionListScreen';
import type { FilterSelection } from '../../../components/search/filterSelection';
import { Events } from '../../../config/events';
import { usePartnerCode } from '../../../store/partner';
import { ZVFirebase } from '../../../utils/analytics';
import { mobileOrText } from '../../../utils/typing';
import {
  deleteHealthLeads,
  deleteZVHealthLeads,
  getZVHealthProposals,
  getZVHealthProposalsLeads,
  type HealthDropOffQuery,
  type ZVHealthDropOffQuery,
} from '../actions/proposals';
import type { DropOffPage, HealthDropOff, ZVHealthDropOff } from '../slices/proposals';
import { ToolBar } from '../ToolBar';
import { deletion } from './deletion';
import { dropOffs, searchFields, toPeriod } from './dropOffQuery';
import { HealthProposalCard, ZVHealthLeadsCard } from './healthCards';

type RenderRow<Row> = (row: Row, context: RowContext<Row, unknown>) => ReactElement;

const membersOf = (id: number, individual: string, family: string) =>
  oneOf(
    id,
    'No. of Members',
    optionsOf([
      ['Individual', individual],
      ['Family', family],
      ['All', `${individual},${family}`],
    ]),
  );

const healthFilters = [dateCategory('all', 'Time Period'), membersOf(2, 'individual', 'family')];
const toHealthQuery = (selection: FilterSelection | null): HealthDropOffQuery => ({
  ...toPeriod(selection),
  members: joinedIn(selection, 'No. of Members'),
});
const renderHealth: RenderRow<HealthDropOff> = (lead, { marked, tick }) => (
  <HealthProposalCard lead={lead} isChecked={marked.has(lead)} tick={tick} />
);
const HealthDeletion = deletion<DropOffPage<HealthDropOff>, HealthDropOff>((rows, executive_code) =>
  deleteHealthLeads(executive_code, {
    product: 'Health',
    proposal_ids: rows.map((lead) => lead.proposal_id),
  }),
);

export function HealthProposalLeads() {
  const lead_executive = usePartnerCode();
  return (
    <TransactionListScreen
      {...dropOffs}
      fetch={(query: HealthDropOffQuery, page) => getZVHealthProposalsLeads({ ...query, page })}
      rowsOf={(reply) => reply.results}
      fixed={{ lead_executive }}
      hasMore={hasNext}
      renderRow={renderHealth}
      searchFields={searchFields}
      onSearch={() => ZVFirebase.shootEvent(Events.PROPOSAL_HEALTH_SEARCH)}
      filters={() => healthFilters}
      toParams={toHealthQuery}
      onFilter={() => ZVFirebase.shootEvent(Events.PROPOSAL_HEALTH_FILTER)}
      Above={ToolBar}
      Below={HealthDeletion}
      emptyCategory="Health"
    />
  );
}

const orderSearch: ListSearchField<ZVHealthDropOffQuery>[] = [
  { label: 'Customer Name', param: 'name', write: nameSearch },
  { label: 'Proposer Name', param: 'name', write: nameSearch, also: () => ({ name_cat: 'p' }) },
  { label: 'Contact Number', param: 'mobile', write: mobileOrText, keyboardType: 'phone-pad' },
];
const orderFilters = [
  dateCategory('', 'Time Period'),
  severalOf(
    2,
    'Plan Type',
    optionsOf(
      ['Gold', 'Silver', 'Wellness'].map((plan) => [`Zovimo Health ${plan}`, `Zovimo Health ${plan}`]),
    ),
  ),
  severalOf(
    3,
    'Actions',
    optionsOf([
      ['Pending', '3'],
      ['Pay Now', '6'],
      ['Failed', '2'],
    ]),
  ),
  membersOf(4, '1', '2'),
];
function toOrderQuery(selection: FilterSelection | null): ZVHealthDropOffQuery {
  const [start_date = '', end_date = ''] = chosenDays(selection, 'Time Period', 'YYYY-MM-DD') ?? [];
  return {
    ...{ start_date, end_date },
    category: joinedIn(selection, 'Plan Type'),
    status: joinedIn(selection, 'Actions'),
    plan_type: joinedIn(selection, 'No. of Members'),
  };
}
const renderOrder: RenderRow<ZVHealthDropOff> = (lead, { marked, tick }) => (
  <ZVHealthLeadsCard lead={lead} isChecked={marked.has(lead)} tick={tick} />
);
const OrderDeletion = deletion<DropOffPage<ZVHealthDropOff>, ZVHealthDropOff>((rows) =>
  deleteZVHealthLeads({ is_active: false, ids: rows.map((lead) => lead.Id) }),
);

/** Unfinished orders of our own health plans. */
export const ZVHealthLeads = () => (
  <TransactionListScreen
    {...dropOffs}
    fetch={(query: ZVHealthDropOffQuery, page) => getZVHealthProposals({ ...query, page })}
    rowsOf={(reply) => reply.results}
    hasMore={hasNext}
    renderRow={renderOrder}
    searchFields={orderSearch}
    onSearch={() => ZVFirebase.shootEvent(Events.PROPOSAL_ZV_HEALTH_SEARCH)}
    filters={() => orderFilters}
    toParams={toOrderQuery}
    onFilter={() => ZVFirebase.shootEvent(Events.PROPOSAL_ZV_HEALTH_FILTER)}
    Above={ToolBar}
    Below={OrderDeletion}
    emptyCategory="Zovimo Health"
  />
);
