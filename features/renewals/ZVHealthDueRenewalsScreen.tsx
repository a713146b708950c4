import { encodeUrlValue } from '../../api/router';
import { joinedIn, listOnly, oneOf, optionsOf, trimmed } from '../../components/list/filterParams';
import { isBeforeLast } from '../../components/list/pager';
import {
  type ListSearchField,
  type ListTab,
  type RowContext,
  TransactionListScreen,
} from '../../components/list/TransactionListScreen';
import type { FilterCategory, FilterSelection } from '../../components/search/filterSelection';
import { staticUrl } from '../../config/staticUrl';
import { alert } from '../../platform/alert';
import { getWebParamForForm } from '../../services/webJourneys';
import { store } from '../../store';
import { navigate } from '../../utils/navigation';
import {
  getZVHealthEmail,
  getZVHealthRenewals,
  getZVHealthRenewalsInsurers,
  mailOnce,
  type ZVHealthRenewalQuery,
} from './actions/renewal';
import { dueMissedTabs, isDueTab, reportStep } from './DueMissedRenewalList';
import { chosenDueDates, dueDateCategory } from './dueDates';
import type { ZVHealthRenewalRow } from './slices/renewal';
import { canBuy, ZVHealthDueCard, ZVHealthMissedCard } from './zvHealthCards';

type Query = ZVHealthRenewalQuery;
type Row = ZVHealthRenewalRow;

const MISSED_DAYS = [90, 60, 40, 30, 20, 15, 7, 2, 1];

/** Opens the renewal of a policy on our own site, which takes the partner's session from a form. */
function openRenewal({ policy_no }: Row, query: string, options?: { onBackToHome: true }) {
  const url = `${staticUrl.Zv_Health_Renewal}${encodeUrlValue(policy_no ?? '')}&renewal_type=${query}`;
  navigate('HealthWeb', { ...getWebParamForForm('Renewals', url), ...options });
}

const dueActions = {
  onEmailPress: ({ id, policy_no }: Row) =>
    void store.dispatch(mailOnce(`ZV_HEALTH ${id}`, getZVHealthEmail({ policy_number: policy_no }))),
  onUpgrade: (row: Row) => openRenewal(row, 'upgrade'),
  onRenewNow: (row: Row) => openRenewal(row, 'renewal'),
};

const EXHAUSTED = '30 days of grace period has been exhausted for this policy post expiry.';

function buyAfresh(row: Row) {
  if (!canBuy(row))
    return alert(
      '',
      `${EXHAUSTED} PED which was declared last year, now exceeds the 3 years criteria. Fresh policy can not be issued for this case`,
    );
  const buy = (hasSameDetails: 'True' | 'False') => () =>
    openRenewal(row, `missed&same_details=${hasSameDetails}`, { onBackToHome: true });
  alert(
    '',
    `${EXHAUSTED} Please issue a fresh policy.Do you want the details to be fetched from your previous policy ?`,
    [
      { text: 'Start afresh', onPress: buy('False') },
      { text: 'Yes', onPress: buy('True') },
    ],
    { cancelable: false },
  );
}

const renderRow = (row: Row, { tab }: RowContext<Row, Query>) =>
  isDueTab(tab) ? (
    <ZVHealthDueCard row={row} {...dueActions} />
  ) : (
    <ZVHealthMissedCard row={row} onPress={buyAfresh} />
  );

const searchFields: ListSearchField<Query>[] = [
  { label: 'Policy No.', param: 'policy_no' },
  { label: 'Customer Name', param: 'customer_name', write: trimmed },
];

const filters = (insurers: string[] = [], tab?: ListTab<Query>): FilterCategory[] => [
  dueDateCategory({ id: 1, isDue: isDueTab(tab), ...(!isDueTab(tab) && { days: MISSED_DAYS }) }),
  oneOf(2, 'Insurer', optionsOf(insurers.map((name) => [name, name]))),
];

function toParams(selection: FilterSelection | null, tab?: ListTab<Query>): Query {
  const [created_at, due_date] = chosenDueDates(selection, isDueTab(tab));
  return { created_at, due_date, insurer_Name: joinedIn(selection, 'Insurer') };
}

/** The renewals of our own health plans: due ones to be renewed or upgraded, missed ones to be bought afresh. */
export const ZVHealthDueRenewalsScreen = () => (
  <TransactionListScreen
    fetch={(query: Query, pageNo) => getZVHealthRenewals({ ...query, pageNo })}
    rowsOf={(reply) => reply.results}
    hasMore={isBeforeLast}
    renderRow={renderRow}
    searchFields={searchFields}
    tabs={dueMissedTabs}
    hasTabsOnTop
    side={() => listOnly(getZVHealthRenewalsInsurers())}
    refreshesSide
    filters={filters}
    toParams={toParams}
    onFilter={(tab) => reportStep('HEALTH', isDueTab(tab), 'FILTER')}
    emptyText={(tab) => (isDueTab(tab) ? ' Renewals' : 'missed Renewals')}
    emptyCategory="ZV Health"
  />
);
