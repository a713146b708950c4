import { fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { asked, beginSignedIn, open, settle } from '../../../components/list/listTest';
import * as sharing from '../../../platform/share';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import * as navigation from '../../../utils/navigation';
import { TwoWheelerLeads } from './motorScreens';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
const lastAsked = () => asked('getMotorProposals').at(-1);

beforeEach(beginSignedIn);

test('the filter goes out as the service wants it, and a search keeps it', async () => {
  await open(TwoWheelerLeads);
  expect(lastAsked()).toMatchObject({ day: 'All', coverage_type: '', action: '', customer_name: '' });

  press('Filter');
  for (const choice of ['Last 30 Days', 'Plan Type', 'SATP', 'Comprehensive', 'Actions', 'Failure', 'Apply'])
    press(choice);
  await settle();
  const filter = {
    day: '30',
    custom_dates: '',
    coverage_type: 'third_party,comprehensive',
    action: 'failure',
  };
  expect(lastAsked()).toMatchObject(filter);

  fireEvent.changeText(screen.getByLabelText('Search Customer Name'), ' Asha Rani Devi ');
  press('Search');
  await settle();
  expect(lastAsked()).toMatchObject({ ...filter, customer_name: 'Asha,Rani Devi', page: '1' });
  expect(screen.getByText(/^Sorry, we couldn't find any leads/)).toBeTruthy();
});

test('a journey is opened and shared by its link; one that has expired says so', async () => {
  const navigate = jest.spyOn(navigation, 'navigate').mockReturnValue();
  const share = jest.spyOn(sharing, 'share').mockResolvedValue();
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  backend.control.pageSize = 5;
  await open(TwoWheelerLeads);
  const rows = store.getState().app.proposals.twoWheelerleads!.results!;
  const buttons = screen.getAllByLabelText(/^(Quote Drop Off|Proposal Drop Off|Pay Now|Failed)$/);
  const shares = screen.getAllByLabelText(/^Share the journey/);

  fireEvent.press(buttons[0]);
  fireEvent.press(shares[0]);
  expect(navigate).toHaveBeenCalledWith('WebView', { title: '', url: expect.stringMatching(/^http/) });
  expect(share).toHaveBeenCalledWith({ url: expect.stringMatching(/^http/) });
  expect(alert).not.toHaveBeenCalled();

  const expired = rows.findIndex(({ action }) => !action);
  fireEvent.press(buttons[expired]);
  fireEvent.press(shares[expired]);
  expect(alert).toHaveBeenCalledTimes(2);
  expect([navigate, share].map((call) => call.mock.calls.length)).toEqual([1, 1]);
});
