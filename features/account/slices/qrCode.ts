import { tableReducer } from '../../../store/reducer';

/** A product's link under the product's key. Products without one are missing, null or empty. */
export type QRLinks = Partial<Record<string, string | null>>;

type QRCodeState = {
  type: string | null;
  isRequesting: boolean;
  insuranceLinks: QRLinks | null;
  trivonaLinks: QRLinks | null;
  loanLinks: QRLinks | null;
};

const initial: QRCodeState = {
  type: null,
  isRequesting: false,
  insuranceLinks: null,
  trivonaLinks: null,
  loanLinks: null,
};

const begin = { isRequesting: true };

export const QRCodeReducer = tableReducer(initial, {
  INSURANCE_QR_PROCESS: begin,
  TRIVONA_QR_PROCESS: begin,
  LOAN_QR_PROCESS: begin,
  INSURANCE_QR_SUCCESS: (_, insuranceLinks) => ({ isRequesting: false, insuranceLinks }),
  TRIVONA_QR_SUCCESS: (_, trivonaLinks) => ({ isRequesting: false, trivonaLinks }),
  LOAN_QR_SUCCESS: (_, loanLinks) => ({ isRequesting: false, loanLinks }),
  QR_FAIL: { isRequesting: false },
});
