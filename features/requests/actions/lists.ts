import { request } from '../../../api/request';
import { transactionsApiRouter, zovimoApiRouter } from '../../../api/router';
import type { MotorPolicyRecord } from '../../transactions/slices/rows';
import type { OldPage } from '../../transactions/slices/transactions';
import type { PolicyIssuanceTicketPage } from '../slices/records';

const requestList =
  (request_status: boolean, success: string) =>
  (page = 1, is_quotation_queue = true, { isBackground = false } = {}) =>
    request({
      start: 'GET_POLICY_OPEN_PENDING',
      call: () =>
        transactionsApiRouter<PolicyIssuanceTicketPage>(
          'getPolicyHelpDeskList',
          {},
          { page, request_status, is_quotation_queue },
        ),
      success,
      isBackground,
    });

/** Requests for quotations, or those that are paid directly; still open here, done with below. */
export const getPolicyOpenRequest = requestList(false, 'GET_POLICY_OPEN_SUCCESS');
export const getPolicyCloseRequest = requestList(true, 'GET_POLICY_CLOSE_SUCCESS');
export const clearPolicy = () => ({ type: 'GET_POLICY_CLOSE_CLEAR' });

/** The partner's motor policies, on which he can raise a claim. */
export const fetchRequestMotorTransaction = (
  exec_code: string | undefined,
  page = 1,
  query = '',
  { isBackground = false } = {},
) =>
  request({
    start: 'GET_MOTOR_TRANSACTION_PENDING',
    call: () =>
      zovimoApiRouter<OldPage<MotorPolicyRecord>>(
        'motortransaction',
        {},
        { exec_code, page, query, startDate: '', endDate: '' },
      ),
    success: 'GET_MOTOR_TRANSACTION_SUCCESS',
    isBackground,
  });
export const clearMotor = () => ({ type: 'GET_MOTOR_TRANSACTION_CLEAR' });
