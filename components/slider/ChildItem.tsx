import { Pressable, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

import { Image } from '../../platform/Image';
import { openURL } from '../../utils/links';

/** A picture under the slider's `imageKey`, and a link that it may lead to. */
export type Slide = { is_clickable?: boolean; click_action?: string | null; [imageKey: string]: unknown };

/** What the slider tells each of its slides. */
export type SlideProps = {
  item?: Slide;
  imageKey?: string;
  /** The picture is part of the app, not an address. */
  local?: boolean;
  height?: number;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** The place of the slide in front. */
  index?: number;
  /** This is the slide in front. */
  active?: boolean;
};

/** The slider's usual slide: one picture, which may open a page outside the app. */
export function ChildItem({ item = {}, imageKey = 'image', local, height = 230, style }: SlideProps) {
  const picture = item[imageKey];
  const link = item.is_clickable === true ? item.click_action : undefined;
  return (
    <Pressable
      accessibilityRole={link ? 'link' : 'image'}
      accessibilityLabel={link ? 'Open the offer' : 'Picture'}
      disabled={!link}
      onPress={() => link && void openURL(link)}
      style={style}
    >
      <Image
        source={local ? (picture as ImageSourcePropType) : { uri: String(picture ?? '') }}
        resizeMode="stretch"
        style={{ width: '100%', height }}
      />
    </Pressable>
  );
}
