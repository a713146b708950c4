// One piece of code: what these screens share would else join the first download.
export { CKYCScreen } from './CKYCScreen';
export { NCBScreen } from './NCBScreen';
export { HealthTrivonaTransactions, LifeTrivonaTransactions } from './older/orderLists';
export { HealthTransactionsScreen, LifeTransactionsScreen } from './older/pages';
export { TransationScreen } from './older/TransationScreen';
export {
  CreditCardScreen,
  HealthWellnessScreen,
  LifeTermScreen,
  ZVAutoLoan,
  ZVAutoLoanDisbursal,
  ZVLoan,
} from './orderScreens';
export { PieChart2 } from './PieChart2';
export { CVScreen, HealthScreen, LifeScreen, PrivateCarScreen, TwoWheelerScreen } from './policyScreens';
export { TransactionScreenV2 } from './TransactionScreenV2';
