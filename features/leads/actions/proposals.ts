import { request } from '../../../api/request';
import {
  orvelApiRouter,
  proposalsApiRouter,
  trivonaUAtApiRouter,
  zvsalesApiRouter,
} from '../../../api/router';
import { type LifeOrderQuery, lifeOrderParams } from '../../transactions/actions/orders';
import type {
  DropOffPage,
  HealthDropOff,
  MotorDropOff,
  ZVHealthDropOff,
  ZVLifeDropOff,
} from '../slices/proposals';
import { deleteAndReload } from './deletion';

const LOADING = 'PROPOSAL_LOADING';

type DropOffQuery = {
  lead_executive?: string;
  /** The last so many days, or "all". */
  day?: number | string;
  /** Two days, DD-MM-YYYY. */
  custom_dates?: string;
  customer_name?: string;
  contact_no?: string;
  orders?: string;
  page?: number;
};
/** Several values are joined by commas. */
export type MotorDropOffQuery = DropOffQuery & { coverage_type?: string; actions?: string };
export type HealthDropOffQuery = DropOffQuery & { members?: string };
export type ZVHealthDropOffQuery = {
  status?: string;
  category?: string;
  plan_type?: string;
  /** YYYY-MM-DD. */
  start_date?: string;
  end_date?: string;
  name?: string;
  /** "p" when the name is the proposer's. */
  name_cat?: string;
  mobile?: string;
  orders?: string;
  page?: number;
};

const NO_QUERY = { day: 'All', custom_dates: '', customer_name: '', contact_no: '', orders: '', page: 1 };
const NO_MOTOR_QUERY = { ...NO_QUERY, coverage_type: '', actions: '' };
const NO_ZV_HEALTH_QUERY = {
  ...{ status: '', category: '', plan_type: '', start_date: '', end_date: '' },
  ...{ name: '', name_cat: '', mobile: '', orders: '', page: 1 },
};

type Deletion = { product: 'motor' | 'cv' | 'Health'; proposal_ids: (number | undefined)[] };
type OrderDeletion = { is_active: false; ids: (number | undefined)[] };

/** After a deletion a list comes under a type of its own. That it doesn't come is no failure of the deletion. */
const askFor = <Row>(list: string, call: () => Promise<DropOffPage<Row>>, isReload = false) =>
  request({
    start: LOADING,
    call,
    success: `${list}_${isReload ? 'AFTER_DELETE_SUCCESS' : 'SUCCESS'}`,
    isBackground: isReload,
  });

const deleteProposals =
  <Row>(list: string, reload: (query: DropOffQuery) => Promise<DropOffPage<Row>>) =>
  (lead_executive: string | undefined, body: Deletion, orders = '') =>
    deleteAndReload(
      {
        start: LOADING,
        call: () => proposalsApiRouter('deleteMotorLeads', body, { lead_executive }),
        success: 'DELETE_MOTOR_LEADS_SUCCESS',
      },
      askFor(list, () => reload({ lead_executive, orders }), true),
    );

/** This service calls two-wheelers 0 and private cars 1. */
const motorProposals = (query: MotorDropOffQuery, vehicle_class: 0 | 1) =>
  orvelApiRouter<DropOffPage<MotorDropOff>>(
    'getMotorProposals',
    {},
    { ...NO_MOTOR_QUERY, vehicle_class, ...query },
  );
/** And this one, which deletes, has them the other way round. */
const motorAfterDeletion = (query: DropOffQuery, vehicle_class: 0 | 1) =>
  proposalsApiRouter<DropOffPage<MotorDropOff>>(
    'getMotorProposals',
    {},
    { ...NO_MOTOR_QUERY, vehicle_class, ...query },
  );

const TWO_WHEELER = 'GET_TWO_WHEELER_PROPOSALS';
export const getTwoWheelerProposals = (query: MotorDropOffQuery) =>
  askFor(TWO_WHEELER, () => motorProposals(query, 0));
export const deleteTwoWheelerLeads = deleteProposals(TWO_WHEELER, (query) => motorAfterDeletion(query, 1));

const PRIVATE_CAR = 'GET_PRIVATE_CAR_PROPOSALS';
export const getPrivateCarProposals = (query: MotorDropOffQuery) =>
  askFor(PRIVATE_CAR, () => motorProposals(query, 1));
export const deletePrivateCarLeads = deleteProposals(PRIVATE_CAR, (query) => motorAfterDeletion(query, 0));

const CV = 'GET_CV_PROPOSALS';
const cvProposals = (query: MotorDropOffQuery) =>
  proposalsApiRouter<DropOffPage<MotorDropOff>>('getCVProposals', {}, { ...NO_MOTOR_QUERY, ...query });
export const getCVProposals = (query: MotorDropOffQuery) => askFor(CV, () => cvProposals(query));
export const deleteCVLeads = deleteProposals(CV, cvProposals);

const HEALTH = 'GET_HEALTH_PROPOSALS';
const healthProposals = (query: HealthDropOffQuery) =>
  proposalsApiRouter<DropOffPage<HealthDropOff>>(
    'getHealthProposals',
    {},
    { ...NO_QUERY, members: '', ...query },
  );
export const getZVHealthProposalsLeads = (query: HealthDropOffQuery) =>
  askFor(HEALTH, () => healthProposals(query));
export const deleteHealthLeads = deleteProposals(HEALTH, healthProposals);

const ZV_HEALTH = 'GET_ZV_HEALTH_PROPOSALS';
const zvHealthProposals = (query: ZVHealthDropOffQuery) =>
  zvsalesApiRouter<DropOffPage<ZVHealthDropOff>>(
    'getZVHealthProposals',
    {},
    { ...NO_ZV_HEALTH_QUERY, ...query },
  );
export const getZVHealthProposals = (query: ZVHealthDropOffQuery = {}) =>
  askFor(ZV_HEALTH, () => zvHealthProposals(query));
export const deleteZVHealthLeads = (body: OrderDeletion, orders = '') =>
  deleteAndReload(
    {
      start: LOADING,
      call: () => proposalsApiRouter('deleteZVHealthLeads', body),
      success: 'DELETE_ZVHEALTH_LEADS_SUCCESS',
    },
    askFor(ZV_HEALTH, () => zvHealthProposals({ orders }), true),
  );

const ZV_LIFE = 'GET_ZV_LIFE_PROPOSALS';
const zvLifeProposals = (query: LifeOrderQuery) =>
  trivonaUAtApiRouter<DropOffPage<ZVLifeDropOff>>('getZVLifeProposals', {}, lifeOrderParams(query));
export const getZVLifeProposals = (query: LifeOrderQuery = {}) =>
  askFor(ZV_LIFE, () => zvLifeProposals(query));
export const deleteZVLifeLeads = (body: OrderDeletion) =>
  deleteAndReload(
    {
      start: LOADING,
      call: () => proposalsApiRouter('deleteZVLifeLeads', body),
      success: 'DELETE_ZVLIFE_LEADS_SUCCESS',
    },
    askFor(ZV_LIFE, () => zvLifeProposals({}), true),
  );

/** The service itself sends the link of the order's journey to the customer. */
export const shareLink = (body: { order?: number }) =>
  request({
    call: () => trivonaUAtApiRouter<{ message?: string }>('shareLink', body),
    success: 'SHARE_LINK_SUCCESS',
  });
