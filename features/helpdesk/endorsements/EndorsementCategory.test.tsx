import { act, fireEvent, screen } from '@testing-library/react-native';

import { asked, beginSignedIn, open, refresh, search, settle } from '../../../components/list/listTest';
import { RangeDate } from '../../../components/search/dateRange';
import { backend } from '../../../sample-backend/inProcess';
import { EndorsementCategory } from './EndorsementCategory';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

beforeEach(beginSignedIn);

const turnTo = async (tab: string) => {
  fireEvent.press(screen.getByRole('tab', { name: tab }));
  await settle();
};

test('days and number are asked for together, outlive a refresh, and belong to their tab', async () => {
  await open(EndorsementCategory);
  act(() => screen.UNSAFE_getAllByType(RangeDate)[0].props.onChange(new Date(2024, 3, 1)));
  expect(asked('motortransaction')).toHaveLength(1);
  await search('Policy No.', '12/34');
  await refresh();
  await settle();
  const wanted = { page: '1', startDate: '2024-04-01', endDate: '', query: '12/34' };
  expect(asked('motortransaction').slice(1)).toMatchObject([wanted, wanted]);
  await turnTo('CV');
  expect(screen.getAllByText(/\(CV\)/)).not.toHaveLength(0);
  await turnTo('Motor');
  expect(asked('motortransaction').at(-1)).toMatchObject({ startDate: '', query: '' });
});

test('third party: commercial vehicles stay out, and the list goes on until there is something to see', async () => {
  const row = (id: number, is_cv?: boolean) => ({ id, policy_number: `P${id}`, is_cv });
  await open(EndorsementCategory);
  backend.control.next('tpTransaction', {
    status: 200,
    body: { current: 1, next: 'more', results: [row(1, true), row(2)] },
  });
  backend.control.next('tpTransaction', { status: 200, body: { current: 2, results: [row(3, false)] } });
  await turnTo('SATP');
  expect(screen.getAllByText(/^Policy No: /)).toHaveLength(1);
  expect(screen.getByText('P3')).toBeTruthy();
});
