import { act, render, screen } from '@testing-library/react-native';

import { showToast } from '../utils/toast';
import { ToastHost } from './ToastHost';

test('a short message is heard for as long as it shows', () => {
  jest.useFakeTimers();
  render(<ToastHost />);
  act(() => showToast('success', 'Saved'));
  const heard = () => screen.queryByText('Saved', { includeHiddenElements: false });
  expect(heard()).toBeOnTheScreen();
  act(() => void jest.advanceTimersByTime(3000));
  expect(heard()).toBeNull();
});
