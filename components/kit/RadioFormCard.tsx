import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { FieldHeader } from './boxParts';
import { ZVRadioGroup } from './ZVRadio';

type Props<Value extends string | number> = Omit<
  ComponentProps<typeof ZVRadioGroup<Value>>,
  'isHorizontal'
> & { header?: string; isRequired?: boolean };

/** Choices in a row, under their label. */
export const RadioFormCard = <Value extends string | number>(props: Props<Value>) => {
  const { header, isRequired, ...group } = props;
  return (
    <View>
      <FieldHeader header={header} isRequired={isRequired} />
      <ZVRadioGroup {...group} isHorizontal />
    </View>
  );
};
