import { request } from '../../../api/request';
import { amsApiRouter, zovimoApiRouter } from '../../../api/router';
import type { Thunk } from '../../../store';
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
    ignoresReply: true,
  });

type Documents = { consent_doc: number[] };

export const getConsentContract = ({ consent_doc }: Documents) =>
  request({
    call: () => amsApiRouter<ConsentContract>('consentContract', { consent_doc }),
    success: contract,
  });

const keepStatus = (status: ConsentStatus) => [fetch(status), update(status)];
/** An older status must not undo the acceptance that followed it. */
const newestOf = 'consent';
/** The partner's terms and his communication preferences. */
export const POS_DOCUMENTS = { consent_doc: [2, 1] };

export const fetchUserConsentStatus = ({ consent_doc }: Documents) =>
  request({
    call: () => amsApiRouter<ConsentStatus>('fetchUserConsentStatus', { consent_doc }),
    success: keepStatus,
    isBackground: true,
    newestOf,
  });

export const updateUserConsent =
  (body: {
    platform: string;
    consent_details: { consent_doc: number; is_accepted: boolean }[];
  }): Thunk<Promise<ConsentStatus | undefined>> =>
  (dispatch, getState) => {
    const known = getState().app.feature.fetch_user_consent.data ?? {};
    return dispatch(
      request({
        // The home tab asks the partner for as long as a status says that his consent is missing: while this runs, none does.
        start: fetch({}),
        call: () => amsApiRouter<ConsentStatus>('updateUserConsent', body),
        success: keepStatus,
        failure: () => [fetch(known), fetchUserConsentStatus(POS_DOCUMENTS)],
        newestOf,
      }),
    );
  };

export const partnerRerewal = (executive_code: string | undefined) =>
  request({
    start: PATNER_RENEWAL_PROCESS,
    call: () => zovimoApiRouter<PartnerRenewal>('renewalDetail', {}, { executive_code }),
    success: partnerRenewalData,
    isBackground: true,
  });
