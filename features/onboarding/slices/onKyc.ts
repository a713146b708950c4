import { type Change, tableReducer } from '../../../store/reducer';

export type PanCheckReply = {
  valid?: boolean;
  pan?: string;
  registered_name?: string | null;
  /** "individual" for a personal PAN. */
  type?: string | null;
  message?: string;
  response?: string;
};
export type BankCheckReply = {
  /** "SUCCESS" or "ERROR". */
  status?: string;
  /** "VALID" for an account that the check confirmed. */
  accountStatus?: string;
  message?: string;
  data?: { nameAtBank?: string | null; bankName?: string | null; branch?: string | null } | null;
};
export type FiledDetails = {
  pan?: string;
  aadhaar?: string;
  account?: string;
  ifsc?: string;
  panName?: string;
  accountName?: string;
  bank?: string;
};

type OnKycState = {
  type: string | null;
  isRequesting: boolean;
  message: string;
  panCardNumber: { pan: string | null; data: PanCheckReply | null };
  aadharNumber: { aadhar: string | null; data: unknown; aadharOtp: unknown };
  bankAccountNumber: {
    accountNumber: string | null;
    data: BankCheckReply | null;
    bankIfscCode: { ifscCode: string | null; data: unknown };
  };
  userRecord: unknown;
};

const noChecks = {
  panCardNumber: { pan: null, data: null },
  aadharNumber: { aadhar: null, data: null, aadharOtp: null },
  bankAccountNumber: { accountNumber: null, data: null, bankIfscCode: { ifscCode: null, data: null } },
};
const initial: OnKycState = {
  type: null,
  isRequesting: false,
  message: '',
  ...noChecks,
  userRecord: null,
};

const busy = { isRequesting: true };
const idle = { isRequesting: false };

type Bank = OnKycState['bankAccountNumber'];
const withBank =
  (isRequesting: boolean, change: (payload: any, bank: Bank) => Partial<Bank>): Change<OnKycState> =>
  ({ bankAccountNumber }, payload) => ({
    isRequesting,
    bankAccountNumber: { ...bankAccountNumber, ...change(payload, bankAccountNumber) },
  });

/** The identity and bank checks of the onboarding. They outlive a restart, until the partner's record is made. */
export const onKycReducer = tableReducer<OnKycState>(initial, {
  PAN_VERIFY_PROCESS: { ...busy, panCardNumber: noChecks.panCardNumber },
  PAN_VERIFY_SUCCESS: (_, data) => ({ ...idle, panCardNumber: { pan: data.pan, data } }),
  PAN_VERIFY_RESET: { panCardNumber: noChecks.panCardNumber },
  VALIDATE_OTP_PROCESS: busy,
  VALIDATE_OTP_SUCCESS: ({ aadharNumber }, data) => ({ ...idle, aadharNumber: { ...aadharNumber, data } }),
  VALIDATE_AADHAR_RESET: { aadharNumber: noChecks.aadharNumber },
  VALIDATE_BANK_ACCOUNT_PROCESS: withBank(true, (accountNumber) => ({ accountNumber })),
  VALIDATE_BANK_ACCOUNT_SUCCESS: withBank(false, ({ data, ifscCode }, { bankIfscCode }) => ({
    data,
    bankIfscCode: { ...bankIfscCode, ifscCode },
  })),
  VALIDATE_IFSC_PROCESS: withBank(true, (ifscCode) => ({ bankIfscCode: { ifscCode, data: null } })),
  VALIDATE_IFSC_SUCCESS: withBank(false, (data, { bankIfscCode }) => ({
    bankIfscCode: { ...bankIfscCode, data },
  })),
  RESET_BANK_VALIDATION: { bankAccountNumber: noChecks.bankAccountNumber },
  RECORD_USER_PROCESS: busy,
  RECORD_USER_SUCCESS: (_, userRecord) => ({ ...idle, userRecord }),
  RECORD_USER_PANEXIST: idle,
  UPDATE_USER_NAME_PROCESS: busy,
  UPDATE_USER_NAME_SUCCESS: idle,
  OFFLINE_REQUEST_PROCESS: busy,
  OFFLINE_REQUEST_SUCCESS: idle,
  VERIFICATION_REQUEST_PROCESS: busy,
  VERIFICATION_REQUEST_SUCESS: idle,
  PREFILLS: ({ panCardNumber, aadharNumber, bankAccountNumber }, filed: FiledDetails) => ({
    panCardNumber: {
      pan: filed.pan ?? null,
      data: { ...panCardNumber.data, registered_name: filed.panName },
    },
    aadharNumber: { ...aadharNumber, aadhar: filed.aadhaar ?? null },
    bankAccountNumber: {
      accountNumber: filed.account ?? null,
      data: { data: { bankName: filed.bank, nameAtBank: filed.accountName } },
      bankIfscCode: { ...bankAccountNumber.bankIfscCode, ifscCode: filed.ifsc ?? null },
    },
  }),
  OFFLINE_VERIFICATION_CANCEL: {},
  CHECKED: {},
  CLEAR_KYC_DATA: noChecks,
  KYC_RESET: { ...idle, message: '' },
});

export const resetPanDetail = () => ({ type: 'PAN_VERIFY_RESET' });
export const resetAadharDetail = () => ({ type: 'VALIDATE_AADHAR_RESET' });
export const resetBankcDetail = () => ({ type: 'RESET_BANK_VALIDATION' });
export const retryOffLineVerification = () => ({ type: 'OFFLINE_VERIFICATION_CANCEL' });
export const checked = () => ({ type: 'CHECKED' });
export const clearBankDetailData = () => ({ type: 'CLEAR_KYC_DATA' });
