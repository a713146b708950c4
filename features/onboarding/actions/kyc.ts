import { request } from '../../../api/request';
import { amsApiRouter, bankApiRouter, uploadDocApiRouter } from '../../../api/router';
import type { Thunk } from '../../../store';
import { partnerRecord, readPartner } from '../../auth/actions/user';
import type { ProfileUser, UserProfile } from '../../auth/slices/user';
import type {
  AadhaarKycReply,
  AadhaarOtpReply,
  ExecutiveBankDetails,
  KycDocumentStatus,
} from '../slices/kyc';

/** An action of this slice carries its value as `data`. */
const withData = (type: string) => (data: unknown) => ({ type, data });

export const getDocumentStatus = () =>
  request({
    start: 'GET_DOCUMENT_STATUS_PROCESS',
    call: () => uploadDocApiRouter<KycDocumentStatus>('getDocumentStatus', {}, {}, false, undefined, false),
    success: withData('GET_DOCUMENT_STATUS_SUCCESS'),
  });

/** Reads the partner's record and the reviews of his documents. Gives the record if both have come. */
export const getProfile = (): Thunk<Promise<ProfileUser | undefined>> => async (dispatch) => {
  dispatch({ type: 'GET_PROFILE_PROCESS' });
  const [status, profile] = await Promise.all([
    dispatch(getDocumentStatus()),
    dispatch(
      request({
        call: readPartner,
        success: withData('GET_PROFILE_SUCCESS'),
      }),
    ),
  ]);
  return status && profile;
};

/** Sends a document. The answer is the partner's whole record; the reviews are then read anew. */
const upload =
  (start: string, progress: string, success: string) =>
  (form: object): Thunk<Promise<ProfileUser | undefined>> =>
  (dispatch) => {
    const tellProgress = (part: string) => dispatch({ type: progress, data: part });
    return dispatch(
      request({
        start,
        call: () => {
          tellProgress('0.00'); // the slice still has that of the last upload
          return partnerRecord.save(() =>
            uploadDocApiRouter<ProfileUser>('uploadDoc', form, {}, true, tellProgress),
          );
        },
        success: (data) => [{ type: success, data }, getDocumentStatus()],
      }),
    );
  };
export const uploadPhoto = upload(
  'UPLOAD_PHOTO_STATUS_PROCESS',
  'UPLOAD_PHOTO_PROGRESS',
  'UPLOAD_PHOTO_STATUS_SUCCESS',
);
export const uploadPan = upload('UPLOAD_PAN_PROCESS', 'UPLOAD_PAN_PROGRESS', 'UPLOAD_PAN_SUCCESS');
export const uploadAadhar = upload(
  'UPLOAD_AADHAAR_PROCESS',
  'UPLOAD_AADHAAR_PROGRESS',
  'UPLOAD_AADHAAR_SUCCESS',
);
export const uploadEdCertificate = upload(
  'UPLOAD_CERTIFICATE_PROCESS',
  'UPLOAD_CERTIFICATE_PROGRESS',
  'UPLOAD_CERTIFICATE_SUCCESS',
);
export const uploadCheque = upload(
  'UPLOAD_CHEQUE_PROCESS',
  'UPLOAD_CHEQUE_PROGRESS',
  'UPLOAD_CHEQUE_SUCCESS',
);

/** Saves details that go with a document. */
const save = (name: string) => (body: { userprofile: UserProfile }) =>
  request({
    start: `${name}_PROCESS`,
    call: () => partnerRecord.save(() => uploadDocApiRouter<ProfileUser>('uploadDoc', body)),
    success: (data) => [{ type: `${name}_SUCCESS`, data }, getDocumentStatus()],
  });
export const uploadMaritalStatus = save('MARITAL_STATUS');
export const uploadEducationData = save('EDUCATION_DATA');
export const uploadOfflineAadhaar = save('UPLOAD_OFFLINE_AADHAAR');

const isStatus = (status: unknown, wanted: string) => String(status).toUpperCase() === wanted;

/** How the service answered the wish for a code. The promise gives its "no" too. */
export const otpOutcome = ({ status, code }: AadhaarOtpReply) => {
  if (isStatus(status, 'SUCCESS')) return 'AADHAR_OTP_SUCCESS';
  const isInvalid = isStatus(status, 'INVALID') || code === 'verification_pending';
  return isInvalid ? 'AADHAR_OTP_INVALID' : 'AADHAR_OTP_FAILED';
};
export const getAadharOtp = (aadhar_number: string) =>
  request({
    start: { type: 'AADHAR_OTP_PROCESS', data: aadhar_number },
    call: () => amsApiRouter<AadhaarOtpReply>('getAadharOtp', { aadhar_number }),
    success: (data) => ({ type: otpOutcome(data), data }),
  });

export const isAadhaarValid = ({ status }: AadhaarKycReply) => isStatus(status, 'VALID');
/** The promise gives the refusal of a wrong code too. */
export const validateAadharOtp = (body: { otp: string; ref_id?: string | number }) =>
  request({
    start: 'UPLOAD_DOC_VALIDATE_AADHAR_OTP_PROCESS',
    call: () => amsApiRouter<AadhaarKycReply>('validateAadharOtp', body),
    success: (data) => ({
      type: `UPLOAD_DOC_VALIDATE_AADHAR_OTP_${isAadhaarValid(data) ? 'SUCCESS' : 'FAILED'}`,
      data,
    }),
  });

export const getBankDetail = () =>
  request({
    start: 'GET_BANK_PROCESS',
    call: () => bankApiRouter<ExecutiveBankDetails>('getBankDetails'),
    success: withData('GET_BANK_SUCCESS'),
  });
