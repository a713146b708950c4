import { dateCategory, joinedIn, optionsOf, severalOf } from '../../../components/list/filterParams';
import { hasNext, isBeforeLast } from '../../../components/list/pager';
import { type ListProps, TransactionListScreen } from '../../../components/list/TransactionListScreen';
import type { FilterSelection } from '../../../components/search/filterSelection';
import { Events } from '../../../config/events';
import { usePartnerCode } from '../../../store/partner';
import { ZVFirebase } from '../../../utils/analytics';
import {
  deleteCVLeads,
  getCVProposals,
  getPrivateCarProposals,
  getTwoWheelerProposals,
  type MotorDropOffQuery,
} from '../actions/proposals';
import type { DropOffPage, MotorDropOff } from '../slices/proposals';
import { ToolBar } from '../ToolBar';
import { deletion } from './deletion';
import { dropOffs, searchFields, toPeriod } from './dropOffQuery';
import { MotorLeadsCard, OrvelMotorLeadsCard } from './motorCards';

type List = ListProps<DropOffPage<MotorDropOff>, MotorDropOff, MotorDropOffQuery, unknown>;
type Choices = [title: string, value: string][];

/** What one class of vehicles has of its own. */
type Line = Pick<List, 'hasMore' | 'renderRow' | 'emptyCategory' | 'Above' | 'Below'> & {
  ask: typeof getCVProposals;
  planTypes: Choices;
  actions: Choices;
  searchEvent: string;
  filterEvent: string;
};

const toParams = (selection: FilterSelection | null): MotorDropOffQuery => ({
  ...toPeriod(selection),
  coverage_type: joinedIn(selection, 'Plan Type'),
  actions: joinedIn(selection, 'Actions'),
});

function motorDropOffs({ ask, planTypes, actions, searchEvent, filterEvent, ...list }: Line) {
  const categories = [
    dateCategory('all', 'Time Period'),
    severalOf(2, 'Plan Type', optionsOf(planTypes)),
    severalOf(3, 'Actions', optionsOf(actions)),
  ];
  return function MotorDropOffs() {
    const lead_executive = usePartnerCode();
    return (
      <TransactionListScreen
        {...dropOffs}
        {...list}
        fetch={(query: MotorDropOffQuery, page) => ask({ ...query, page })}
        rowsOf={(reply) => reply.results}
        fixed={{ lead_executive }}
        searchFields={searchFields}
        onSearch={() => ZVFirebase.shootEvent(searchEvent)}
        filters={() => categories}
        toParams={toParams}
        onFilter={() => ZVFirebase.shootEvent(filterEvent)}
      />
    );
  };
}

const quotes = {
  hasMore: isBeforeLast,
  renderRow: (lead: MotorDropOff) => <OrvelMotorLeadsCard {...lead} />,
  planTypes: [
    ['Comprehensive', 'comprehensive'],
    ['SAOD', 'own_damage'],
    ['SATP', 'third_party'],
  ] as Choices,
  actions: [
    ['Quote Drop Off', 'pending'],
    ['Proposal Drop Off', 'proposal_pending'],
    ['Pay Now', 'paynow'],
    ['Failure', 'failure'],
  ] as Choices,
};

export const TwoWheelerLeads = motorDropOffs({
  ...quotes,
  ask: getTwoWheelerProposals,
  searchEvent: Events.PROPOSAL_2W_SEARCH,
  filterEvent: Events.PROPOSAL_2W_FILTER,
  emptyCategory: 'Two Wheeler',
});

export const PrivateCarLeads = motorDropOffs({
  ...quotes,
  ask: getPrivateCarProposals,
  searchEvent: Events.PROPOSAL_4W_SEARCH,
  filterEvent: Events.PROPOSAL_4W_FILTER,
  emptyCategory: 'Private Car',
});

export const CVLeads = motorDropOffs({
  hasMore: hasNext,
  renderRow: (lead, { marked, tick }) => (
    <MotorLeadsCard lead={lead} isChecked={marked.has(lead)} tick={tick} />
  ),
  ask: getCVProposals,
  planTypes: [
    ['Comprehensive', 'comprehensive'],
    ['SATP', 'third_party'],
  ],
  // The filter has another word for a failure than the rows.
  actions: [
    ['Pending', 'pending'],
    ['Pay Now', 'paynow'],
    ['Failed', 'failed'],
  ],
  searchEvent: Events.PROPOSAL_CV_SEARCH,
  filterEvent: Events.PROPOSAL_CV_FILTER,
  Above: ToolBar,
  Below: deletion((rows, executive_code) =>
    deleteCVLeads(executive_code, { product: 'cv', proposal_ids: rows.map((lead) => lead.proposal_id) }),
  ),
  emptyCategory: 'Commercial vehicle',
});
