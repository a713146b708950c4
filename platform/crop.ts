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
