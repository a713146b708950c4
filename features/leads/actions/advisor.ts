import { errorHandler } from '../../../api/failure';
import { request } from '../../../api/request';
import { advisorApiRouter } from '../../../api/router';
import type { ApiName } from '../../../config/apiTable';
import { alert } from '../../../platform/alert';
import type { Thunk } from '../../../store';
import type { AdvisorCase, AdvisorCasePage, AdvisorOptionLists } from '../slices/advisor';

/** `date` as YYYY-MM-DD; an empty date or status asks for all. */
export const fetchPatnerHistory = (
  partner_code: string | undefined,
  date: string,
  status: string,
  current_page: number,
  { isBackground = false } = {},
) =>
  request({
    start: 'PARTNER_HISTORY_PROCESS',
    call: () =>
      advisorApiRouter<AdvisorCasePage>('caselist', {}, { partner_code, date, status, current_page }),
    success: (data) => ({ type: 'PARTNER_HISTORY_SUCCESS', payload: { data } }),
    isBackground,
  });

/** The statuses, remarks and reasons that the partner can choose from. */
export const optionList = () =>
  request({
    call: () => advisorApiRouter<AdvisorOptionLists>('optionlist'),
    success: (data) => ({ type: 'OPTION_LIST_SUCCESS', payload: { data } }),
    isBackground: true,
  });

type CaseId = AdvisorCase['case_id'];

/** Changes a case and shows what the service says to it. Done, and no longer busy, with the partner's "Ok". */
const change =
  (
    name: 'UPDATE_REMARKS' | 'CALL_CONNECT',
    api: ApiName<'advisor'>,
    body: object,
    receiver?: string,
  ): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request<{ message?: string } | null>({
        start: `${name}_PROCESS`,
        call: () => advisorApiRouter(api, body),
        ignoresReply: true,
      }),
    );
    if (reply === undefined) return false;
    const told = errorHandler(reply?.message);
    const message = told ? [told, receiver].filter(Boolean).join(' ') : 'Submitted successfully';
    await new Promise<void>((resolve) =>
      alert('', message, [{ text: 'Ok', style: 'cancel', onPress: () => resolve() }], { cancelable: false }),
    );
    dispatch({ type: `${name}_SUCCESS` });
    return true;
  };

/** A reason for which a call is cancelled goes out as a remark too. */
export const fetchUpdateRemark = (case_id: CaseId, remark: string) =>
  change('UPDATE_REMARKS', 'updateRemark', { case_id, remark });

/** `call_sid` names the call that the note is about; it is empty for a case without calls. */
export const updateNotes = (case_id: CaseId, call_sid: string, notes: string) =>
  change('UPDATE_REMARKS', 'updateNotes', { case_id, call_sid, notes });

/** Has the service connect the partner with the customer. */
export const connectCall = (case_id: CaseId) => change('CALL_CONNECT', 'callBack', { case_id }, 'customer');
