// One piece of code: what these screens share would else join the first download.
export { AllRenewal } from './AllRenewal';
export { HealthRenewalScreen, LifeRenewalsScreen, RenewalsScreen } from './older/olderScreens';
export { PartnerRenewal } from './PartnerRenewal';
export { Renewal } from './Renewal';
export {
  CVDueRenewalsScreen,
  HealthDueRenewalsScreen,
  PrivateCarDueRenewalsScreen,
  TwoWheelerDueRenewalsScreen,
} from './renewalScreens';
export { ZVHealthDueRenewalsScreen } from './ZVHealthDueRenewalsScreen';
