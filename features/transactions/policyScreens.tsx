import { optionsOf } from '../../components/list/filterParams';
import { hasNext, isBeforeLast } from '../../components/list/pager';
import { tabTrack } from '../../components/list/TransactionListScreen';
import { TabBar } from '../../components/search/TabBar';
import { Events } from '../../config/events';
import { ZVFirebase } from '../../utils/analytics';
import { replace } from '../../utils/navigation';
import * as policies from './actions/policies';
import { policyScreen } from './policyScreen';
import type { Insurer } from './slices/rows';

const PRODUCTS = [
  { id: 1, title: 'Two Wheeler', route: 'TwoWheelerScreen' },
  { id: 2, title: 'Private car', route: 'PrivateCarScreen' },
  { id: 3, title: 'CV', route: 'CVScreen' },
];

/** The three motor lists take each other's place, so that "back" leaves them all. */
const ProductTabs = ({ index, events = [] }: { index: number; events?: (string | undefined)[] }) => (
  <TabBar
    tabData={PRODUCTS}
    containerStyle={tabTrack}
    initialSelectedIndex={index}
    onChange={({ id, route }) => {
      replace(route);
      const event = events[id - 1];
      if (event) ZVFirebase.shootEvent(event);
    }}
  />
);

const COMPREHENSIVE = { id: 0, title: 'Comprehensive', params: { coverage_type: 0 } };
const SAOD = { id: 2, title: 'SAOD', params: { coverage_type: 2 } };
const SATP = { id: 1, title: 'SATP', params: { coverage_type: 1 } };

const NEW: [string, string] = ['New Business', 'NEW'];
const RENEWAL: [string, string] = ['Renewal', 'RENEWAL'];
const toInsurer = (entry: Insurer): [string, number] => [
  entry.premium__insurer__insurer_name,
  entry.premium__insurer__id,
];

const motor = {
  hasMore: hasNext,
  hasVehicle: true,
  toInsurer,
  businessTypes: optionsOf([NEW, RENEWAL, ['Roll Over', 'ROLLOVER']]),
};

export const TwoWheelerScreen = policyScreen({
  ...motor,
  fetch: (query, page) => policies.getTwoWheelerTransaction({ ...query, page }),
  insurers: policies.getTwoWheelerInsurerList,
  top: <ProductTabs index={0} />,
  tabs: [COMPREHENSIVE, SAOD, SATP],
  cardType: 'TWO_WHEELER',
  onDownload: () => ZVFirebase.shootEvent(Events.DOWNLOAD_MOTOR_POLICY),
  emptyCategory: 'Two Wheeler',
});

export const PrivateCarScreen = policyScreen({
  ...motor,
  fetch: (query, page, { isFresh }) =>
    policies.getPrivateCarTransaction({ ...query, page, clearPreviousData: isFresh }),
  insurers: policies.getPrivateCarInsurerList,
  top: (
    <ProductTabs
      index={1}
      events={[Events.MOTOR_TRANCATION_FILTER_2W, undefined, Events.MOTOR_TRANCATION_FILTER_CV]}
    />
  ),
  tabs: [COMPREHENSIVE, SAOD, SATP],
  cardType: 'FOUR_WHEELER',
  emptyCategory: 'Private Car',
});

export const CVScreen = policyScreen({
  ...motor,
  fetch: (query, page) => policies.getCVTransaction({ ...query, page }),
  insurers: policies.getCVInsurerList,
  top: <ProductTabs index={2} />,
  tabs: [COMPREHENSIVE, SATP],
  emptyCategory: 'Commercial Vehicle',
});

export const HealthScreen = policyScreen({
  fetch: (query, page) => policies.getHealthTransaction({ ...query, page }),
  hasMore: isBeforeLast,
  insurers: policies.getHealthInsurerList,
  toInsurer,
  refreshesSide: true,
  businessTypes: optionsOf([NEW, RENEWAL, ['Portability', 'PORTABLE']]),
  initialDay: 'ALL',
  emptyCategory: 'Health',
});

export const LifeScreen = policyScreen({
  fetch: (query, page) => policies.getLifeTransactionList({ ...query, page }),
  hasMore: hasNext,
  insurers: policies.getLifeInsurerList,
  toInsurer: (entry) => [
    entry.policy__proposal__product__insurer__name,
    entry.policy__proposal__product__insurer__id,
  ],
  refreshesSide: true,
  businessTypes: optionsOf([NEW, RENEWAL, ['Subsequent New Business', 'SUB_NEW_BUSSINESS']]),
  statuses: ['1', '4'],
  emptyCategory: 'Life',
});
