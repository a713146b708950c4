import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { ZVFirebase } from '../utils/analytics';
import { UpdateAppPopup } from './UpdateAppPopup';

test('a major update leads to the store and can be closed by nothing else', () => {
  const shoot = jest.spyOn(ZVFirebase, 'shootEvent').mockImplementation(() => {});
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no store'));
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const closeModal = jest.fn();
  const props = { show: true, message: 'A new version', storeUrl: 'https://store.test/app', closeModal };
  render(<UpdateAppPopup {...props} cancelable={false} updateType="major" />);
  expect(screen.queryByText('Later')).toBeNull();
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  expect(closeModal).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('UPDATE NOW'));
  expect(shoot).toHaveBeenCalledWith('Force_Update');
  expect(closeModal).toHaveBeenCalledWith(false);
  expect(open).toHaveBeenCalledWith('https://store.test/app');

  screen.rerender(<UpdateAppPopup {...props} />);
  fireEvent.press(screen.getByText('Later'));
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  expect(closeModal.mock.calls.slice(1)).toEqual([[false], []]);
});
