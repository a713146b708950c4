import { Events } from '../../../config/events';
import { fetchRenewals, getLegacyHealthRenewals, getLifeRenewals } from '../actions/leads';
import type { LegacyHealthRenewal, LegacyLifeRenewal, LegacyMotorRenewal } from '../slices/leads';
import { type Plan, PlanPicker } from './PlanPicker';
import { renewalActions } from './renewalActions';
import { HealthRenewalsView, LifeRenewalsView, RenewalsView } from './rows';
import { typePanel, type Types } from './TypePanel';
import { type WindowList, WindowRenewalList } from './WindowRenewalList';
import { RenewalWindowPresets } from './windows';

const healthActions = renewalActions<LegacyHealthRenewal>({
  title: 'Health Insurance',
  events: {
    quote: Events.RENEWAL_HEALTH_VIEW_QUOTE,
    insurer: Events.RENEWAL_HEALTH_BITLY_LINK,
    notice: Events.RENEWAL_HEALTH_RENEWAL_NOTICE,
  },
  insurerNote: ({ insurer_name }) =>
    `yours customer will be redirected to ${insurer_name ?? ''} website for renewal of this policy. Please note that you are requested to inward this policy details separately with Zovimo ops team or your relationship manager after the payment is made. \n \nThanks in advance!`,
  opensNoticeInViewer: true,
});

const health: WindowList<LegacyHealthRenewal, Types> = {
  fetch: getLegacyHealthRenewals,
  renderRow: (row) => <HealthRenewalsView row={row} actions={healthActions} />,
  windows: RenewalWindowPresets.general,
  windowEvent: Events.RENEWAL_HEALTH_DATE_FILTER,
  Filter: typePanel(Events.RENEWAL_HEALTH_CATEGORY_FILTER, [
    { heading: 'Policy type', types: { 'Health TopUp': 'topup', 'Health Base': 'base' } },
  ]),
  initialFilter: ['topup', 'base'],
  minLetters: 3,
  searchHint: 'Search',
  resets: {
    pull: ['filter'],
    filter: [],
    shortText: ['filter'],
    closeSearch: ['window'],
    closeDates: ['window'],
  },
  emptyText: 'No renewal found',
};

const life: WindowList<LegacyLifeRenewal, Plan> = {
  fetch: (executive, start, end, text, plan, page) =>
    getLifeRenewals(executive, start, end, text, String(plan.id), page),
  renderRow: (row) => <LifeRenewalsView row={row} />,
  windows: RenewalWindowPresets.life,
  windowEvent: Events.RENEWAL_HEALTH_DATE_FILTER,
  Filter: PlanPicker,
  initialFilter: { id: '', name: 'All' },
  minLetters: 4,
  searchHint: 'Search by Policy No, Customer Name',
  resets: {
    pull: ['filter'],
    filter: ['window'],
    closeSearch: ['window'],
    closeDates: ['window', 'filter'],
  },
  emptyText: 'No renewal Found',
};

const motorActions = renewalActions<LegacyMotorRenewal>({
  title: 'Motor Insurance',
  events: {
    quote: Events.RENEWAL_MOTOR_VIEW_QUOTE,
    insurer: Events.RENEWAL_MOTOR_BITLY_LINK,
    notice: Events.RENEWAL_MOTOR_RENEWAL_NOTICE,
  },
  insurerNote: () =>
    'You’ll be redirected to Insurer’s portal for the payment of the renewal due of the policy. Please note that it’ll be considered as ‘Offline Policy’ and don’t forget to Inward your policy after successful payment is done. \n \nThanks in advance!',
  lastLink: (row) => row.rollover_link,
  reportsMissingNotice: true,
});

const motor: WindowList<LegacyMotorRenewal, Types> = {
  fetch: fetchRenewals,
  renderRow: (row) => <RenewalsView row={row} actions={motorActions} />,
  windows: RenewalWindowPresets.general,
  windowEvent: Events.RENEWAL_MOTOR_CATEGORY_FILTER,
  Filter: typePanel(Events.RENEWAL_MOTOR_CATEGORY_FILTER, [
    {
      heading: 'Vehicle Class',
      types: { 'Two wheeler': '2W', 'Four wheeler': '4W' },
      missing: 'Please select any Vehicle Class',
    },
    {
      heading: 'Previous Policy Type',
      types: { Comprehensive: 'CO', 'TP only': 'TP', SAOD: 'OD' },
      missing: 'Please select any Previous Policy Type',
    },
  ]),
  initialFilter: ['4W', '2W', 'CO', 'TP', 'OD'],
  minLetters: 3,
  searchHint: 'Search',
  resets: {
    pull: ['window', 'filter'],
    filter: [],
    shortText: ['window', 'filter'],
    openSearch: ['window', 'filter'],
    closeSearch: ['window', 'filter'],
    closeDates: ['window'],
  },
  emptyText: 'No renewal found',
};

export const HealthRenewalScreen = () => <WindowRenewalList list={health} />;
export const LifeRenewalsScreen = () => <WindowRenewalList list={life} />;
export const RenewalsScreen = () => <WindowRenewalList list={motor} />;
