import { type ComponentProps } from 'react';
import { type ImageProps, type ImageSourcePropType } from 'react-native';

import { Image } from '../../platform/Image';
import { Icon } from './Icon';

export type GlyphName = ComponentProps<typeof Icon>['name'];

type GlyphProps = ComponentProps<typeof Icon>;
type PictureProps = Omit<ImageProps, 'source'> & { name: ImageSourcePropType; size?: number };

const isGlyph = (props: GlyphProps | PictureProps): props is GlyphProps => typeof props.name === 'string';

/** An icon by the name of its glyph, or a picture by its source. */
export function ZVImage(props: GlyphProps | PictureProps) {
  if (isGlyph(props)) return <Icon {...props} />;
  const { name, size, ...rest } = props;
  return <Image {...rest} source={name} />;
}
