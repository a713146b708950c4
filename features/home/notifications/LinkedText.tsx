import { ZVText, type ZVTextProps } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { openURL } from '../../../utils/links';
import { text } from '../../../utils/strings';

// The mark that ends a sentence is no part of a link.
const LINK = /((?:https?:\/\/|www\.)[^\s<>"]*[^\s<>".,;:!?)\]])/i;

/** A text whose web addresses can be tapped. */
export const LinkedText = ({ children, ...rest }: Omit<ZVTextProps, 'children'> & { children: string }) => (
  <ZVText {...rest}>
    {text(children)
      .split(LINK)
      .map((part, index) =>
        index % 2 ? (
          <ZVText
            key={index}
            {...rest}
            accessibilityRole="link"
            color={colors.accent}
            onPress={() => void openURL(/^www/i.test(part) ? `https://${part}` : part)}
          >
            {part}
          </ZVText>
        ) : (
          part
        ),
      )}
  </ZVText>
);
