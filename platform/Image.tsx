import { Image as PhoneImage, type ImageProps } from 'react-native';

const isSound = (address: unknown) => address == null || typeof address === 'string';

/** A server may send a record or a number where a picture's address belongs. Android would end the app for it. */
export const Image = ({ source, ...look }: ImageProps) => (
  <PhoneImage
    source={isSound((source as { uri?: unknown } | undefined)?.uri) ? source : undefined}
    {...look}
  />
);

export const measurePicture = PhoneImage.getSize;
