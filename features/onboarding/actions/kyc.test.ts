import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { onAction } from '../../../store/listen';
import { isAadhaarValid, getProfile, otpOutcome, uploadMaritalStatus, uploadPan } from './kyc';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const { control } = backend;
const kyc = () => store.getState().app.kyc;

beforeEach(() => {
  control.reset();
  const data = backend.signIn('rejected');
  store.dispatch({ type: 'user:loginSuccess', payload: { data } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token: data.token } });
});

const nextStatus = () =>
  new Promise<void>((resolve) => {
    const stop = onAction('GET_DOCUMENT_STATUS_SUCCESS', () => {
      stop();
      resolve();
    });
  });

test('a document goes out as form data, and its review is read anew', async () => {
  await store.dispatch(getProfile());
  expect(kyc()).toMatchObject({ status: { pan_status: 'Rejected' }, profile: { first_name: 'Deepika' } });
  const form = {
    'misp_kyc_documents[0]file': { uri: 'a', name: 'pan.jpg', type: 'image/jpeg' },
    'misp_kyc_documents[0]type': 2,
  };
  control.fail('uploadDoc');
  expect(await store.dispatch(uploadPan(form))).toBeUndefined();
  expect(kyc().status?.pan_status).toBe('Rejected');

  const renewed = nextStatus();
  await store.dispatch(uploadPan(form));
  expect(control.calls.find(({ form }) => form)?.form?.map(([name]) => name)).toEqual(Object.keys(form));
  await renewed;
  expect(kyc()).toMatchObject({
    uploadPanProgress: '1.00',
    status: { pan_status: 'In Review' },
    profile: { user_documents: { pan_card: { file: expect.stringContaining('sent-') } } },
  });
});

test('saved details leave the rest of the record alone', async () => {
  await store.dispatch(uploadMaritalStatus({ userprofile: { marital_status: '1' } }));
  expect(kyc().profile?.userprofile).toMatchObject({ marital_status: '1', dob: '1986-08-15' });
});

test.each([
  [{ status: 'success' }, 'AADHAR_OTP_SUCCESS'],
  [{ status: 'Invalid' }, 'AADHAR_OTP_INVALID'],
  [{ code: 'verification_pending' }, 'AADHAR_OTP_INVALID'],
  [{ status: 'LATER' }, 'AADHAR_OTP_FAILED'],
  [{}, 'AADHAR_OTP_FAILED'],
])('a wish for an Aadhaar code answered with %j ends as %s', (reply, type) => {
  expect(otpOutcome(reply)).toBe(type);
});

test('only "VALID" proves an Aadhaar number', () => {
  expect([{ status: 'valid' }, { status: 'INVALID' }, {}].map(isAadhaarValid)).toEqual([true, false, false]);
});
