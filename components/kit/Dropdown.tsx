import { type ComponentProps, type ComponentType, useId } from 'react';
import { Platform, StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Dropdown as Single, MultiSelect as Library } from 'react-native-element-dropdown';

import { Part } from '../../platform/screenReader';
import { Text } from '../../platform/Text';
import { late } from '../../utils/screen';

// The library is heavy, so its code loads with the first field that is shown.

const plain = (text: unknown) =>
  String(text ?? '')
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\s\u0300-\u036f]/g, '');

/** Finds choices by a part of their name. The library's own search breaks at the first one without a name. */
export const searchQuery = (typed: string, name: unknown) => plain(name).includes(plain(typed));

type LibraryProps = Pick<
  ComponentProps<typeof Single>,
  'accessibilityLabel' | 'labelField' | 'itemTextStyle' | 'renderLeftIcon'
> & { containerStyle?: StyleProp<ViewStyle> };

/** The library adds the height of Android's status bar to a place that is measured from the bar's top already. */
const lift = Platform.OS === 'android' && { transform: [{ translateY: -(StatusBar.currentHeight ?? 0) }] };

/** The library's own parts don't say that they are a list, whether it is open, and what is chosen. */
const spoken = <Given extends ComponentType<any>>(Field: Given) =>
  function SpokenField(props: LibraryProps) {
    const id = useId();
    const Any: ComponentType<any> = Field;
    return (
      <Any
        {...props}
        containerStyle={[props.containerStyle, lift]}
        flatListProps={{ id, role: 'listbox', accessibilityLabel: props.accessibilityLabel }}
        renderLeftIcon={(isOpen = false) => (
          <>
            <Part role="combobox" aria-expanded={isOpen} aria-controls={id} />
            {props.renderLeftIcon?.(isOpen)}
          </>
        )}
        renderItem={(item: Record<string, string>, isChosen = false) => (
          <View style={styles.item}>
            <Part role="option" aria-selected={isChosen} />
            <Text style={[styles.text, props.itemTextStyle]}>{item[props.labelField as string]}</Text>
          </View>
        )}
      />
    );
  } as unknown as Given;

/** A field with a list of choices. */
export const Dropdown = late(
  () => import('react-native-element-dropdown').then((m) => spoken(m.Dropdown)),
  ({ style }) => <View style={style} />,
);

/** The library's types know only texts as values, but it takes numbers as well. */
type MultiSelectProps = Omit<ComponentProps<typeof Library>, 'ref' | 'value' | 'onChange'> & {
  value: (string | number)[];
  onChange: (value: (string | number)[]) => void;
};

/** A field for several choices of a list; `maxSelect` limits them. */
export const MultiSelect = late(
  () =>
    import('react-native-element-dropdown').then((m) =>
      spoken(m.MultiSelect as ComponentType<MultiSelectProps>),
    ),
  ({ style }) => <View style={style} />,
);

// As the library draws them.
const styles = StyleSheet.create({
  item: { padding: 17, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  text: { flex: 1, fontSize: 16 },
});
