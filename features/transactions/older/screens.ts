// One file to load for all of them.
export { HealthTrivonaTransactions, LifeTrivonaTransactions } from './orderLists';
export { HealthTransactionsScreen, LifeTransactionsScreen } from './pages';
export { TransationScreen } from './TransationScreen';
