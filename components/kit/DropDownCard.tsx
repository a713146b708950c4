import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { box, FieldHeader } from './boxParts';
import { Dropdown, searchQuery } from './Dropdown';

type Props<Entry> = Omit<
  ComponentProps<typeof Dropdown>,
  'data' | 'value' | 'labelField' | 'valueField' | 'onChange'
> & {
  header?: string;
  isRequired?: boolean;
  listData?: Entry[];
  /** The chosen entry, or what stands in its value field. */
  value?: Entry | string | number | null;
  labelField?: keyof Entry & string;
  valueField?: keyof Entry & string;
  onChangeData?: (entry: Entry) => void;
};

const NONE: never[] = [];

/** One choice from a list, under its label. */
export function DropDownCard<Entry extends object>(props: Props<Entry>) {
  const { header, isRequired, listData = NONE, labelField = 'label', valueField = 'label', ...rest } = props;
  const { onChangeData, selectedTextStyle, ...settings } = rest;
  return (
    <View>
      <FieldHeader header={header} isRequired={isRequired} />
      <Dropdown
        accessibilityLabel={header}
        placeholder=""
        maxHeight={300}
        activeColor="#FFF3E4"
        iconColor={colors.hintColor}
        style={box}
        placeholderStyle={styles.placeholder}
        itemTextStyle={styles.text}
        inputSearchStyle={styles.search}
        selectedTextProps={{ numberOfLines: 1 }}
        selectedTextStyle={[styles.text, selectedTextStyle]}
        searchQuery={searchQuery}
        data={listData}
        labelField={labelField}
        valueField={valueField}
        onChange={(entry: Entry) => onChangeData?.(entry)}
        {...settings}
      />
    </View>
  );
}

const font = { fontSize: 14, fontFamily: fonts.montserratRegular };
const styles = StyleSheet.create({
  text: { ...font, color: colors.black },
  placeholder: { ...font, color: colors.hintColor },
  search: { ...font, borderRadius: 18 },
});
