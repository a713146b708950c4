import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import type { ProfileUser } from '../../auth/slices/user';
import { useAadhaarCheck } from './useAadhaarCheck';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const record = (profile: ProfileUser['userprofile']): ProfileUser => ({
  first_name: 'Asha',
  userprofile: { aadhar_number: '999900001111', ...profile },
});
const open = () => renderHook(useAadhaarCheck, { wrapper, initialProps: record({}) });

beforeEach(() => {
  const data = backend.signIn('uncertified');
  store.dispatch({ type: 'user:loginSuccess', payload: { data } });
});

test.each([
  ['a refused number can be corrected', '999900000001', '', { step: 'number', canEdit: true }],
  ['without a code he fills in the form', '999900000002', '', { step: 'form', canEdit: false }],
  ['so he does after a wrong code', '999900001234', 'wrong', { step: 'form' }],
  [
    'the right one brings the details',
    '999900001234',
    'right',
    { details: { number: '999900001234', dob: '05/07/1990', gender: '2' } },
  ],
])('%s', async (_, number, code, outcome) => {
  const { result } = open();
  const now = () => result.current;
  act(() => now().change({ number }));
  act(() => now().requestCode());
  if (code) {
    await waitFor(() => expect(now().step).toBe('code'));
    act(() => now().changeCode(code === 'right' ? backend.db.secrets.code : '000'));
    act(() => now().verifyCode());
  }
  await waitFor(() => expect(now()).toMatchObject({ countingSince: 0, isBusy: false, ...outcome }));
});

test('a late record changes nothing typed, and an unfinished change stays open', () => {
  const { result, rerender } = open();
  act(() => result.current.edit());
  act(() => result.current.change({ number: '999900001234' }));
  rerender(record({ dob: '1986-08-15', gender: 1, primary_address: { address_line1: '4, Hill Road' } }));
  expect(result.current).toMatchObject({ isSaved: false, details: { number: '999900001234', gender: '1' } });
});
