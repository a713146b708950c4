// One piece of code: what the loyalty programme's screens share would else join the first download.
export { QuizScreen } from './games/QuizScreen';
export { ScratchCardScreen } from './games/ScratchCardScreen';
export { SpinScreen } from './games/SpinScreen';
export { LeaderBoardScreen } from './loyalty/LeaderBoardScreen';
export { LoyaltyScreen } from './loyalty/LoyaltyScreen';
