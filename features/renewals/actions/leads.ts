import { request } from '../../../api/request';
import { type UrlParams, zovimoApiRouter, zovimoV1ApiRouter } from '../../../api/router';
import type { ApiName } from '../../../config/apiTable';
import { updateMessage } from '../../../store/common/plain';
import * as leads from '../slices/leads';

type Api = ApiName<'zovimo'>;
type Code = string | undefined;

const fill = (type: string, field: leads.LeadsField) => (reply: unknown) => ({
  type,
  payload: { [field]: reply },
});

/** One request whose reply fills a field of the slice. */
const fetch = <Reply>(api: Api, type: string, field: leads.LeadsField, params: UrlParams) =>
  request({
    call: () => zovimoApiRouter<Reply>(api, {}, params),
    success: fill(type, field),
    nullMeans: [] as Reply,
  });

/** The renewals that fall due in a window of two days, YYYY-MM-DD. */
const renewals =
  <Row>(api: Api, type: string, field: leads.LeadsField) =>
  (
    executive: Code,
    start_date: string,
    end_date: string,
    query: string,
    filterdata: string | readonly string[],
    page: number,
  ) =>
    fetch<leads.OlderRenewals<Row>>(api, type, field, {
      executive,
      start_date,
      end_date,
      query,
      filterdata,
      page,
    });

export const fetchRenewals = renewals<leads.LegacyMotorRenewal>(
  'fetchRenewals',
  leads.SUCCESS_RENEWALS,
  'renewalsTransaction',
);
export const getLegacyHealthRenewals = renewals<leads.LegacyHealthRenewal>(
  'healthRenewals',
  leads.SUCCESS_HEALTH_RENEWALS,
  'renewalsHealth',
);
export const getLifeRenewals = renewals<leads.LegacyLifeRenewal>(
  'lifeRenewals',
  leads.SUCCESS_LIFE_RENEWALS,
  'renewalsLife',
);
export const getCvRenewals = renewals<unknown>('cvrenewals', leads.SUCCESS_CV_RENEWALS, 'renewalsCv');

export const getPreviouslyLost = (
  executive: Code,
  start_date: string,
  end_date: string,
  query: string,
  filterdata: string | readonly string[],
) =>
  fetch('previouslyLost', leads.SUCCESS_PREVIOUSLY_LOST, 'previouslyLost', {
    executive,
    start_date,
    end_date,
    query,
    filterdata,
  });
export const getPreviouslyQuote = (executive: Code, id: number | string) =>
  fetch('quoteLink', leads.SUCCESS_QUOTE_LOST, 'previouslyQuote', { executive, id });
export const fetchMotorLeads = (exec_code: Code) =>
  fetch('motorLeads', leads.SUCCESS_MOTOR_LEADS, 'motorLeads', { exec_code });

export const fetchLifeInsurance = (search: string, page: number, startdate: string, enddate: string) =>
  fetch('lifeInsurance', leads.SUCCESS_LIFE_INSURANCE, 'lifeInsurance', { search, page, startdate, enddate });
export const getSavedQuotesMotor = (startdate: string, enddate: string, search_query: string, page: number) =>
  fetch('savedQuotesMotor', leads.SUCCESS_SAVED_QUOTES_MOTOR, 'savedQuotes', {
    startdate,
    enddate,
    search_query,
    page,
  });
export const resetSavedQuotesMotorData = () => fill(leads.SUCCESS_SAVED_QUOTES_MOTOR, 'savedQuotes')(null);

const savedQuotes =
  (api: Api, type: string, field: leads.LeadsField) =>
  (executive: Code, search: string, page: number, startdate: string, enddate: string) =>
    fetch(api, type, field, { executive, search, page, startdate, enddate });
export const fetchhealthSaveQuote = savedQuotes('healthSaveQuote', leads.SUCCESS_HEALTH_SAVE, 'healthSave');
export const getLifeSaveQuote = savedQuotes('lifeSaveQuote', leads.SUCCESS_LIFE_SAVE, 'lifeSaveQuote');

const deletion = (api: Api, type: string, field: leads.LeadsField) => (executive: Code, quotes: object) =>
  request({
    call: () => zovimoApiRouter(api, quotes, { executive, executive_code: executive }),
    success: fill(type, field),
    ignoresReply: true,
  });
export const fetchhealthDeleteQuote = deletion(
  'healthDeleteQuote',
  leads.SUCCESS_HEALTH_DELETE,
  'healthDelete',
);
export const lifeQuoteDelete = deletion('lifeDeleteQuote', leads.SUCCESS_LIFE_DELETE, 'lifeDeleteQuote');
export const deleteSavedQuotesMotor = deletion(
  'savedQuotesMotorDelete',
  leads.SUCCESS_DELETE_SAVED_QUOTES,
  'deleteSavedQuotes',
);

/** Mails a customer his quotes. */
const mail = (call: () => Promise<unknown>) =>
  request({
    call,
    success: () => updateMessage('Successfully sent email to customer!!'),
    ignoresReply: true,
  });
export const submitAcceptedLeadEmailQuotes = (id: number | string) =>
  mail(() => zovimoV1ApiRouter('acceptedLeadEmail', {}, { id }));
export const submitRPAEmailQuotes = (id: number | string, uuid: string) =>
  mail(() => zovimoApiRouter('rpaLeadsEmailQuotes', {}, { id, uuid }));
