/*
 * Creates a life proposal for a product and lets go of it again. `create` sends the body and wraps
 * the reply as `payload.data`, so the success type alone tells the proposals apart.
 */
import { request } from '../../../api/request';
import { lifeApiRouter } from '../../../api/router';
import type { ApiName } from '../../../config/apiTable';

const create = (api: ApiName<'life'>, success: string, body: object, start?: string) =>
  request({
    start,
    call: () => lifeApiRouter(api, body),
    success: (data) => ({ type: success, payload: { data } }),
  });

export const createLifePremiumProposal = (body: object) =>
  create('lifeCreateProposal', 'proposalPremium', body);
export const createSavingProposal = (body: object) =>
  create('lifeSavingCreateProposal', 'proposalSaving', body);
export const createNonPosSavingProposal = (body: object) =>
  create('lifeSavingNonPosCreateProposal', 'proposalNonPosSaving', body);
/**
 * Calls the same API as the premium proposal; it differs in its success type and in passing a
 * start type, which the other three leave out.
 */
export const createProtectionProposal = (body: object) =>
  create('lifeCreateProposal', 'proposalProtection', body, 'LIFE_VIDEO_PROCESS');

export const resetPremiumProposal = () => ({ type: 'resetPremium' });
export const resetSavingProposal = () => ({ type: 'resetSaving' });
export const resetNonPosSavingProposal = () => ({ type: 'resetnonPosSaving' });
export const resetProtectionProposal = () => ({ type: 'resetProtection' });
