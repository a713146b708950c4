import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ComponentProps } from 'react';
import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';

export type GlyphName = ComponentProps<typeof MaterialIcons>['name'];

type GlyphProps = ComponentProps<typeof MaterialIcons>;
type PictureProps = Omit<ImageProps, 'source'> & { name: ImageSourcePropType; size?: number };

const isGlyph = (props: GlyphProps | PictureProps): props is GlyphProps => typeof props.name === 'string';

/** An icon by the name of its glyph, or a picture by its source. */
export function ZVImage(props: GlyphProps | PictureProps) {
  if (isGlyph(props)) return <MaterialIcons {...props} size={props.size ?? 24} />;
  const { name, size, ...rest } = props;
  return <Image {...rest} source={name} />;
}
