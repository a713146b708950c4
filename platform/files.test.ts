import { startActivityAsync } from 'expo-intent-launcher';
import { PermissionsAndroid, Platform } from 'react-native';

import { maySave, removeOldFiles, removeTraces, save, saveAndOpen } from './files';

// The folders that there are for the app, and what lies in them.
const mockGranted = new Set<string>();
const mockFiles: string[] = [];
let mockListed: object[] = [];
const mockPick = jest.fn();
jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));
jest.mock('expo-file-system', () => {
  const fileIn = (folder: string, name: string) => ({
    contentUri: `content://${folder}/${name}`,
    write: () => void mockFiles.push(`${folder}/${name}`),
    copy: async ({ uri }: { uri: string }) => void mockFiles.push(`${uri}/${name}`),
  });
  class Directory {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    create = () => void mockGranted.add(this.uri);
    delete = () => void mockGranted.delete(this.uri);
    list = () => mockListed;
    static pickDirectoryAsync = () => mockPick();
    get exists() {
      return mockGranted.has(this.uri);
    }
    createFile = (name: string) => fileIn(this.uri, name);
  }
  const File = jest.fn(({ uri }: Directory, name: string) => fileIn(uri, name));
  return { Directory, File, Paths: { cache: 'cache' } };
});

const onAndroid = (version: number) => jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
const open = () => saveAndOpen('1.pdf', 'application/pdf', new Uint8Array(1));
const choose = (uri: string) =>
  mockPick.mockImplementationOnce(async () => {
    mockGranted.add(uri);
    return { uri };
  });

test('since Android 13 the partner chooses a folder once, and again when the phone has taken it back', async () => {
  onAndroid(33);
  expect(await maySave()).toBe(true);
  mockPick.mockRejectedValueOnce(new Error('cancelled'));
  await open();
  expect(mockFiles).toEqual([]);

  choose('policies');
  await open();
  await open();
  mockGranted.clear();
  choose('documents');
  await open();
  expect(mockPick).toHaveBeenCalledTimes(3);
  expect(mockFiles.splice(0)).toEqual(['policies/1.pdf', 'policies/1.pdf', 'documents/1.pdf']);
});

test('before Android 11 the partner allows it, and until 13 he finds the document among his downloads', async () => {
  const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValueOnce('denied');
  onAndroid(30);
  expect(await maySave()).toBe(true);
  onAndroid(27);
  expect(await maySave()).toBe(false);
  request.mockResolvedValueOnce('granted');
  expect(await maySave()).toBe(true);

  await open();
  expect(mockFiles).toContain('file:///storage/emulated/0/Download/1.pdf');
  expect(startActivityAsync).toHaveBeenLastCalledWith(
    'android.intent.action.VIEW',
    expect.objectContaining({ data: 'content://cache/Documents/1.pdf', type: 'application/pdf' }),
  );
});

test('a picture is saved without being opened, and the caller hears when it was not', async () => {
  onAndroid(33);
  jest.mocked(startActivityAsync).mockClear();
  mockGranted.clear();
  const picture = ['poster.jpg', 'image/jpeg', new Uint8Array(1)] as const;
  mockPick.mockRejectedValueOnce(new Error('cancelled'));
  expect(await save(...picture)).toBe(false);
  choose('pictures');
  expect(await save(...picture)).toBe(true);
  expect(mockFiles).toContain('pictures/poster.jpg');
  expect(startActivityAsync).not.toHaveBeenCalled();
});

test('what the partner leaves behind goes, and what the app still needs stays', async () => {
  mockGranted.clear();
  onAndroid(27);
  await open();
  for (const folder of ['Camera', 'ImagePicker', 'WebView']) mockGranted.add(`cache/${folder}`);
  await removeTraces();
  expect([...mockGranted]).toEqual(['cache/WebView']);
});

test('at a start only the files of the days before go', () => {
  mockGranted.clear();
  mockGranted.add('cache/Download');
  const gone: number[] = [];
  const hour = 60 * 60 * 1000;
  mockListed = [1, 23, 25].map((age) => ({
    info: () => ({ modificationTime: Date.now() - age * hour }),
    delete: () => void gone.push(age),
  }));
  removeOldFiles();
  expect(gone).toEqual([25]);
});
