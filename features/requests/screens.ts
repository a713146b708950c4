// One piece of code: what these screens share would else join the first download.
export { OpenMain, OpenNewRequest, OpenResolvedRequest } from './all-requests/openRequestScreens';
export { RequestDetailsPolicy } from './all-requests/RequestDetailsPolicy';
export { CVQuoteScreen } from './commercial-vehicle/CVQuoteScreen';
export { PaymentOption } from './direct-payment/PaymentOption';
export { PaymentScreen } from './direct-payment/PaymentScreen';
export { PolicyIssuanceV2 } from './direct-payment/PolicyIssuanceV2';
export { DirectPaymentScreen, OfflineHome, OfflineMain } from './hub';
export { Inwarding } from './inwarding/Inwarding';
export {
  ShowOpenRequest,
  ShowOpenRequestDirectPayment,
  ShowResolveRequest,
  ShowResolveRequestDirectPayment,
} from './lists/requestScreens';
export { MakerModelSearch } from './quotation/MakerModelSearch';
export { RaiseRequest } from './quotation/RaiseRequest';
export {
  RequestDetailsClosePolicy,
  RequestDetailsOffLine,
  RequestDetailsOpen,
  RequestDetailsOpenPolicy,
} from './timeline/RequestTimeline';
