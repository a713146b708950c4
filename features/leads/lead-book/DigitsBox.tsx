import { type ComponentProps } from 'react';

import { TextBox } from '../../../components/kit/TextBox';
import { Validators } from '../../../utils/validators';

type Props = ComponentProps<typeof TextBox> & {
  keyboardType: 'phone-pad' | 'number-pad';
  onChangeText: (text: string) => void;
};

/** A text box that takes digits only: with anything else in it a change doesn't happen. */
export const DigitsBox = ({ keyboardType, onChangeText, ...box }: Props) => (
  <TextBox
    {...box}
    textinputProps={{ keyboardType }}
    onChangeText={(text) => Validators.onlyNumberValidator(text) && onChangeText(text)}
  />
);
