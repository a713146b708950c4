import { request } from '../../../api/request';
import { zovimoV1ApiRouter } from '../../../api/router';

type Reply = { message?: string };

// The service says yes and no with good statuses and fixed texts. A "no" is the screen's to show.
export const isWrongCode = ({ message }: Reply) => message === 'otp verification failed';
export const isNumberSaved = ({ message }: Reply) => message === 'contact details updated.';
/** Whether a reply to `GetWhatsUpOTP` tells that no code went out. */
export const isOthersNumber = ({ message }: Reply) =>
  message === 'This whatsapp number is already registered with another user';

export const GetWhatsUpNumberStatus = () =>
  request({
    start: 'WHATSUP_NUMBER_STATUS_PROCESS',
    call: () => zovimoV1ApiRouter('getWhatsappNumber'),
    success: 'WHATSUP_NUMBER_STATUS_SUCCESS',
    isBackground: true,
  });

const sendCode = (success: string) => (mobileNo: string) =>
  request({
    start: 'WHATSUP_NUMBER_PROCESS',
    call: () => zovimoV1ApiRouter<Reply>('whatsappNumber', {}, { mobileNo }),
    success: ({ message }) => ({ type: success, payload: message }),
  });
export const GetWhatsUpOTP = sendCode('WHATSUP_NUMBER_SUCCESS');
export const whatsUpResendOTP = sendCode('WHATSUP_NUMBER_RESEND');

export const whatsUpNumberVerify = (mobileNo: string, mobile_otpNo: string) =>
  request({
    start: 'VERIFY_OTP_WHATSUP_PROCESS',
    call: () => zovimoV1ApiRouter<Reply>('whatsappNumberOtp', {}, { mobile_otpNo, mobileNo }),
    success: (reply) => ({
      type: isWrongCode(reply) ? 'VERIFY_OTP_WHATSUP_FAIL' : 'VERIFY_OTP_WHATSUP_SUCCESS',
      payload: reply,
    }),
  });

export const addWhatsUpNumber = (mobileNo: string) =>
  request({
    start: 'ADD_WHATSUP_PROCESS',
    call: () => zovimoV1ApiRouter<Reply>('addWhatsappNumber', {}, { mobileNo }),
    success: (reply) => ({
      type: isNumberSaved(reply) ? 'ADD_WHATSUP_SUCCESS' : 'ADD_WHATSUP_FAIL',
      payload: reply,
    }),
  });
