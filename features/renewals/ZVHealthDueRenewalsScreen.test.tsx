import { fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { asked, beginSignedIn, filter, open, search, settle } from '../../components/list/listTest';
import { staticUrl } from '../../config/staticUrl';
import { alert } from '../../platform/alert';
import { backend } from '../../sample-backend/inProcess';
import { store } from '../../store';
import { navigate } from '../../utils/navigation';
import { ZVHealthDueRenewalsScreen } from './ZVHealthDueRenewalsScreen';

jest.mock('../../platform/http', () => jest.requireActual('../../sample-backend/inProcess'));
jest.mock('../../platform/alert', () => ({ alert: jest.fn() }));
jest.mock('../../services/downloads', () => ({ downloadFile: jest.fn() }));
jest.mock('../../utils/navigation', () => ({
  ...jest.requireActual('../../utils/navigation'),
  navigate: jest.fn(),
}));

const { control } = backend;
const last = () => asked('getZVHealthRenewal').at(-1);
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
/** What the page was opened with, its address cut down to the query. */
const opened = () => {
  const [route, params] = jest.mocked(navigate).mock.lastCall as [string, Record<string, unknown>];
  return { ...params, route, url: String(params.url).replace(staticUrl.Zv_Health_Renewal, '') };
};

beforeEach(beginSignedIn);

test('the filters begin with nothing chosen, and the tabs have dates of their own', async () => {
  await open(ZVHealthDueRenewalsScreen);
  expect(last()).toMatchObject({ isDue: '', created_at: '', due_date: '', insurer_Name: '' });
  await search('Customer Name', ' Gupta & Sons ');
  expect(last()).toMatchObject({ customer_name: 'Gupta & Sons' });

  press('Missed');
  await settle();
  expect(last()).toMatchObject({ isDue: 'missed', created_at: '', customer_name: '' });
  expect(asked('getZVHealthRenewalInsurer')).toHaveLength(2);
  await filter('Past 40 days', 'Kaveri Insurance');
  const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');
  expect(last()).toMatchObject({
    created_at: day(-40),
    due_date: day(0),
    insurer_Name: 'Kaveri Insurance',
  });
});

test('a renewal opens our own site with the session and the whole policy number', async () => {
  const results = [{ id: 1, policy_no: 'ZV/1&renewal_type=x#2', remark: 'Buy_Now' }, { id: 2 }];
  const { token } = store.getState().app.user.auth.data!;
  control.fail('getZVHealthRenewal', 200, { results: results.slice(0, 1) });
  await open(ZVHealthDueRenewalsScreen);
  press('Renew Now');
  const policy = 'ZV/1%26renewal_type%3Dx%232';
  const form = { route: 'HealthWeb', title: 'Renewals', method: 'POST', body: { token } };
  expect(opened()).toMatchObject({ ...form, url: `${policy}&renewal_type=renewal` });
  expect(opened()).not.toHaveProperty('onBackToHome');
  press('Upgrade');
  expect(opened()).toMatchObject({ ...form, url: `${policy}&renewal_type=upgrade` });

  control.fail('getZVHealthRenewal', 200, { results });
  press('Missed');
  await settle();
  press('Buy Now');
  const [startAfresh, yes] = jest.mocked(alert).mock.lastCall![2]!;
  for (const [button, same] of [
    [startAfresh, 'False'],
    [yes, 'True'],
  ] as const) {
    button.onPress!();
    const url = `${policy}&renewal_type=missed&same_details=${same}`;
    expect(opened()).toMatchObject({ ...form, url, onBackToHome: true });
  }
  press('Know More');
  expect(jest.mocked(alert).mock.lastCall![1]).toMatch(/Fresh policy can not be issued/);
  expect(navigate).toHaveBeenCalledTimes(4);
});
