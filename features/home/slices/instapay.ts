import { type Change, tableReducer } from '../../../store/reducer';

const initial = {
  type: null as string | null,
  isRequesting: false,
};

const idle: Change<typeof initial> = { isRequesting: false };

export const InstaPayReducer = tableReducer(initial, {
  INSTAPAY_PROCESS: { isRequesting: true },
  INSTAPAY_GET_OTP: idle,
  INSTAPAY_GET_OTP_FAILED: idle,
  INSTAPAY_OTP_VERIFY: idle,
  INSTAPAY_OTP_VERIFY_FAILED: idle,
  INSTAPAY_UPDATED: idle,
  INSTAPAY_FAILED: idle,
  INSTAPAY_CLEAR_TYPE: idle,
});

export const clearInstaPayType = () => ({ type: 'INSTAPAY_CLEAR_TYPE' });
