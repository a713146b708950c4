import type { ComponentProps } from 'react';

import { text } from '../../utils/strings';
import { box, fixed } from './boxParts';
import { DropDownCard } from './DropDownCard';

type Named = { name?: string | number };
type Props = Omit<ComponentProps<typeof DropDownCard<Named>>, 'onChangeData' | 'header' | 'disable'> & {
  header: string;
  /** Shows what holds, but lets nobody change it. */
  isFixed?: boolean;
  onChoose: (name: string) => void;
};

/** A choice by name that has to be made. */
export const Choice = ({ isFixed, onChoose, ...rest }: Props) => (
  <DropDownCard<Named>
    isRequired
    placeholder={rest.header}
    labelField="name"
    valueField="name"
    disable={isFixed}
    style={[box, isFixed && fixed]}
    onChangeData={({ name }) => onChoose(text(name))}
    {...rest}
  />
);
