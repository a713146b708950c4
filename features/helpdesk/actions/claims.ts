import { request } from '../../../api/request';
import { zovimoApiRouter } from '../../../api/router';
import type { ClaimFigures } from '../slices/helpdesk';

export type ClaimRecord = {
  claim_no?: string;
  policy_no?: string;
  claim_status?: string;
  claim_registered_date?: string;
  insurer_name?: string;
  insured_customer_name?: string;
  claim_amount?: number | string;
  product_name?: string;
};
export type ClaimPage = { current?: number; next_page?: unknown; response?: ClaimRecord[] };

const keep = (type: string) => (data: unknown) => ({ type, payload: { data } });

export const getClaim = () =>
  request({
    start: 'getClaimLoading',
    call: () => zovimoApiRouter<ClaimFigures>('getClaim'),
    success: keep('getClaimSuccess'),
  });

export const getClaimStatusList = (claim_status: string, page: number) =>
  request({
    start: 'claimStatusLoading',
    call: () => zovimoApiRouter<ClaimPage>('listClaim', {}, { claim_status, page }),
    success: keep('claimStatusSuccess'),
  });

export const getSearchList = (claim_status: string, page_no: number, search_text: string) =>
  request({
    start: 'searchLoading',
    call: () => zovimoApiRouter<ClaimPage>('listSearchClaim', {}, { claim_status, page_no, search_text }),
    success: keep('searchSuccess'),
  });

export const dataReset = () => ({ type: 'reset' });
