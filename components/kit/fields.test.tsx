import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { noBlanks } from '../../utils/typing';
import { AuthField } from './AuthField';
import { BaseComponent } from './BaseComponent';
import { NewCheckBox } from './NewCheckBox';
import { useSubmit } from './useSubmit';
import { ZVField } from './ZVField';

test('a field gives its presses to the right handler', () => {
  const open = jest.fn();
  const show = jest.fn();
  render(
    <>
      <ZVField
        type={ZVField.TYPE_TEXT}
        leftIcon="event"
        rightIcon="arrow-drop-down"
        placeholder="City"
        onPress={open}
      />
      <ZVField
        type={ZVField.TYPE_INPUT}
        rightIcon="visibility-off"
        placeholder="Password"
        onRightIconPress={show}
        onPress={open}
      />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'City' }));
  expect(open).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'Show text' }));
  expect(show).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledTimes(1);
});

test('a check box keeps its own state until its owner gives another one', () => {
  const onChange = jest.fn();
  const { rerender } = render(<NewCheckBox value={false} onChange={onChange} />);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(onChange).toHaveBeenCalledWith(true);
  expect(screen.getByRole('checkbox')).toBeChecked();
  rerender(<NewCheckBox value onChange={onChange} />);
  rerender(<NewCheckBox value={false} onChange={onChange} />);
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

test('a key too many in a full field is no new entry', () => {
  const change = jest.fn();
  const field = { text: 'HDFC0001234', error: null, change };
  render(<AuthField label="IFSC" take={(text) => noBlanks(text, 11)} field={field} />);
  const input = screen.getByDisplayValue('HDFC0001234');
  for (const typed of ['HDFC00012345', 'HDFC 0001234', 'HDFC000123']) fireEvent.changeText(input, typed);
  expect(change.mock.calls).toEqual([['HDFC000123']]);
});

test('a form screen shows what is wrong once it has been checked', () => {
  class Ticket extends BaseComponent<object, { title: string }> {
    state = { title: '', validate: true };
    render = () => (
      <Text onPress={() => this.validate({ title: { required: true } })}>
        {this.getErrorForField('title')[0]?.messages[0] ?? 'Send'}
      </Text>
    );
  }
  render(<Ticket />);
  fireEvent.press(screen.getByText('Send'));
  screen.getByText('The title field is mandatory.');
});

test('a form is sent once, however often its button is tapped, and again after the answer', async () => {
  let answer = () => {};
  const send = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  const { result } = renderHook(() => useSubmit(send));
  act(() => {
    void result.current.submit();
    void result.current.submit();
  });
  expect(result.current.isSubmitting).toBe(true);
  expect(send).toHaveBeenCalledTimes(1);
  await act(async () => answer());
  expect(result.current.isSubmitting).toBe(false);
  act(() => void result.current.submit());
  expect(send).toHaveBeenCalledTimes(2);
});
