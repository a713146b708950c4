import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ProgressStep, ProgressSteps } from './ProgressSteps';

const steps = (activeStep: number, isComplete = false) => (
  <ProgressSteps activeStep={activeStep} isComplete={isComplete}>
    {['A', 'B', 'C'].map((name) => (
      <ProgressStep key={name} labelValue={name}>
        <Text>Page {name}</Text>
      </ProgressStep>
    ))}
  </ProgressSteps>
);
const words = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);

test('a step beyond the end is the last one, and a negative one changes nothing', () => {
  const { rerender } = render(steps(1));
  expect(words()).toEqual(['1 A Completed', '2 B In Progress', '3 C Pending']);
  rerender(steps(-1));
  screen.getByText('Page B');
  rerender(steps(5));
  expect(words()).toEqual(['1 A Completed', '2 B Completed', '3 C In Progress']);
  screen.getByText('Page C');
  rerender(steps(0, true));
  expect(words()).toEqual(['1 A In Progress', '2 B Pending', '3 C Pending']);
  expect(screen.queryAllByTestId('leftBar')).toHaveLength(2);
});
