import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ModalContainer } from './ModalContainer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a dialog shows, closes by a tap beside it, and is gone after its animation', () => {
  const close = jest.fn();
  const dialog = (isVisible: boolean) => (
    <ModalContainer isVisible={isVisible} onBackdropPress={close}>
      <Text>Hello</Text>
    </ModalContainer>
  );
  const { rerender } = render(dialog(false));
  expect(screen.queryByText('Hello')).toBeNull();

  rerender(dialog(true));
  act(() => jest.runAllTimers());
  screen.getByText('Hello');
  const beside = screen.getByTestId('backdrop', { includeHiddenElements: true });
  fireEvent(beside, 'responderRelease');

  rerender(dialog(false));
  screen.getByText('Hello');
  fireEvent(beside, 'responderRelease');
  expect(close).toHaveBeenCalledTimes(1);
  act(() => jest.runAllTimers());
  expect(screen.queryByText('Hello')).toBeNull();
});
