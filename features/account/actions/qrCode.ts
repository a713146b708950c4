import { request } from '../../../api/request';
import { trivonaApiRouter, zovimoApiRouter, zvLoanApiRouter } from '../../../api/router';
import type { QRLinks } from '../slices/qrCode';

export const getInsuranceQRLinks = (partner_code: string | undefined) =>
  request({
    start: 'INSURANCE_QR_PROCESS',
    call: () => zovimoApiRouter<QRLinks>('insuranceQRLinks', {}, { partner_code }),
    success: 'INSURANCE_QR_SUCCESS',
  });

export const getTrivonaQRLinks = () =>
  request({
    start: 'TRIVONA_QR_PROCESS',
    call: () => trivonaApiRouter<QRLinks>('trivonaQRLinks'),
    success: 'TRIVONA_QR_SUCCESS',
  });

export const getLoanQRLinks = () =>
  request({
    start: 'LOAN_QR_PROCESS',
    call: () => zvLoanApiRouter<QRLinks>('getLoanQRLnk'),
    success: 'LOAN_QR_SUCCESS',
  });
