import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { onAction } from '../../../store/listen';
import { LOGOUT } from '../../../store/session';
import {
  applyOfflineVerification,
  checkOfflineVerificationStatus,
  getPanDetail,
  recordUser,
  validateBankDetail,
} from './onKyc';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const { control, db } = backend;
const onKyc = () => store.getState().app.onKyc;
const dialog = () => store.getState().common.modal;

function signIn(key: string) {
  const data = backend.signIn(key);
  store.dispatch({ type: 'user:loginSuccess', payload: { data: { ...data, user: { ...data.user } } } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token: data.token } });
  return data.user;
}
beforeEach(() => {
  control.reset();
  store.dispatch({ type: LOGOUT });
});

test('the checks are held with the inputs that they answer, and go with the first reset', async () => {
  signIn('newcomer');
  await store.dispatch(getPanDetail('abcpe0002k'));
  await store.dispatch(validateBankDetail('50100001', 'SAHY0000411'));
  expect(onKyc()).toMatchObject({
    isRequesting: false,
    panCardNumber: { pan: 'abcpe0002k', data: { registered_name: 'MR  GURPREET SINGH' } },
    bankAccountNumber: {
      accountNumber: '50100001',
      data: { status: 'SUCCESS', data: { nameAtBank: 'GURPREET SINGH' } },
      bankIfscCode: { ifscCode: 'SAHY0000411' },
    },
  });
  store.dispatch({ type: 'KYC_RESET' });
  expect(onKyc().panCardNumber.data?.valid).toBe(true);
  store.dispatch({ type: 'CLEAR_KYC_DATA' });
  expect([onKyc().panCardNumber.data, onKyc().bankAccountNumber.data]).toEqual([null, null]);
});

test('a record is a success only when the backend says so', async () => {
  const { unique_code } = signIn('newcomer');
  const record = (pan: string) =>
    store.dispatch(recordUser(pan, '999900001003', '50100001', 'SAHY0000411', unique_code));
  await record('ABCPE0004K');
  expect([onKyc().type, dialog()]).toEqual([
    'RECORD_USER_PANEXIST',
    { type: 'USEREXISTBOX', props: expect.objectContaining({ mobile: '9000000001', pan: 'ABCPE0004K' }) },
  ]);
  control.fail('userRecord', 200, {});
  expect(await record('ABCPE1234K')).toBeUndefined();
  expect(onKyc()).toMatchObject({ type: 'KYC_RESET', isRequesting: false });
  await record('ABCPE1234K');
  expect(onKyc().type).toBe('RECORD_USER_SUCCESS');
});

const apply = (panName: string, unique_code: string) =>
  store.dispatch(
    applyOfflineVerification(
      ...(['ABCPE0003K', '999900001003', '50100001', 'SAHY0000411', 'GURPREET SINGH'] as const),
      ...([panName, 'Sahyadri Sahakari Bank', unique_code, false] as const),
    ),
  );

test('an offline verification first gives the partner his PAN name, unless he bears it', async () => {
  const { unique_code } = signIn('newcomer');
  control.fail('updateUserDetail');
  await apply('ANIL KUMAR RAO', unique_code);
  expect(db.find('newcomer')?.verification).toBeNull();
  await apply('ANIL KUMAR RAO', unique_code);
  expect(store.getState().app.user.auth.data?.user).toMatchObject({
    first_name: 'ANIL KUMAR',
    last_name: 'RAO',
  });
  expect(dialog().type).toBe('UNDERVERIFICATION');
  control.calls.length = 0;
  await apply('MR Anil  Kumar Rao', unique_code);
  expect(control.calls.map(({ api }) => api)).toEqual(['create_account_detail']);
});

test.each([
  [1, 'PREFILLS', 'UNDERVERIFICATION'],
  [2, 'RECORD_USER_SUCCESS', null],
  [3, 'PREFILLS', 'VERIFICATIONREJECT'],
  [0, 'VERIFICATION_REQUEST_SUCESS', null],
])('an offline verification with the status %i leads to %s', async (status, type, opened) => {
  const { unique_code } = signIn('waiting');
  db.find('waiting')!.verification!.bank_verification_status = status;
  const arrived = new Promise<void>((resolve) => {
    const stop = onAction(type, () => {
      stop();
      resolve();
    });
  });
  await store.dispatch(checkOfflineVerificationStatus(unique_code));
  await arrived;
  expect(dialog().type).toBe(opened);
  if (opened)
    expect(onKyc()).toMatchObject({
      panCardNumber: { data: { registered_name: 'HARISH NAIR' } },
      bankAccountNumber: { data: { data: { nameAtBank: 'ANIL KUMAR RAO' } } },
    });
});
