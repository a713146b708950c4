/*
 * Drives the form against the real store, with an in-process sample backend in place of HTTP: a
 * bad address, a corrected one, then the way back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '../../store';
import { ResetLinkForm } from './ResetLinkForm';

jest.mock('../../platform/http', () => jest.requireActual('../../sample-backend/inProcess'));

/**
 * The asynchronous `act` lets the work that a press starts settle before the test goes on.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

test('has a reset link sent to a valid address only', async () => {
  const onClose = jest.fn();
  render(
    <Provider store={store}>
      <ResetLinkForm onClose={onClose} />
    </Provider>,
  );
  fireEvent.changeText(screen.getByLabelText('Email'), 'asha@');
  await press('Send Link');
  fireEvent.changeText(screen.getByLabelText('Email'), 'asha@example.in');
  // An error must not outlive an edit of the text.
  expect(screen.queryByText('Please enter valid email id')).toBeNull();
  await press('Send Link');
  await screen.findByText('Email has been send to asha@example.in');
  await press('Log in with Password');
  expect(onClose).toHaveBeenCalled();
});
