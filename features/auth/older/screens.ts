// One piece of code: what these screens share would else join the first download.
export { MakeExecutiveScreen } from './MakeExecutiveScreen';
export { RegisterView } from './RegisterView';
export { VerifyOtp } from './VerifyOtp';
