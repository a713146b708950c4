import { goal, humanLifeValue, monthlyInvestment, retirement } from './calculators';
import {
  InfoDisclaimer,
  InfoDisclaimerCrorepati,
  InfoDisclaimerGoal,
  InfoDisclaimerRetirement,
} from './DisclaimerSheet';
import { PlanningCalculator } from './PlanningCalculator';

export const HumanCalculater = () => (
  <PlanningCalculator calculator={humanLifeValue} Sheet={InfoDisclaimer} />
);
export const GoalCalculater = () => <PlanningCalculator calculator={goal} Sheet={InfoDisclaimerGoal} />;
export const RetirementCalculater = () => (
  <PlanningCalculator calculator={retirement} Sheet={InfoDisclaimerRetirement} />
);
export const CrorepatiCalculator = () => (
  <PlanningCalculator calculator={monthlyInvestment} Sheet={InfoDisclaimerCrorepati} />
);
