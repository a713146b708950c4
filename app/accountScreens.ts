// One piece of code: what these screens share would else join the first download.
export * from '../features/account/screens';
export { BXLoginScreen } from '../features/second-line/BXLoginScreen';
export { BXRegistrationScreen } from '../features/second-line/BXRegistrationScreen';
export { ProfileViewPager } from './ProfileViewPager';
