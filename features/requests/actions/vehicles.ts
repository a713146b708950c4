import { request } from '../../../api/request';
import { orvelApiRouter, zovimoApiRouter, zovimoV1ApiRouter } from '../../../api/router';
import type { CvRenewalPrefill, MakeModelRow, VahanRecord, VehicleSearchReply } from '../slices/records';

const makeModels = (call: () => Promise<MakeModelRow[]>) =>
  request({
    start: 'HELPDESK_PROCESS',
    call,
    success: 'MAKEMODEL_HELPDESK_V2',
    newestOf: 'makeModels',
    nullMeans: [],
  });

export const getMakerModel = (model = '') => makeModels(() => zovimoV1ApiRouter('makemodel', {}, { model }));

/** `vehicleClass` counts from 1, the service from 0. */
export const getMakerModelCV = (term = '', vehicleClass?: number, catagory = '') =>
  makeModels(() =>
    zovimoV1ApiRouter('makemodelCV', {}, { term, qClass: vehicleClass ? vehicleClass - 1 : '', catagory }),
  );
export const clearMakerModel = () => ({ type: 'HELPDESKV2_MAKER_CLEAR' });

/** The classes of vehicles for special uses. */
export const getVehicleClass = () =>
  request({
    start: 'HELPDESK_PROCESS',
    call: async () => {
      const { vehicle_class } = await zovimoApiRouter<{ vehicle_class?: object }>('vehicleClass');
      return Object.keys(vehicle_class ?? {}).map((name) => ({ name }));
    },
    refusal: (classes) => !classes.length,
    success: 'GET_VEHICLE_CLASS',
  });

/** Looks a registration number up in the register of vehicles. */
export const getVhnnData = (vhan_no: string) =>
  request({
    start: 'VHAN_PROCESS',
    call: () => orvelApiRouter<VahanRecord>('getVaahanDetails', {}, { vhan_no }),
    success: 'VHAN_DATA_SUCCESS',
    newestOf: 'register',
  });

/** Finds the car that the register named. */
export const getVehiclePrefill = (zv_mmv_id: number | string) =>
  request({
    start: 'MAKE_MODEL_PREFILL_PROCESS',
    call: () =>
      orvelApiRouter<VehicleSearchReply>('getVehicleSearch', {}, { product_name: 'private_car', zv_mmv_id }),
    success: 'MAKE_MODEL_PREFILL',
    nullMeans: [],
  });

/** What is known of a commercial vehicle whose policy is to be renewed. */
export const getCVPrefills = (cvRenewalId: number | string = '') =>
  request({
    start: cvPrefillProcess(),
    call: () => zovimoApiRouter<CvRenewalPrefill>('getCVPrefill', {}, { cvRenewalId }),
    success: 'GET_CV_RAISEREQUEST_PREFILLS',
  });
export const cvPrefillProcess = () => ({ type: 'GET_CV_RAISEREQUEST_PREFILLS_PROCESS' });

/** Asks for quotes for a commercial vehicle; they stand on a page of their own. */
export const createProposal = (body: object) =>
  request({
    call: () => zovimoV1ApiRouter<{ quotes_url?: string; vehicle_name?: string }>('cvcreateProposal', body),
    refusal: ({ quotes_url }) => !quotes_url,
    success: (data) => ({ type: 'proposal', payload: { data } }),
  });
