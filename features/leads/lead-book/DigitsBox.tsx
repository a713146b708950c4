import { type ComponentProps } from 'react';

import { TextBox } from '../../../components/kit/TextBox';
import { mobile, noBlanks } from '../../../utils/typing';
import { Validators } from '../../../utils/validators';

type Props = Omit<ComponentProps<typeof TextBox>, 'maxLength'> & { onChangeText: (text: string) => void };

/** A text box for a number of so many digits at most: with anything but blanks in it a change doesn't happen. */
export const DigitsBox = ({ most, onChangeText, ...box }: Props & { most: number }) => (
  <TextBox
    {...box}
    textinputProps={{ keyboardType: 'number-pad' }}
    onChangeText={(text) => {
      const typed = noBlanks(text, most);
      if (Validators.onlyNumberValidator(typed)) onChangeText(typed);
    }}
  />
);

export const MobileBox = ({ onChangeText, ...box }: Props) => (
  <TextBox
    {...box}
    textinputProps={{ keyboardType: 'phone-pad' }}
    onChangeText={(text) => onChangeText(mobile(text))}
  />
);
