import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { dialogs } from '../../app/dialogs';
import { iMeetingApiRouter } from '../../api/router';
import { SET_TOKEN, UPDATE_USER } from '../../features/auth/slices/user';
import { alert } from '../../platform/alert';
import { pickPdf, pickPhoto } from '../../platform/pickers';
import { share } from '../../platform/share';
import { store } from '../../store';
import { showError, showModal } from '../../store/common/plain';
import { LOGOUT } from '../../store/session';
import { navigate } from '../../utils/navigation';
import { ModalRoot } from '../ModalRoot';

jest.mock('../../platform/alert', () => ({ alert: jest.fn() }));
jest.mock('../../platform/pickers', () => ({ pickPhoto: jest.fn(), pickPdf: jest.fn() }));
jest.mock('../../platform/share', () => ({ share: jest.fn(async () => {}) }));
jest.mock('../../utils/navigation', () => ({ navigate: jest.fn() }));
jest.mock('../../api/router', () => ({
  ...jest.requireActual('../../api/router'),
  iMeetingApiRouter: jest.fn(),
}));

const modal = () => store.getState().common.modal;
const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const open = async (key: string, props: object = {}) => {
  await act(async () => void store.dispatch(showModal(key, { show: true, ...props })));
  await wait(50);
};
const press = async (label: string) => {
  const button = screen.getByRole('button', { name: label });
  fireEvent.press(button);
  fireEvent.press(button);
  await wait(0);
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch({ type: LOGOUT });
  render(
    <Provider store={store}>
      <ModalRoot dialogs={dialogs} />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

test('the snack bar goes 1.5 s after it came, whatever it says meanwhile', async () => {
  await open('TOPSNACKBAR', { message: 'Saved' });
  await wait(900);
  await open('TOPSNACKBAR', { message: 'Saved again' });
  expect(screen.getByText('Saved again')).toBeOnTheScreen();
  await wait(600);
  expect(modal()).toEqual({ type: 'TOPSNACKBAR', props: { show: false, error: false } });
});

test('the snack bar leaves a message alone that has come up meanwhile', async () => {
  await open('TOPSNACKBAR', { message: 'Saved' });
  await act(async () => void store.dispatch(showError('Internet Unavailable')));
  await wait(3000);
  expect(modal()).toMatchObject({ type: 'MESSAGE_BOX', props: { show: true } });
});

const LIMIT = 10_000_000;
test.each([
  { option: 'Gallery', size: LIMIT, given: { uri: 'file:///a', type: 'image/png', name: 'a' } },
  { option: 'Gallery', size: LIMIT + 1, given: undefined },
  { option: 'PDF Document', size: 5, given: { uri: 'file:///a', type: 'image/png', name: 'a', size: 5 } },
  { option: 'PDF Document', size: LIMIT + 1, given: undefined },
])('a file from "$option" with $size bytes', async ({ option, size, given }) => {
  const file = { uri: 'file:///a', type: 'image/png', name: 'a', size };
  jest.mocked(option === 'Gallery' ? pickPhoto : pickPdf).mockResolvedValue(file);
  const onImageSelect = jest.fn();
  await open('IMAGEPICKER', { onImageSelect, optionsVisiblity: { document: true } });
  await press(option);
  expect(onImageSelect.mock.calls).toEqual(given ? [[given]] : []);
  expect(alert).toHaveBeenCalledTimes(given ? 0 : 1);
  expect(modal().props.show).toBe(false);
});

test('the progress bar ignores what it cannot use', async () => {
  const steps = [
    [{ indeterminate: true }, null],
    [{ value: 0 }, null],
    [{ value: '0.0' }, '0%'],
    [{ value: '0.7' }, '70%'],
    [{ value: '1.5' }, '70%'],
    [{ value: 'soon' }, '70%'],
    [{ indeterminate: false }, '70%'],
    [{ indeterminate: true }, null],
    [{ value: '1' }, '100%'],
  ] as const;
  for (const [payload, text] of steps) {
    await open('PROGRESS_BAR', { payload });
    expect(screen.queryByText(/%$/)?.props.children ?? null).toBe(text);
  }
});

describe('meetings', () => {
  beforeEach(() => void store.dispatch({ type: SET_TOKEN, payload: { token: 'a&b' } }));
  const page = (end: string) => ['WebView', expect.objectContaining({ url: expect.stringMatching(end) })];

  test('the booking page gets the session of the partner', async () => {
    await open('MEETING');
    await press('Create Meeting');
    expect(jest.mocked(navigate).mock.calls).toEqual([page('source=app&token=a%26b$')]);
  });

  test.each([
    ['opens when the service answers', { id: 7 }, false, 1],
    ['stays closed without an id', {}, false, 0],
    ['stays closed when another dialog has come up', { id: 7 }, true, 0],
  ])('an instant meeting %s', async (_, answer, isReplaced, times) => {
    jest
      .mocked(iMeetingApiRouter)
      .mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 500, answer)));
    await open('MEETING');
    await press('Instant Life Meeting');
    expect(iMeetingApiRouter).toHaveBeenCalledTimes(1);
    expect(modal().props.show).toBe(false);
    await open(isReplaced ? 'SHAREUS' : 'TOPSNACKBAR');
    await wait(600);
    expect(jest.mocked(navigate).mock.calls).toEqual(times ? [page('/join-meeting/7$')] : []);
  });
});

test('a double tap shares the link of the partner once', async () => {
  store.dispatch({ type: SET_TOKEN, payload: { token: 't' } });
  store.dispatch({ type: UPDATE_USER, payload: { user: { first_name: 'Asha', executive_code: 'ZV12' } } });
  await open('SHAREUS');
  expect(screen.getByText('Asha')).toBeOnTheScreen();
  await press('Share');
  expect(share).toHaveBeenCalledTimes(1);
  expect(share).toHaveBeenCalledWith({ message: expect.stringMatching(/insurance!!\n.*\/cse\/ZV12$/) });
});
