// One piece of code: what these screens share would else join the first download.
export { CalculatorScreen } from './calculators/CalculatorScreen';
export { InfoDisclaimer, InfoDisclaimerGoal } from './calculators/DisclaimerSheet';
export {
  CrorepatiCalculator,
  GoalCalculater,
  HumanCalculater,
  RetirementCalculater,
} from './calculators/planningScreens';
export { CallView } from './CallView';
export { InsurerDetails } from './catalogue/InsurerDetails';
export { InsurerPlanDetails } from './catalogue/InsurerPlanDetails';
export { InsurerScreen } from './catalogue/InsurerScreen';
export { NewInsurerPlan } from './catalogue/NewInsurerPlan';
export { LifeHomeScreen } from './LifeHomeScreen';
export { Instruction } from './video/Instruction';
export { LifeVideo } from './video/LifeVideo';
export { UploadingDocument } from './video/UploadingDocument';
export { VideoCapture } from './video/VideoCapture';
