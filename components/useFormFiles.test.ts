import { act, renderHook } from '@testing-library/react-native';

import type { PickedFile } from '../platform/pickers';
import { useFormFiles } from './useFormFiles';

const photo = (name: string): PickedFile => ({ uri: `file:///${name}`, type: 'image/png', name });

/** A form whose files get ready, or fail, when the test says so. */
function openForm() {
  const waiting = new Map<string, { resolve: (file?: PickedFile) => void; reject: (error: Error) => void }>();
  const prepare = (picked: PickedFile) =>
    new Promise<PickedFile | undefined>((resolve, reject) => {
      waiting.set(picked.name, { resolve, reject });
    });
  const { result } = renderHook(() => useFormFiles(prepare));
  return {
    pick: (slot: string, name: string) => act(async () => void result.current.add(slot, photo(name))),
    finish: (name: string) => act(async () => waiting.get(name)!.resolve(photo(`small ${name}`))),
    fail: (name: string) => act(async () => waiting.get(name)!.reject(new Error('No picture'))),
    refuse: (name: string) => act(async () => waiting.get(name)!.resolve()),
    remove: (slot: string) => act(async () => result.current.remove(slot)),
    isReady: () => result.current.isReady,
    files: () => Object.entries(result.current.files).map(([slot, file]) => `${slot}: ${file?.name}`),
  };
}

test('the form waits until every picked file is ready, and keeps the order in which they were picked', async () => {
  const form = openForm();
  await form.pick('pan', 'a');
  await form.pick('cheque', 'b');
  await form.finish('b');
  expect([form.isReady(), form.files()]).toEqual([false, ['cheque: small b']]);
  await form.finish('a');
  expect([form.isReady(), form.files()]).toEqual([true, ['pan: small a', 'cheque: small b']]);
});

test('a file whose slot was emptied, or filled anew, is dropped', async () => {
  const form = openForm();
  await form.pick('card 1', 'a');
  await form.remove('card 1');
  expect(form.isReady()).toBe(true);
  await form.pick('card 2', 'b');
  await form.pick('card 2', 'c');
  await form.finish('c');
  await form.finish('a');
  await form.finish('b');
  expect(form.files()).toEqual(['card 2: small c']);
});

test('a file that cannot be used leaves the earlier one in place', async () => {
  const form = openForm();
  await form.pick('pan', 'a');
  await form.finish('a');
  await form.pick('pan', 'b');
  await form.fail('b');
  await form.pick('cheque', 'c');
  await form.refuse('c');
  expect([form.isReady(), form.files()]).toEqual([true, ['pan: small a']]);
});
