import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';

import { dialogs } from '../app/dialogs';
import { log } from '../platform/log';
import { logout } from '../services/logout';
import { store } from '../store';
import { hideModal, showError, showModal, showSuccess } from '../store/common/plain';
import { LOGOUT } from '../store/session';
import { ModalRoot } from './ModalRoot';

jest.mock('../services/logout', () => ({ logout: jest.fn(async () => {}) }));

const dispatch = (action: { type: string }) => act(async () => void store.dispatch(action));
const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const modal = () => store.getState().common.modal;

function Form({ label }: { label: string }) {
  const [value, setValue] = useState('');
  return <TextInput accessibilityLabel={label} value={value} onChangeText={setValue} />;
}
const Broken = () => {
  throw new Error('no data');
};

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch({ type: LOGOUT });
  render(
    <Provider store={store}>
      <ModalRoot dialogs={{ ...dialogs, OPEN_CAMERA: Form, BROKEN: Broken }} />
    </Provider>,
  );
});
afterEach(() => {
  jest.useRealTimers();
});

test.each([
  ['a text', 'Invalid PAN', 'Invalid PAN'],
  ['a list', ['First', 'Second'], 'First'],
  ['a record of lists', { email: ['Enter a valid e-mail.'] }, 'Enter a valid e-mail.'],
  ['nothing that can be read', { code: 7 }, 'Something went wrong'],
])('the message box shows %s from the server', async (_, message, shown) => {
  await dispatch(showError(message as string));
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

test('only "OK" closes a box that is not cancelable, and it answers a double tap once', async () => {
  const onModalClose = jest.fn(() => expect(modal().props.show).toBe(false));
  const box = { show: true, message: 'Saved', messageType: 'success', cancelable: false, onModalClose };
  await dispatch(showModal('MESSAGE_BOX', box));
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  expect(modal().props.show).toBe(true);

  const ok = screen.getByText('OK');
  fireEvent.press(ok);
  fireEvent.press(ok);
  expect(onModalClose).toHaveBeenCalledTimes(1);
  await wait(500);
  expect(screen.queryByText('Saved')).toBeNull();
  expect(logout).not.toHaveBeenCalled();
});

test('a message lies over a dialog, which goes on below it', async () => {
  const show = (label: string) => dispatch(showModal('OPEN_CAMERA', { show: true, label }));
  await show('Amount');
  fireEvent.changeText(screen.getByLabelText('Amount'), '500');
  await dispatch(showError('Internet Unavailable'));
  await show('Sum');
  fireEvent.press(screen.getByText('OK'));
  await wait(500);
  expect(screen.getByLabelText('Sum')).toHaveProp('value', '500');
});

const open = (type: string) => showModal(type, { show: true });
const close = (type: string) => hideModal(type, { show: false });
test.each([
  ['one dialog takes the place of another', [open('IMAGEPICKER'), open('MEETING')], ['MEETING']],
  ['a closed message', [open('MEETING'), open('MESSAGE_BOX'), close('MESSAGE_BOX')], ['MEETING']],
  ['a dialog that ends below', [open('MEETING'), open('MESSAGE_BOX'), close('MEETING')], ['MESSAGE_BOX']],
  ['a dialog over a message', [open('MESSAGE_BOX'), open('MEETING')], ['MEETING', 'MESSAGE_BOX']],
  ['a note over a message', [open('MESSAGE_BOX'), open('TOPSNACKBAR')], ['TOPSNACKBAR', 'MESSAGE_BOX']],
  [
    'a failure after a success',
    [showSuccess('Saved', () => {}), showError('No')],
    ['MESSAGE_BOX', 'MESSAGE_BOX'],
  ],
  ['a logout', [open('MEETING'), open('MESSAGE_BOX'), { type: LOGOUT }], []],
  ['a dialog that has failed', [open('MEETING'), hideModal('MEETING', {})], []],
])('%s', async (_, actions, expected) => {
  for (const action of actions) await dispatch(action);
  const { modal: newest, modals } = store.getState().common;
  const shown = Object.values(modals).filter(({ props }) => props.show);
  expect(shown.map(({ type }) => type).sort()).toEqual([...expected].sort());
  expect(newest).toMatchObject(
    expected.length ? { type: expected[0], props: { show: true } } : { props: {} },
  );
});

test('the message of a dead token ends the session', async () => {
  const text = 'Authentication token has expired. Please login again to continue';
  for (const [message, times] of [
    [text, 0],
    [`${text}.`, 1],
  ] as const) {
    await dispatch(showError(message));
    fireEvent.press(screen.getByText('OK'));
    expect(logout).toHaveBeenCalledTimes(times);
  }
  expect(logout).toHaveBeenCalledWith({ tokenIsDead: true });
});

test('an unknown key shows nothing', async () => {
  const warn = jest.spyOn(log, 'warn').mockImplementation();
  await dispatch(showModal('NO_SUCH_DIALOG', { show: true }));
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('NO_SUCH_DIALOG'));
  expect(screen.toJSON()).toBeNull();
  await dispatch(hideModal('NO_SUCH_DIALOG', { show: false }));
});

test('a dialog that fails leaves room for the next one, and a message alone', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  await dispatch(showModal('BROKEN', { show: true }));
  expect(screen.toJSON()).toBeNull();
  await dispatch(showError('Internet Unavailable'));
  await dispatch(showModal('BROKEN', { show: true }));
  expect(screen.getByText('Internet Unavailable')).toBeOnTheScreen();
  report.mockRestore();
});
