import { Events } from '../../../config/events';
import { LIST_CODES } from '../../../services/lists/codes';

type Notice = { title?: string; message: string };

/** An amount that is typed, or with `list` a choice, which counts by its id. */
export type Input = {
  label: string;
  placeholder: string;
  list?: number;
  listTitle?: string;
  /** What the partner is told while it is empty. */
  missing: string;
  /** What he is told of a value that doesn't do. */
  fault?: (value: number) => Notice | undefined;
};

/** `find` and `show` take the inputs' values in their order. */
export type Calculator = {
  inputs: Input[];
  find: (values: number[]) => number;
  /** The amount on the card, where it isn't the result itself. */
  show?: (result: number, values: number[]) => number;
  /** Stands in for a card that would say nothing. */
  notice?: (result: number) => Notice | undefined;
  card: string;
  hasPlans?: boolean;
  event: string;
  footer: string;
};

const CRORE = 10_000_000;
/** What prices grow by in a year. */
const INFLATION = 1.075;
/** Twenty yearly payments of 1 from the age of 60 on, worth at that age, at a real interest of 0.935 %. */
const TWENTY_YEARS = 18.334040503813686;

const RETIREMENT_FOOTER = 'Retirement age assumed to be 60 | Results may vary basis your inputs.';

const age: Input = {
  label: 'Age',
  placeholder: 'Select Age',
  list: LIST_CODES.LIST_AGE_LIFE,
  listTitle: 'Age',
  missing: 'Please select age',
};
/** The list of ages begins at 25. */
const yearsToRetirement = (ageId: number) => 60 - (ageId + 25);

const income: Input = {
  label: 'Annual Income',
  placeholder: 'Salary, Rental Income or Any Other Income',
  missing: 'Please enter annual income',
};

const crorepati: Notice = { title: 'You need not to Worry!', message: 'You are already a Crorepati!!' };

export const humanLifeValue: Calculator = {
  inputs: [
    age,
    income,
    {
      label: 'Total Liabilities',
      placeholder: 'Home Loan, Credit Card or Any other Loan',
      missing: 'Please enter total liabilities',
    },
  ],
  find: ([ageId, earned]) => yearsToRetirement(ageId) * earned,
  show: (result, [, , liabilities]) => Math.max(result, CRORE) + liabilities,
  card: 'Life Value',
  hasPlans: true,
  event: Events.LIFE_CALCULATER_BUTTON,
  footer: RETIREMENT_FOOTER,
};

export const goal: Calculator = {
  inputs: [
    {
      label: 'Goal to be achieved',
      placeholder: 'Goal to be achieved',
      list: LIST_CODES.LIST_CHILDREN_EDUCATION,
      missing: 'Please select goal to be achieved',
    },
    {
      label: " Today's cost of goal",
      placeholder: 'Please Enter Amount',
      missing: 'Please enter Amount',
      fault: (cost) => (cost < 100_000 ? { message: 'Amount cannot be less than 1 lakh' } : undefined),
    },
    {
      label: 'Number of years to achieve goal',
      placeholder: 'Number of years to achieve goal',
      list: LIST_CODES.LIST_ACHIVE_GOAL,
      missing: 'Please enter year to achieve goal',
    },
  ],
  find: ([, cost, years]) => INFLATION ** years * cost,
  show: Math.ceil,
  card: 'Future Value of your Goal',
  event: Events.LIFE_GOAL_CALCULATER_BUTTON,
  footer: 'Expected Inflation assumed to be 7.5% | Results may vary basis your inputs.',
};

export const retirement: Calculator = {
  inputs: [
    age,
    income,
    {
      label: 'Annual Expense',
      placeholder: 'Loan, Credit Card or Any other expense',
      missing: 'Please enter annual expense',
    },
  ],
  find: ([ageId, , expense]) => TWENTY_YEARS * ((INFLATION ** yearsToRetirement(ageId) * expense * 80) / 100),
  card: 'Required Retirement Fund',
  event: Events.LIFE_RETIREMENT_CALCULATER_BUTTON,
  footer: RETIREMENT_FOOTER,
};

export const monthlyInvestment: Calculator = {
  inputs: [
    {
      label: 'In how many years do you wish to become a crorepati?',
      placeholder: 'Select Years',
      list: LIST_CODES.AGE_CROREPATI,
      missing: 'Please select year',
    },
    {
      label: 'Interest Rate',
      placeholder: 'Select Interest Rate',
      list: LIST_CODES.INTEREST_CROREPATI,
      missing: 'Please select interest rates',
    },
    {
      label: 'Present Savings',
      placeholder: '₹ Enter Amount',
      missing: 'Please enter present savings',
      fault: (savings) => (savings >= CRORE ? crorepati : undefined),
    },
  ],
  find: ([years, rate, savings]) => (CRORE - (1 + rate / 100) ** years * savings) / years / 12,
  notice: (result) => (result > 0 ? undefined : crorepati),
  card: 'Monthly Investment',
  event: Events.LIFE_CALCULATER_BUTTON,
  footer: RETIREMENT_FOOTER,
};
