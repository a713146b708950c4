import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { backend } from '../../sample-backend/inProcess';
import { store } from '../../store';
import { Board } from './documents/DocumentPage';
import { NewKycBankDetail } from './steps/NewKycBankDetail';
import { QuestionCard } from './steps/QuestionCard';
import { RegistrationComplete } from './steps/RegistrationComplete';

jest.mock('../../platform/http', () => jest.requireActual('../../sample-backend/inProcess'));

const record = { name: 'Asha' } as never;
const open = () =>
  render(
    <Provider store={store}>
      <NewKycBankDetail next={() => {}} toTop={() => {}} />
    </Provider>,
  );

test('a record in place of a text costs only its own line', () => {
  render(
    <>
      <Board label="Branch" value={record} />
      <QuestionCard
        question={{ id: 1, question_name: record, question_type: 5 }}
        replies={{}}
        onReply={() => {}}
      />
    </>,
  );
  expect(screen.getByText(/Branch/)).toBeTruthy();
  expect(screen.getByPlaceholderText('Your Answer')).toBeTruthy();
});

test('filed bank details are shown in whatever shape they come', () => {
  open();
  const payload = { pan: 'ABCPE1234K', panName: record, account: 5010000123, ifsc: null };
  act(() => void store.dispatch({ type: 'PREFILLS', payload }));
  expect(screen.getByPlaceholderText('PAN NUMBER').props.value).toBe('ABCPE1234K');
  expect(screen.getByPlaceholderText('ACCOUNT NUMBER').props.value).toBe('5010000123');
});

test('the name of an earlier check is dropped when its number is not known', () => {
  store.dispatch({ type: 'PAN_VERIFY_SUCCESS', payload: { valid: true, registered_name: 'ASHA RAO' } });
  open();
  expect(screen.queryByText('ASHA RAO')).toBeNull();
});

test('the refusal of a referral code is found inside a record', async () => {
  backend.control.fail('referralCode', 200, { message: { referral_code: ['Unknown code.'] } });
  render(
    <Provider store={store}>
      <RegistrationComplete next={() => {}} />
    </Provider>,
  );
  fireEvent.changeText(screen.getByPlaceholderText('Enter Referral Code (DIRECT)'), 'ref1');
  fireEvent.press(screen.getByText('Verify'));
  expect(await screen.findByText('Unknown code.')).toBeTruthy();
});
