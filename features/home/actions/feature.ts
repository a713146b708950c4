import { request } from '../../../api/request';
import { amsApiRouter, zovimoApiRouter } from '../../../api/router';
import {
  type ConsentContract,
  type ConsentStatus,
  contract,
  enabledFeature,
  fetch,
  partnerRenewalData,
  type PartnerRenewal,
  PATNER_RENEWAL_PROCESS,
  update,
} from '../slices/feature';

export const featureEnabledWhatsUp = (whatsapp_notification_enabled: boolean) =>
  request({
    call: () => amsApiRouter('enableWhatsUp', { whatsapp_notification_enabled }),
    success: enabledFeature,
  });

type Documents = { consent_doc: number[] };

export const getConsentContract = ({ consent_doc }: Documents) =>
  request({
    call: () => amsApiRouter<ConsentContract>('consentContract', { consent_doc }),
    success: contract,
  });

const keepStatus = (status: ConsentStatus) => [fetch(status), update(status)];

export const fetchUserConsentStatus = ({ consent_doc }: Documents) =>
  request({
    call: () => amsApiRouter<ConsentStatus>('fetchUserConsentStatus', { consent_doc }),
    success: keepStatus,
    isBackground: true,
  });

export const updateUserConsent = (body: {
  platform: string;
  consent_details: { consent_doc: number; is_accepted: boolean }[];
}) =>
  request({
    call: () => amsApiRouter<ConsentStatus>('updateUserConsent', body),
    success: keepStatus,
  });

export const partnerRerewal = (executive_code: string | undefined) =>
  request({
    start: PATNER_RENEWAL_PROCESS,
    call: () => zovimoApiRouter<PartnerRenewal>('renewalDetail', {}, { executive_code }),
    success: partnerRenewalData,
    isBackground: true,
  });
