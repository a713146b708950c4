import { request } from '../../../api/request';
import { zovimoApiRouter } from '../../../api/router';
import type { OldPage } from '../../transactions/slices/transactions';

export const getInspectionList = (page: number) =>
  request({
    start: 'inspection:inspectionListLooding',
    call: () => zovimoApiRouter<OldPage>('getInspection', {}, { page }),
    success: (data) => ({ type: 'inspection:inspectionList', payload: { data } }),
    failure: ({ reason }) => ({ type: 'inspection:inspectionListError', payload: { error: reason } }),
  });

export const updatedInspection = (inspection: unknown) => ({
  type: 'inspection:updateInspection',
  payload: { inspection },
});

export const updateInspection = (inspectionId: number | string, body: object) =>
  request({
    call: () => zovimoApiRouter('updateInspection', body, { inspectionId }),
    success: updatedInspection,
  });

export const resetUpdatedInspection = () => updatedInspection(null);
export const resetInspectionList = () => ({ type: 'inspection:resetInspectionList' });
