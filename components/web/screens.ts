// One piece of code: what these screens share would else join the first download.
export { NewWebView } from './NewWebView';
export { PaymentView } from './PaymentView';
export { WebViewScreen } from './WebViewScreen';
