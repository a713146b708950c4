import { request } from '../../../api/request';
import { zovimoApiRouter } from '../../../api/router';
import type { LeadInsurer } from '../slices/leadsV2';

/** Every insurer that a form can offer. */
export const getAllInsurers = () =>
  request({
    start: 'LEAD_PROCESS',
    call: () => zovimoApiRouter<LeadInsurer[]>('leadInsurers', {}, { product_type: '' }),
    success: 'GET_LEAD_INSURERS_ALL',
    refusal: (reply) => !Array.isArray(reply),
  });
