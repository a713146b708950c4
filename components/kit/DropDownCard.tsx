import { View } from 'react-native';

import { box, FieldHeader } from './boxParts';
import { Dropdown, type ListField } from './Dropdown';

type Props<Entry> = Omit<ListField<Entry>, 'data' | 'labelField' | 'valueField'> & {
  header?: string;
  isRequired?: boolean;
  listData?: readonly Entry[];
  /** The chosen entry, or what stands in its value field. */
  value?: Entry | string | number | null;
  labelField?: keyof Entry & string;
  valueField?: keyof Entry & string;
  onChangeData?: (entry: Entry) => void;
};

/** One choice from a list, under its label. */
export function DropDownCard<Entry extends object>(props: Props<Entry>) {
  const label = 'label' as keyof Entry & string;
  const { header, isRequired, listData = [], onChangeData = () => {}, ...field } = props;
  return (
    <View>
      <FieldHeader header={header} isRequired={isRequired} />
      <Dropdown
        accessibilityLabel={header}
        style={box}
        numberOfLines={2}
        labelField={label}
        valueField={label}
        data={listData}
        onChange={onChangeData}
        {...field}
      />
    </View>
  );
}
