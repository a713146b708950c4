import { ImageManipulator } from 'expo-image-manipulator';

import { shrinkPhoto } from './crop';
import { fileSize } from './files';

jest.mock('./files', () => ({ fileSize: jest.fn() }));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: { manipulate: jest.fn() },
}));

/** A picture of this width; the address of what is saved tells its width. */
const editor = (width: number): object => ({
  renderAsync: async () => ({ width, saveAsync: async () => ({ uri: `file:///${width}` }) }),
  resize: (size: { width: number }) => editor(size.width),
});

const photo = { uri: 'file:///photo', type: 'image/png', name: 'my.scan.png' };
const copy = { type: 'image/jpeg', name: 'my.scan.jpg' };

test.each([
  ['5 MB stays as it is', 5_000_000, 4000, photo],
  ['a larger one becomes a narrower JPEG', 5_000_001, 4000, { ...copy, uri: 'file:///2000' }],
  ['a narrow one is not enlarged', 5_000_001, 1500, { ...copy, uri: 'file:///1500' }],
])('a photo of %s', async (_, size, width, expected) => {
  jest.mocked(fileSize).mockResolvedValue(size);
  jest.mocked(ImageManipulator.manipulate).mockReturnValue(editor(width) as never);
  expect(await shrinkPhoto(photo)).toEqual(expected);
});
