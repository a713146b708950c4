import { fileSize, type PickedFile } from './files';

export type Area = { x: number; y: number; width: number; height: number };
export type Picture = { uri: string; width: number; height: number };
export type OpenPicture = Omit<Picture, 'uri'> & {
  /** Saves a part of the picture, given in its own pixels, as a new JPEG. */
  crop: (area: Area) => Promise<Picture>;
};

/** Opens a picture for cropping, turned the way in which it is shown. */
export async function openPicture(uri: string): Promise<OpenPicture> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const whole = await ImageManipulator.manipulate(uri).renderAsync();
  return {
    width: whole.width,
    height: whole.height,
    crop: async ({ x, y, width, height }) => {
      const part = await ImageManipulator.manipulate(whole)
        .crop({ originX: x, originY: y, width, height })
        .renderAsync();
      return part.saveAsync({ compress: 0.9, format: SaveFormat.JPEG });
    },
  };
}

const LARGE = 5_000_000;
const MAX_WIDTH = 2000;

/** The photo as a JPEG that is not too wide. */
export async function toJpeg(photo: PickedFile): Promise<PickedFile> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const editor = ImageManipulator.manipulate(photo.uri);
  let picture = await editor.renderAsync();
  if (picture.width > MAX_WIDTH) picture = await editor.resize({ width: MAX_WIDTH }).renderAsync();
  const { uri } = await picture.saveAsync({ compress: 0.8, format: SaveFormat.JPEG });
  return { uri, type: 'image/jpeg', name: `${photo.name.replace(/\.[^.]*$/, '')}.jpg` };
}

/** A photo as it may be uploaded: a large one becomes a smaller JPEG, any other stays the file that it is. */
export const shrinkPhoto = async (photo: PickedFile): Promise<PickedFile> =>
  (await fileSize(photo.uri)) > LARGE ? toJpeg(photo) : photo;
