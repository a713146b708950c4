import type { ComponentProps, ComponentType } from 'react';
import { View } from 'react-native';
import type { MultiSelect as Library } from 'react-native-element-dropdown';

import { late } from '../../utils/screen';

// The library is heavy, so its code loads with the first field that is shown.

const plain = (text: unknown) =>
  String(text ?? '')
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\s\u0300-\u036f]/g, '');

/** Finds choices by a part of their name. The library's own search breaks at the first one without a name. */
export const searchQuery = (typed: string, name: unknown) => plain(name).includes(plain(typed));

/** A field with a list of choices. */
export const Dropdown = late(
  () => import('react-native-element-dropdown').then((m) => m.Dropdown),
  ({ style }) => <View style={style} />,
);

/** The library's types know only texts as values, but it takes numbers as well. */
type MultiSelectProps = Omit<ComponentProps<typeof Library>, 'ref' | 'value' | 'onChange'> & {
  value: (string | number)[];
  onChange: (value: (string | number)[]) => void;
};

/** A field for several choices of a list; `maxSelect` limits them. */
export const MultiSelect = late(
  () => import('react-native-element-dropdown').then((m) => m.MultiSelect as ComponentType<MultiSelectProps>),
  ({ style }) => <View style={style} />,
);
