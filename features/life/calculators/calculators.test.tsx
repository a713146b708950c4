/*
 * Checks the four planning screens as a partner uses them: fill in the inputs, press Calculate,
 * read the card or the alert. Choices are made without the search screen, by calling the callback
 * that was handed to the mocked `navigate`. The tables hold one case per row, with values in the
 * order of the screen's inputs.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';

import type { SearchParams } from '../../../components/list-picker/SearchView';
import { Events } from '../../../config/events';
import { serve } from '../../../platform/__mocks__/server';
import { store } from '../../../store';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';
import {
  CrorepatiCalculator,
  GoalCalculater,
  HumanCalculater,
  RetirementCalculater,
} from './planningScreens';

jest.mock('../../../platform/http');
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
/**
 * Silences the dialog and records what it would say.
 */
const told = jest.spyOn(Alert, 'alert').mockImplementation();
const reported = jest.spyOn(ZVFirebase, 'shootEvent');

const screens = { CrorepatiCalculator, GoalCalculater, HumanCalculater, RetirementCalculater };
type Screen = keyof typeof screens;
/**
 * The order must be that of the calculator's `inputs`, because `fill` pairs label and value by
 * index. The leading space in the cost label belongs to it.
 */
const labels: Record<Screen, string[]> = {
  HumanCalculater: ['Age', 'Annual Income', 'Total Liabilities'],
  GoalCalculater: ['Goal to be achieved', " Today's cost of goal", 'Number of years to achieve goal'],
  RetirementCalculater: ['Age', 'Annual Income', 'Annual Expense'],
  CrorepatiCalculator: [
    'In how many years do you wish to become a crorepati?',
    'Interest Rate',
    'Present Savings',
  ],
};

function open(name: Screen) {
  serve({});
  const Shown = screens[name];
  render(
    <Provider store={store}>
      <Shown />
    </Provider>,
  );
}
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/** A number is the id of a choice, a text is typed. */
function fill(name: Screen, values: (number | string)[]) {
  values.forEach((value, index) => {
    const label = labels[name][index];
    if (typeof value === 'string') return type(label, value);
    // The button's name is the label followed by the chosen text, so just its beginning is
    // matched. A bare `?` would be read as part of the pattern.
    press(new RegExp(`^${label.replace('?', '\\?')}`));
    // The press has just called `navigate`, so its last call carries the callback of this very
    // input.
    const { callback, type: list } = jest.mocked(navigate).mock.lastCall![1] as SearchParams;
    const entry = { id: value, name: `Choice ${value}` };
    act(() => callback!({ ...entry, extra: entry, type: list }));
  });
}

// Forgets the calls but keeps the mocked implementations. The lookups of the first alert and the
// count of events rely on it.
beforeEach(() => jest.clearAllMocks());

/**
 * Ages are ids counted from 25: id 25 is 50 years, so 10 × 5,00,000 stays below the minimum and
 * becomes 1 crore. A goal in 2 years costs 1.075² × 1,00,000 = 1,15,562.5, rounded up. Without
 * savings, 1 crore over 20 years is 41,666.67 a month, shown without its fraction.
 */
const examples: [Screen, (number | string)[], string][] = [
  ['HumanCalculater', [5, '500000', '200000'], '₹ 1,52,00,000'],
  ['HumanCalculater', [25, '500000', '0'], '₹ 1,00,00,000'],
  ['HumanCalculater', [35, '0', '100'], '₹ 1,00,00,100'],
  ['GoalCalculater', [0, '100000', 1], '₹ 1,07,500'],
  ['GoalCalculater', [4, '100000', 2], '₹ 1,15,563'],
  ['GoalCalculater', [1, '500000', 10], '₹ 10,30,516'],
  ['GoalCalculater', [1, '100000', 30], '₹ 8,75,496'],
  ['RetirementCalculater', [10, '1', '100000'], '₹ 89,44,576'],
  ['RetirementCalculater', [35, '1', '100000'], '₹ 14,66,723'],
  ['RetirementCalculater', [0, '1', '0'], '₹ 0'],
  ['CrorepatiCalculator', [10, 12, '100000'], '₹ 80,745'],
  ['CrorepatiCalculator', [20, 10, '0'], '₹ 41,666'],
];
test.each(examples)('%s makes of %j %s', (name, values, amount) => {
  open(name);
  fill(name, values);
  press('Calculate');
  expect(screen.getByText(amount)).toBeOnTheScreen();
  expect(told).not.toHaveBeenCalled();
});

const CROREPATI = ['You need not to Worry!', 'You are already a Crorepati!!'];
/**
 * Missing values leave the later inputs empty. The last two rows reach the same words by different
 * ways: 50 lakh at 15 % grows past 1 crore in 5 years, so `find` turns negative, while 1 crore is
 * already refused as an input.
 */
const faults: [Screen, (number | string)[], string[]][] = [
  ['HumanCalculater', [], ['', 'Please select age']],
  ['HumanCalculater', [0, '', '5'], ['', 'Please enter annual income']],
  ['GoalCalculater', [0, '99999'], ['', 'Amount cannot be less than 1 lakh']],
  ['CrorepatiCalculator', [5, 15, '5000000'], CROREPATI],
  ['CrorepatiCalculator', [5, 15, '10000000'], CROREPATI],
];
test.each(faults)('%s says of %j %j', (name, values, texts) => {
  open(name);
  fill(name, values);
  press('Calculate');
  // Title and message; further arguments of the alert don't matter here.
  expect(told.mock.calls[0].slice(0, 2)).toEqual(texts);
  expect(screen.queryByText(/^₹ /)).toBeNull();
  expect(reported).toHaveBeenCalledTimes(1);
});

test('a result lives until the next choice, and follows the liabilities', () => {
  open('HumanCalculater');
  // The commas are stripped on typing, so the field holds `500000`.
  fill('HumanCalculater', [5, '5,00,000', '200000']);
  expect(screen.getByText('five lakh')).toBeOnTheScreen();
  press('Calculate');
  expect(reported).toHaveBeenLastCalledWith(Events.LIFE_CALCULATER_BUTTON);
  // No second press of Calculate: the card follows the liabilities by itself.
  type('Total Liabilities', '');
  expect(screen.getByText('₹ 1,50,00,000')).toBeOnTheScreen();
  // Ten digits are one too many, so the former amount stays.
  type('Annual Income', '1234567890');
  expect(screen.getByLabelText('Annual Income')).toHaveProp('value', '500000');

  // The press alone clears the card and the amounts, before anything new is picked; the earlier
  // choice remains.
  press(/^Age/);
  expect(screen.queryByText(/^₹ /)).toBeNull();
  expect(screen.getByLabelText('Annual Income')).toHaveProp('value', '');
  expect(screen.getByText('Choice 5')).toBeOnTheScreen();
});
