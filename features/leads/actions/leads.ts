import { request } from '../../../api/request';
import { leadsApiRouter, telwaApiRouter, zovimoApiRouter, zvPellarApiRouter } from '../../../api/router';
import { share } from '../../../platform/share';
import { downloadFile, whileLoading } from '../../../services/downloads';
import type { Thunk } from '../../../store';
import { showModal } from '../../../store/common/plain';
import { showToast } from '../../../utils/toast';
import type {
  CrmLead,
  LeadInsurer,
  LeadMeeting,
  LeadMeetings,
  LeadNote,
  LeadPlan,
  LeadRecommendation,
  LeadsPage,
} from '../slices/leadsV2';
import { deleteAndReload } from './deletion';

const LOADING = 'LEAD_PROCESS';

export type LeadsQuery = {
  page?: number;
  searchQuery?: string;
  potential?: number | string;
  status?: number | string;
  source?: number | string;
};

const askForLeads = ({ searchQuery = '', ...query }: LeadsQuery) =>
  leadsApiRouter<LeadsPage>(
    'getLeads',
    {},
    { page: 1, search_query: searchQuery, potential: '', status: '', source: '', ...query },
  );
const countOf = ({ count }: LeadsPage) => ({ type: 'GET_LEADS_COUNT', payload: count ?? null });

export const clearLeads = () => ({ type: 'CLEAR_LEADS' });

/** A first page that nothing narrows also tells how many leads there are. */
export const getLeads = (query: LeadsQuery = {}, { isBackground = false } = {}) => {
  const { page = 1, ...narrowing } = query;
  const isWhole = page === 1 && !Object.values(narrowing).some(Boolean);
  return request({
    start: LOADING,
    call: () => askForLeads(query),
    success: (reply) => [{ type: 'GET_LEADS', payload: reply }, isWhole && countOf(reply)],
    isBackground,
  });
};

/**
 * The first page after a change of the lead book. That it doesn't come is no failure of the change.
 * The mark, at the start and with the page, tells the list below the form that this isn't a page of its own.
 */
const reloadLeads = (isAfterSave: boolean) =>
  request({
    start: { type: LOADING, isAfterSave },
    call: () => askForLeads({}),
    success: (reply) => [{ type: 'GET_LEADS', payload: reply, isAfterSave }, countOf(reply)],
    isBackground: true,
  });

export const getLeadsCount = () =>
  request({ start: LOADING, call: () => askForLeads({}), success: countOf, isBackground: true });

const askForInsurers = (product_type: string) =>
  zovimoApiRouter<LeadInsurer[]>('leadInsurers', {}, { product_type });

/** Every insurer that a form can offer. */
export const getAllInsurers = ({ isBackground = false } = {}) =>
  request({
    start: LOADING,
    call: () => askForInsurers(''),
    success: 'GET_LEAD_INSURERS_ALL',
    refusal: (reply) => !Array.isArray(reply),
    isBackground,
  });

export const getInsurers = ({ product_type = '' }) =>
  request({
    start: LOADING,
    call: () => askForInsurers(product_type),
    success: 'GET_LEAD_INSURERS',
    refusal: (reply) => !Array.isArray(reply),
    newestOf: 'insurers of a lead',
  });

export const getInsurersPlan = ({ insurer = '', lob = '' }: Record<string, number | string>) =>
  request({
    start: LOADING,
    call: () => leadsApiRouter<LeadPlan[]>('getPlan', {}, { insurer, lob }),
    success: 'GET_LEAD_PLANS',
    refusal: (reply) => !Array.isArray(reply),
    newestOf: 'plans of a lead',
  });

const NOT_UNIQUE =
  "{'non_field_errors': [ErrorDetail(string='The fields line_of_business, mobile and partners must make a unique set.', code='invalid')]}";

/** An answer without a message is a success when it names the lead that was saved. */
function refusalOf({ msg, lead_id }: LeadRecommendation) {
  if (msg === '' || (msg == null && lead_id)) return undefined;
  return lead_id && msg !== NOT_UNIQUE ? msg : 'Lead is already created from this mobile number';
}

/** Tells the list that it has missed a change. */
export const LEADS_OUTDATED = 'LEADS_OUTDATED';

/** The list is loaded again, but the form needn't wait for that. */
const reloadAfterSave =
  ({ recommendation_data }: LeadRecommendation): Thunk<Promise<void>> =>
  async (dispatch) => {
    const page = await dispatch(reloadLeads(true));
    if (!page) dispatch({ type: LEADS_OUTDATED });
    else if (!recommendation_data) showToast('error', 'No recommendation available');
  };

const save = (call: () => Promise<LeadRecommendation>) =>
  request({
    start: LOADING,
    call,
    refusal: refusalOf,
    success: (reply) => [{ type: 'ADD_LEAD', payload: reply }, reloadAfterSave(reply)],
  });

type LeadFields = Partial<Omit<CrmLead, 'id' | 'line_of_business'>> & { line_of_business?: number | string };

/** With a `lead_id` it saves a lead that the service knows. */
export const addLead = (lead: LeadFields & { lead_id?: number }) =>
  save(() => leadsApiRouter('addLead', lead));

export const updateLead = (change: { lead_id: number; mobile?: string; data_to_update: LeadFields }) =>
  save(() => leadsApiRouter('updateLead', change));

export const deleteLeads =
  (ids: number[]): ReturnType<typeof deleteAndReload<LeadsPage>> =>
  async (dispatch) => {
    const deleted = await dispatch(
      deleteAndReload(
        { start: LOADING, call: () => leadsApiRouter('deleteLeads', ids), success: 'DELETE_LEADS' },
        reloadLeads(false),
      ),
    );
    if (deleted) showToast('success', 'Lead(s) deleted successfully');
    return deleted;
  };

export const scheduleMeeting = (
  meeting: Pick<
    LeadMeeting,
    'meeting_address' | 'meeting_agenda' | 'meeting_datetime' | 'meeting_type' | 'leads_id' | 'meeting_id'
  >,
) =>
  request({
    start: LOADING,
    call: () => leadsApiRouter('meetingSchedule', meeting),
    success: () => [
      { type: 'SCHEDULE_MEETING' },
      showModal('TOPSNACKBAR', { show: true, message: 'Meeting schedule successfully.' }),
    ],
    ignoresReply: true,
  });

/** The lead's page tells itself when these two don't come. */
export const getMeeting = (leadId: number | '' = '') =>
  request({
    start: LOADING,
    call: () => leadsApiRouter<LeadMeetings>('getMeetings', {}, { leadId }),
    success: 'GET_MEETINGS',
    isBackground: true,
  });

export const getNotes = (leadId: number | '' = '') =>
  request({
    start: LOADING,
    call: () => leadsApiRouter<LeadNote[]>('getNotes', {}, { leadId }),
    success: 'GET_NOTES',
    nullMeans: [],
    isBackground: true,
  });

export const setNotes = (note: { notes_content: string; partner_lead: number }) =>
  request({
    start: LOADING,
    call: () => leadsApiRouter('setNotes', note),
    success: () => ({ type: 'SET_NOTES' }),
    ignoresReply: true,
  });

type Report = { telwaId?: string | number; lob?: string; lead_id?: number };

/** Asks for a lead's report and meanwhile tells the advisors' platform of it. */
const getReport =
  (
    type: 'download' | 'share',
    { telwaId = '', lob = '', lead_id }: Report,
  ): Thunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const report = dispatch(
      request({
        call: () => telwaApiRouter<{ pdf_url?: string }>('downloadRecommendation', {}, { telwaId, lob }),
        refusal: ({ pdf_url }) => !pdf_url,
        // A second tap can come before the progress dialog covers the button.
        newestOf: 'report of a lead',
      }),
    );
    if (lead_id && lob)
      void dispatch(
        request({
          call: () => zvPellarApiRouter('recommendationNotification', { type, lead_id, product: lob }),
          ignoresReply: true,
          isBackground: true,
        }),
      );
    return (await report)?.pdf_url;
  };

export const downloadRecommendations =
  (telwaId?: string | number, lob?: string, lead_id?: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    await downloadFile(await whileLoading(dispatch(getReport('download', { telwaId, lob, lead_id }))));
  };

const BLANKS = ' '.repeat(4);
const messageOf = (customerName: string, pdf_url: string) =>
  [
    `Hi ${customerName},`,
    BLANKS,
    "Hope you're doing well! 😊",
    "Please find your personalized *Life & Health Insurance Recommendation Report* attached. We've carefully reviewed your needs to ensure you and your loved ones are well-protected.",
    BLANKS,
    "This report outlines the best-suited options for your current stage of life, along with key benefits and coverage details. If you have any questions or would like to discuss further, I'm just a message away!",
    BLANKS,
    "Let's secure your future with the right protection.",
    BLANKS + BLANKS,
    '*Your personalised report:*',
    '',
    pdf_url,
    '',
    '',
    'Warm regards,',
    BLANKS,
    'Team Zovimo',
  ].join('\n');

export const shareRecommendations =
  (telwaId?: string | number, customerName = '', lob?: string, lead_id?: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    const pdf_url = await whileLoading(dispatch(getReport('share', { telwaId, lob, lead_id })));
    if (!pdf_url) return;
    await share({ message: messageOf(customerName, pdf_url) });
  };
