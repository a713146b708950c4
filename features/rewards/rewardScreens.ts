// One piece of code: what these screens share would else join the first download.
export { ContestDetailsScreen } from './contests/ContestDetailsScreen';
export { ContestScreen } from './contests/ContestScreen';
export { QuizScreen } from './games/QuizScreen';
export { ScratchCardScreen } from './games/ScratchCardScreen';
export { SpinScreen } from './games/SpinScreen';
export { LeaderBoardScreen } from './loyalty/LeaderBoardScreen';
export { LoyaltyScreen } from './loyalty/LoyaltyScreen';
export { PassbookScreen } from './passbook/PassbookScreen';
