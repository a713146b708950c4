import { act, fireEvent, screen } from '@testing-library/react-native';

import { asked, beginSignedIn, open, refresh, settle } from '../../../components/list/listTest';
import { backend } from '../../../sample-backend/inProcess';
import { downloadFile } from '../../../services/downloads';
import { store } from '../../../store';
import { navigate } from '../../../utils/navigation';
import type { PolicyIssuanceTicket } from '../slices/records';
import { ShowOpenRequest, ShowResolveRequest } from './requestScreens';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../services/downloads', () => ({ downloadFile: jest.fn() }));
jest.mock('../../../utils/navigation', () => ({
  ...jest.requireActual('../../../utils/navigation'),
  navigate: jest.fn(),
}));

const { control } = backend;
beforeEach(beginSignedIn);

const answer = (...data: Partial<PolicyIssuanceTicket>[]) =>
  control.next('getPolicyHelpDeskList', { status: 200, body: { page: 1, total_page: 1, data } });
const extended = { policy_issuance_motor_vehicle_name: 'A car', policy_issuance_cv_vehicle_name: 'A lorry' };
const issued = { followup_title: 'Policy Issued', attached_attachments: [{ file: 'https://files/1.pdf' }] };

test('a card shows the number, the vehicle and the last status, and opens its request', async () => {
  const row = {
    ...{ id: 5, product: 2, business_type: 1, policy_issuance_extended: extended },
    ...{ chassis_number: 'MA31', registration_number: 'MH12AB1234' },
    followups: [issued, { followup_title: 'Additional Demand' }],
  };
  answer(row, { id: 6, product: 1, business_type: 3, registration_number: 'KA01' });
  await open(ShowOpenRequest);
  ['Chassis No.', 'MA31', 'A lorry', 'Registration No.', 'KA01'].forEach((text) => screen.getByText(text));
  expect(screen.getByText('Additional Demand')).toHaveStyle({ color: '#dc3545' });
  fireEvent.press(screen.getByText('MA31'));
  expect(navigate).toHaveBeenCalledWith('RequestDetailsOpenOffLine', { item: row });
});

test('only an issued policy whose file is there can be downloaded, from the resolved list', async () => {
  answer(
    { id: 1, followups: [issued] },
    { id: 2, followups: [{ followup_title: 'Policy Issued' }] },
    { id: 3 },
  );
  await open(ShowResolveRequest);
  fireEvent.press(screen.getByLabelText('Download policy'));
  expect(downloadFile).toHaveBeenCalledWith('https://files/1.pdf');
  expect(navigate).not.toHaveBeenCalledWith('RequestDetailsOffLine', expect.anything());
  screen.unmount();
  answer({ id: 1, followups: [issued] });
  await open(ShowOpenRequest);
  expect(screen.queryByLabelText('Download policy')).toBeNull();
});

test('the open list takes further pages, and starts anew when it is pulled or a request was answered', async () => {
  await open(ShowOpenRequest);
  refresh();
  await settle();
  act(() => void store.dispatch({ type: 'SUBMIT_FOLLOWUP_TICKET_SUCCESS', payload: {} }));
  await settle();
  const calls = asked('getPolicyHelpDeskList');
  expect(calls.map(({ page }) => page)).toEqual(['1', '2', '1', '2', '1', '2']);
  calls.forEach((call) =>
    expect(call).toMatchObject({ is_quotation_queue: 'true', request_status: 'false' }),
  );
});
