import { fireEvent, render, screen } from '@testing-library/react-native';

import { ZVButton } from './ZVButton';
import { ZVTouchButton } from './ZVTouchButton';

const none = {};
test.each([
  // An inactive plain button still answers, so that a form can name its missing entry.
  ['plain', ZVButton, none, 2],
  ['plain, inactive', ZVButton, { active: false }, 2],
  ['plain, busy', ZVButton, { isLoading: true }, 0],
  ['gradient', ZVTouchButton, none, 2],
  ['gradient, inactive', ZVTouchButton, { active: false }, 0],
  ['gradient, wired and inactive', ZVTouchButton, { active: false, buttonType: 'wired' as const }, 0],
  ['gradient, busy', ZVTouchButton, { isLoading: true }, 0],
])('a %s button answers two taps rightly', (_name, Button, props, calls) => {
  const onPress = jest.fn();
  render(<Button value="Submit" onPress={onPress} {...props} />);
  fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  expect(onPress.mock.calls).toEqual(Array(calls).fill([]));
});
