import { Linking } from 'react-native';

import { alert } from '../platform/alert';
import { maySave, save, saveAndOpen } from '../platform/files';
import { send as sendForText, sendForBytes } from '../platform/http';
import { store } from '../store';
import { showError, showModal } from '../store/common/plain';
import { LOGOUT } from '../store/session';
import { navigate } from '../utils/navigation';
import * as platform from '../utils/platform';
import { showToast } from '../utils/toast';
import { downloadFile, isSentAsPdf, openDocument, savePicture } from './downloads';

jest.mock('../platform/alert', () => ({ alert: jest.fn() }));
jest.mock('../platform/files', () => ({
  maySave: jest.fn(async () => true),
  save: jest.fn(async () => true),
  saveAndOpen: jest.fn(),
}));
jest.mock('../platform/http', () => ({ send: jest.fn(), sendForBytes: jest.fn() }));
jest.mock('../utils/navigation', () => ({ navigate: jest.fn() }));
jest.mock('../utils/toast', () => ({ showToast: jest.fn() }));

const send = jest.mocked(sendForBytes);
const answer = (type: string | null, text: string, status = 200) =>
  send.mockResolvedValueOnce({
    status,
    data: new TextEncoder().encode(text).buffer as ArrayBuffer,
    header: (name) => (name.toLowerCase() === 'content-type' ? type : null),
  });
const saved = () => {
  const [name, type, data] = jest.mocked(saveAndOpen).mock.calls[0] ?? [];
  return name && [name, type, new TextDecoder().decode(data)];
};
const dialog = () => store.getState().common.modal;

const URL = 'https://files.example/policy?id=1&copy=2';
type Download = Parameters<typeof downloadFile>;
const PLAIN: Download = [URL];
const POSTED: Download = [
  URL,
  false,
  'POST',
  { 'content-type': 'application/json' },
  { data: { id: 7 } },
  true,
];
const CHECKED: Download = [URL, false, 'GET', {}, null, false, true];

beforeEach(() => {
  jest.useFakeTimers({ now: 1760000000000 });
  jest.clearAllMocks();
});

test.each([
  ['a PDF', 'application/pdf', 'pdf', 'application/pdf'],
  ['a type with a charset, in capitals', 'Text/CSV; charset=utf-8', 'csv', 'text/csv'],
  ['bytes of an unknown type', 'binary/octet-stream', 'pdf', 'application/pdf'],
  ['a type without a usual ending', 'application/x-policy', 'bin', 'application/x-policy'],
])('saves %s under the time and the ending of its type', async (_, type, ending, savedType) => {
  answer(type, 'policy');
  await downloadFile(URL);
  expect(saved()).toEqual([`1760000000000.${ending}`, savedType, 'policy']);
  expect(dialog().props).toEqual({ show: true, payload: { value: '1' } });
  jest.advanceTimersByTime(200);
  expect(dialog()).toEqual({ type: 'PROGRESS_BAR', props: { show: false } });
});

test('a page may post for a PDF that comes as Base64 in a record', async () => {
  answer('text/html', JSON.stringify({ data: btoa('%PDF') }));
  await downloadFile(...POSTED);
  expect(send.mock.calls[0][0]).toMatchObject({ method: 'POST', url: URL, body: '{"data":{"id":7}}' });
  expect(saved()).toEqual(['1760000000000.pdf', 'application/pdf', '%PDF']);
});

test.each([
  ['an error page', 'text/html', '<h1>Gone</h1>', 404, PLAIN, ['Download Failed', undefined]],
  [
    'an error report',
    'application/json; charset=utf-8',
    '{"msg":"No data"}',
    200,
    CHECKED,
    ['Error', 'No data'],
  ],
  [
    'a refusal with its reason',
    'application/json',
    '{"msg":"No statement"}',
    404,
    CHECKED,
    ['Error', 'No statement'],
  ],
  ['a refusal without one', 'application/json', '{}', 404, CHECKED, ['Download Failed', undefined]],
  ['a bare error report', 'application/json', '{}', 200, CHECKED, ['Error', 'Somthing went wrong.']],
  ['no record around the PDF', 'application/pdf', '%PDF', 200, POSTED, ['Download Failed', undefined]],
  [
    'a record without a PDF',
    'application/json',
    '{"data":null}',
    200,
    POSTED,
    ['Download Failed', undefined],
  ],
] as const)('saves nothing when the answer is %s', async (_, type, text, status, download, shown) => {
  answer(type, text, status);
  await downloadFile(...download);
  expect(alert).toHaveBeenCalledWith(...shown);
  expect(saveAndOpen).not.toHaveBeenCalled();
  expect(dialog().props).toEqual({ show: false });
});

test('the dialog that a caller has opened closes when no download starts', async () => {
  const open = () => store.dispatch(showModal('PROGRESS_BAR', { show: true }));
  open();
  await downloadFile('');
  expect(dialog().props).toEqual({ show: false });

  open();
  await downloadFile('file:///data/storage/user');
  expect(dialog().props).toEqual({ show: false });
  expect(alert).toHaveBeenLastCalledWith('Download Failed', undefined);

  open();
  jest.mocked(maySave).mockResolvedValueOnce(false);
  await downloadFile(URL);
  expect(dialog().props).toEqual({ show: false });
  expect(alert).toHaveBeenLastCalledWith(
    'Error',
    'Permission to save denied. Please provide permission to store.',
  );
  expect(send).not.toHaveBeenCalled();
});

test('without an answer the dialog closes and the partner is told', async () => {
  send.mockRejectedValueOnce(new Error('No answer'));
  await downloadFile(URL);
  expect(dialog().props).toEqual({ show: false });
  expect(showToast).toHaveBeenCalledWith('error', 'Internet Unavailable');
});

test('reports five steps, and leaves a dialog alone that has come up meanwhile', async () => {
  const seen: unknown[] = [];
  send.mockImplementationOnce(async ({ onDownload }) => {
    onDownload!(50, 0); // the size is unknown
    for (let received = 0; received <= 100; received += 5) {
      onDownload!(received, 100);
      const { value } = dialog().props.payload;
      if (value && value !== seen.at(-1)) seen.push(value);
    }
    store.dispatch(showError('The server is down'));
    return { status: 200, data: new ArrayBuffer(1), header: () => null };
  });
  await downloadFile(URL);
  jest.advanceTimersByTime(200);
  expect(seen).toEqual(['0.2', '0.4', '0.6', '0.8', '1.0']);
  expect(dialog().type).toBe('MESSAGE_BOX');
});

test('the address tells the type of bytes that the service can’t name', async () => {
  answer('application/octet-stream', 'photo');
  await downloadFile('https://files.example/photo.JPEG?id=1');
  expect(saved()).toEqual(['1760000000000.jpg', 'image/jpeg', 'photo']);
});

test.each([
  ['Application/PDF; charset=x', 200, true],
  ['application/octet-stream', 200, false],
  [null, 200, false],
  ['application/pdf', 403, false],
])('%s with status %i can be shown as a PDF: %s', async (type, status, expected) => {
  jest.mocked(sendForText).mockResolvedValueOnce({ status, data: '', header: () => type });
  expect(await isSentAsPdf(URL)).toBe(expected);
});

test('a document that comes after a logout is dropped', async () => {
  send.mockImplementationOnce(async () => {
    store.dispatch({ type: LOGOUT });
    return { status: 200, data: new ArrayBuffer(1), header: () => null };
  });
  await downloadFile(URL);
  expect(saveAndOpen).not.toHaveBeenCalled();
  expect(dialog().type).toBeNull();
});

test('the online viewer gets the whole address', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await downloadFile(URL, true);
  expect(open).toHaveBeenCalledWith(
    expect.stringMatching(/url=https%3A%2F%2Ffiles.example%2Fpolicy%3Fid%3D1%26copy%3D2$/),
  );
  expect(send).not.toHaveBeenCalled();
});

test('on iOS a document opens as a page of the app', () => {
  jest.replaceProperty(platform, 'isIOS', true);
  openDocument(URL);
  openDocument(URL, { title: 'Renewal Notice', inViewer: true });
  openDocument('');
  jest.restoreAllMocks();
  expect(jest.mocked(navigate).mock.calls).toEqual([
    ['WebView', { url: URL, title: 'Download' }],
    ['WebView', { url: URL, title: 'Renewal Notice' }],
  ]);
  expect(send).not.toHaveBeenCalled();
});

test('the partner hears whether a picture was saved', async () => {
  const savePoster = async (base64 = btoa('poster')) => {
    await savePicture('poster.jpg', 'image/jpeg', base64);
    return jest.mocked(alert).mock.lastCall?.[0];
  };
  expect(await savePoster()).toBe('Downloaded successfully');
  expect(save).toHaveBeenCalledWith('poster.jpg', 'image/jpeg', new TextEncoder().encode('poster'));
  jest.mocked(save).mockResolvedValueOnce(false);
  expect(await savePoster()).toBe('Download Failed');
  jest.mocked(save).mockRejectedValueOnce(new Error('The disk is full'));
  expect(await savePoster()).toBe('Download Failed');
  expect(await savePoster('no picture')).toBe('Download Failed');
});
