import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';

import type { VideoCameraProps } from '../../../platform/VideoCamera';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { navigate, navigationRef } from '../../../utils/navigation';
import { uploadVideo } from '../actions/videoUpload';
import { Instruction } from './Instruction';
import { LifeVideo } from './LifeVideo';
import { indianTime, VideoRecorder } from './VideoRecorder';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../platform/VideoCamera', () => ({ VideoCamera: MockCamera }));
const told = jest.spyOn(Alert, 'alert').mockImplementation();

/** Films until it is stopped. */
function MockCamera({ ref, onReady }: VideoCameraProps) {
  const end = useRef<(clip: string) => void>(undefined);
  useImperativeHandle(ref, () => ({
    record: () => new Promise((resolve) => (end.current = resolve)),
    stop: () => end.current?.('file:///film.mp4'),
  }));
  useEffect(onReady, [onReady]);
  return null;
}

const { control, signIn } = backend;
const Stack = createNativeStackNavigator();
const Other = () => null;
const searches = () => control.calls.filter(({ api }) => api === 'lifeVedioSearch');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const front = () => navigationRef.getCurrentRoute()?.name;

beforeEach(() => {
  control.reset();
  told.mockClear();
  const session = signIn();
  store.dispatch({ type: 'user:loginSuccess', payload: { data: session } });
  store.dispatch({ type: 'user:setToken', payload: { token: session.token } });
});

const open = () =>
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="LifeVideo" component={LifeVideo} />
          <Stack.Screen name="LifeVideoInstruction" component={Instruction} />
          <Stack.Screen name="VideoCapture" component={Other} />
          <Stack.Screen name="Notification" component={Other} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

const NUMBER = 'Please enter valid document number';
const AADHAAR = 'Please enter valid Aadhar Card number';
test.each([
  [[], NUMBER],
  [[['Enter Pan Card No.', 'A'], ['Enter Pan Card No.', '']], NUMBER], // prettier-ignore
  [[['Enter Aadhar No.', '123456789012']], AADHAAR],
  [[['Enter Aadhar No.', '23456789012']], AADHAAR],
  [[['Enter Pan Card No.', 'ABCPK1234']], 'Please enter valid Pan Card number'],
])('typing %j is refused: %s', (typed, message) => {
  open();
  for (const [label, text] of typed) type(label, text);
  press('START');
  expect(told).toHaveBeenCalledWith('', message, undefined, undefined);
  expect(searches()).toEqual([]);
});

test('the last field typed in is searched, once, and the instructions open', async () => {
  open();
  type('Enter Aadhar No.', '234567890123');
  type('Enter Pan Card No.', 'abcpk1234f');
  expect(screen.getByLabelText('Enter Aadhar No.')).toHaveDisplayValue('');
  press('START');
  press('START');
  await waitFor(() => expect(front()).toBe('LifeVideoInstruction'));
  expect(searches().map(({ params }) => params)).toEqual([
    expect.objectContaining({ docType: '2', document: 'abcpk1234f' }),
  ]);
});

test('nothing opens on top of the screen that the partner has gone on to', async () => {
  const release = control.hold('lifeVedioSearch');
  open();
  type('Enter Application No.', 'LA1');
  press('START');
  act(() => navigate('Notification'));
  release();
  await waitFor(() => expect(store.getState().app.life.document_number).toBe('LA1'));
  expect(front()).toBe('Notification');
});

test('no customer is filmed before the questions have come', async () => {
  store.dispatch({ type: 'LIFE_VIDEO_INSTRUATION', payload: { question_list: [], sumTime: 0 } });
  open();
  control.fail('lifeVideoQuestion', 500, {}, 2);
  act(() => navigate('LifeVideoInstruction'));
  const isIdle = () => expect(screen.getByRole('button', { name: 'PROCEED' })).toBeEnabled();
  await waitFor(isIdle);
  press('PROCEED');
  await waitFor(isIdle);
  expect(front()).toBe('LifeVideoInstruction');
  press('PROCEED');
  await waitFor(() => expect(front()).toBe('VideoCapture'));
  expect(store.getState().app.life.videoInstrustion).not.toEqual([]);
});

test('a rejected request is recorded again, and each opening loads the list', async () => {
  open();
  const status = { openFolder: false, closeFolder: true, filterSearch: 'Close' };
  act(() => navigate('LifeVideo', status));
  fireEvent.press((await screen.findAllByRole('button', { name: 'Record Again' }))[0]);
  await waitFor(() => expect(front()).toBe('LifeVideoInstruction'));
  expect(store.getState().app.life).toMatchObject({ document_type: 2, document_UUID: 'video-2' });

  act(() => navigationRef.goBack());
  act(() => navigate('LifeVideo', { ...status }));
  await waitFor(() => expect(control.calls.filter(({ api }) => api === 'lifeVideoList')).toHaveLength(2));
});

test('only a photo and a film are taken, for a new request or the rejected one', async () => {
  const photo = Buffer.from('ffd8ffe0', 'hex').toString('base64');
  const film = Buffer.from('1a45dfa3', 'hex').toString('base64');
  const send = (document_UUID: string, sent = film) =>
    uploadVideo({ document_type: 3, document_number: 'LA1', document_UUID }, photo, sent, onProgress);
  const onProgress = jest.fn();
  expect(await send('')).toEqual({ document_name: 3, document_number: 'LA1' });
  expect(onProgress).toHaveBeenLastCalledWith(100);
  await send('video-2');
  expect(control.calls.map(({ params }) => params.uuid)).toEqual([undefined, 'video-2']);
  await expect(send('', photo)).rejects.toThrow('400');
  control.fail('createVideo', 399, '<p>Done</p>');
  expect(await send('')).toBeUndefined();
});

test('the camera ends under another screen, also when a film proves too short only there', async () => {
  const close = jest.fn();
  const Film = () => (
    <VideoRecorder close={close} videoSave={jest.fn()} propsVideo={{ videoInstrustion: [] }} />
  );
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Film" component={Film} />
        <Stack.Screen name="Notification" component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await waitFor(() => expect(screen.getByRole('button', { name: 'Record' })).toBeEnabled());
  press('Record');
  press('Stop recording');
  act(() => navigate('Notification'));
  expect(close).not.toHaveBeenCalled();
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1), { timeout: 4000 });
});

test('the time in India', () => {
  expect(indianTime(Date.UTC(2024, 2, 4, 18, 35))).toBe('5/3/2024 00:05');
});
