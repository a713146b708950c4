import { type Change, tableReducer } from '../../../store/reducer';
import type { ProfileUser } from '../../auth/slices/user';

/** The reviews of the five documents: "" for one still to be uploaded, "In Review", "Accepted" or "Rejected". */
export type KycDocumentStatus = {
  profile_pic_status?: string | null;
  pan_status?: string | null;
  aadhar_status?: string | null;
  education_cert_status?: string | null;
  cancel_cheque_status?: string | null;
};
export type AadhaarOtpReply = { status?: string; code?: string; ref_id?: string | number; message?: string };
export type AadhaarKycReply = {
  status?: string;
  name?: string;
  /** DD-MM-YYYY */
  dob?: string;
  /** "M" or "F" */
  gender?: string;
  address?: string;
  message?: string;
};
export type ExecutiveBankDetails = {
  account_holder_name?: string;
  bank_account_number?: string;
  bank_name?: string;
  bank_ifsc?: string;
  bank_branch?: string;
};

type KycState = {
  type: string | null;
  isRequesting: boolean;
  profile: ProfileUser | null;
  status: KycDocumentStatus | null;
  /** How much of each document has been sent, from "0.00" to "1.00". */
  uploadPhotoProgress: string | null;
  uploadPanProgress: string | null;
  uploadAadhaarProgress: string | null;
  uploadEdCertificateProgress: string | null;
  uploadChequeProgress: string | null;
  aadhaar: {
    otpData: AadhaarOtpReply | null;
    data: AadhaarKycReply | null;
    offlineData: null;
    error: AadhaarOtpReply | AadhaarKycReply | null;
  };
  bank: ExecutiveBankDetails | null;
};

const initial: KycState = {
  type: null,
  isRequesting: false,
  profile: null,
  status: null,
  uploadPhotoProgress: null,
  uploadPanProgress: null,
  uploadAadhaarProgress: null,
  uploadEdCertificateProgress: null,
  uploadChequeProgress: null,
  aadhaar: { otpData: null, data: null, offlineData: null, error: null },
  bank: null,
};

const busy = { isRequesting: true };
const idle = { isRequesting: false };

/** Unlike others, the actions of this slice carry their value as `data`. */
const keep =
  (field: keyof KycState, isRequesting?: boolean): Change<KycState> =>
  (_, _payload, { data }) => ({ [field]: data, ...(isRequesting !== undefined && { isRequesting }) });
const keepProfile = keep('profile', false);

const withAadhaar =
  (field: keyof KycState['aadhaar'], isRequesting: boolean): Change<KycState> =>
  ({ aadhaar }, _payload, { data }) => ({
    isRequesting,
    aadhaar: { ...aadhaar, [field]: isRequesting ? null : data },
  });

/** The documents of a partner who wants to be certified. */
export const KycReducer = tableReducer<KycState>(initial, {
  GET_PROFILE_PROCESS: busy,
  GET_PROFILE_SUCCESS: keepProfile,
  GET_DOCUMENT_STATUS_PROCESS: busy,
  GET_DOCUMENT_STATUS_SUCCESS: keep('status', false),
  UPLOAD_PHOTO_PROGRESS: keep('uploadPhotoProgress'),
  UPLOAD_PHOTO_STATUS_SUCCESS: keepProfile,
  UPLOAD_PAN_PROCESS: {},
  UPLOAD_PAN_PROGRESS: keep('uploadPanProgress'),
  UPLOAD_PAN_SUCCESS: keepProfile,
  UPLOAD_AADHAAR_PROCESS: {},
  UPLOAD_AADHAAR_PROGRESS: keep('uploadAadhaarProgress'),
  UPLOAD_AADHAAR_SUCCESS: keepProfile,
  UPLOAD_CERTIFICATE_PROCESS: {},
  UPLOAD_CERTIFICATE_PROGRESS: keep('uploadEdCertificateProgress'),
  UPLOAD_CERTIFICATE_SUCCESS: keepProfile,
  UPLOAD_CHEQUE_PROCESS: {},
  UPLOAD_CHEQUE_PROGRESS: keep('uploadChequeProgress'),
  UPLOAD_CHEQUE_SUCCESS: keepProfile,
  MARITAL_STATUS_PROCESS: busy,
  MARITAL_STATUS_SUCCESS: keepProfile,
  EDUCATION_DATA_PROCESS: busy,
  EDUCATION_DATA_SUCCESS: keepProfile,
  UPLOAD_OFFLINE_AADHAAR_PROCESS: withAadhaar('offlineData', true),
  UPLOAD_OFFLINE_AADHAAR_SUCCESS: keepProfile,
  AADHAR_OTP_PROCESS: withAadhaar('otpData', true),
  AADHAR_OTP_SUCCESS: withAadhaar('otpData', false),
  AADHAR_OTP_INVALID: withAadhaar('error', false),
  AADHAR_OTP_FAILED: withAadhaar('error', false),
  UPLOAD_DOC_VALIDATE_AADHAR_OTP_PROCESS: withAadhaar('data', true),
  UPLOAD_DOC_VALIDATE_AADHAR_OTP_SUCCESS: withAadhaar('data', false),
  UPLOAD_DOC_VALIDATE_AADHAR_OTP_FAILED: withAadhaar('error', false),
  GET_BANK_PROCESS: { ...busy, bank: null },
  GET_BANK_SUCCESS: keep('bank', false),
  STATUS_AND_PROFILE_LOADED: {},
  UPLOAD_DOC_RESET: idle,
});

export const statusAndProfileLoaded = () => ({ type: 'STATUS_AND_PROFILE_LOADED' });
export const closeLoader = () => ({ type: 'UPLOAD_DOC_RESET' });
