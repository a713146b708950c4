import type { ComponentProps } from 'react';

import { box, fixed } from '../../components/kit/boxParts';
import { DropDownCard } from '../../components/kit/DropDownCard';

type Named = { name: string };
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
    onChangeData={({ name }) => onChoose(name)}
    {...rest}
  />
);
