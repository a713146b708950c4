import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { showToast } from '../../../utils/toast';
import * as lists from './lists';
import * as submit from './submit';
import * as vehicles from './vehicles';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../utils/toast', () => ({ showToast: jest.fn() }));

const { control, signIn } = backend;
const slice = () => store.getState().app.helpdeskV2;

let partner_code: string;
beforeEach(() => {
  control.reset();
  jest.mocked(showToast).mockClear();
  const session = signIn();
  partner_code = session.user.executive_code!;
  store.dispatch({ type: 'user:loginSuccess', payload: { data: session } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token: session.token } });
});

const quotation = { product: 1, business_type: 3, coverage_type: 1, is_quotation_ticket: true };

test('a raised quotation request stands on top of the open ones', async () => {
  const reply = await store.dispatch(submit.submitRaiseQuotation({ partner_code, ...quotation }));
  expect(reply).toMatch(/^Ticket \d+ created$/);
  expect(slice().type).toBe('RAISE_QUOTATION');
  expect(showToast).toHaveBeenCalledWith('success', 'Ticket Raised Successfully');
  const page = await store.dispatch(lists.getPolicyOpenRequest());
  expect(page?.data?.[0]).toMatchObject({ id: Number(/\d+/.exec(String(reply))![0]), business_type: 3 });
  expect(slice().policyOpenData).toBe(page);
});

test('any other good answer raises it too, without a toast', async () => {
  control.next('createTicketsV2', { status: 200, body: { id: 4 } });
  expect(await store.dispatch(submit.submitRaiseQuotation({}))).toBeDefined();
  expect(slice().type).toBe('RAISE_QUOTATION');
  expect(showToast).not.toHaveBeenCalled();
});

test('lists ask for their page, their queue and what is done with', async () => {
  await store.dispatch(lists.getPolicyCloseRequest(2, false));
  expect(control.calls.at(-1)!.params).toMatchObject({
    page: '2',
    is_quotation_queue: 'false',
    request_status: 'true',
  });
  expect(slice().policyCloseData).toMatchObject({ page: 2 });
  store.dispatch(lists.clearPolicy());
  expect(slice()).toMatchObject({ policyOpenData: null, policyCloseData: null });
});

test('a claim stands after any good status, with or without a number', async () => {
  const claim = {
    ...{ partner_code, queue: 'claims', description: 'A', policy_number: '12/34' },
    ...{ claims_issue_type: '1', claims_sub_issue_type: '2' },
  };
  const reply = await store.dispatch(submit.submitInspection(claim));
  expect(slice().inspectionTicketId).toBe(reply!.ticket_id);
  control.next('createTickets', { status: 200, body: {} });
  expect(await store.dispatch(submit.submitInspection(claim))).toEqual({});
  expect(slice().inspectionTicketId).toBe('');
});

test.each([
  [1, '', '0'],
  [2, '', '1'],
  [3, 'Ambulance', '2'],
  [undefined, '', ''],
])('the class %s of commercial vehicles has its own number in a search', async (given, catagory, qClass) => {
  const rows = await store.dispatch(vehicles.getMakerModelCV('', given, catagory));
  expect(control.calls.at(-1)!.params).toMatchObject({ qClass, catagory });
  expect(slice().modelMaker).toBe(rows);
  expect(rows!.length).toBeGreaterThan(0);
});

test('the classes for special uses come by name; without any the last ones stay', async () => {
  const classes = await store.dispatch(vehicles.getVehicleClass());
  expect(classes).toContainEqual({ name: 'Ambulance' });
  control.next('vehicleClass', { status: 200, body: {} });
  expect(await store.dispatch(vehicles.getVehicleClass())).toBeUndefined();
  expect(slice().vehicleClassList).toBe(classes);
});

test('what a renewal brings along goes with the next failure', async () => {
  const prefill = await store.dispatch(vehicles.getCVPrefills(7));
  expect(slice().cvRaiseRequestPrefill).toBe(prefill);
  control.fail('getVaahanDetails');
  await store.dispatch(vehicles.getVhnnData('MH12AB1234'));
  expect(slice().cvRaiseRequestPrefill).toBeNull();
});
