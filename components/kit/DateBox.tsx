import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { DateField } from '../../platform/DateField';
import { readDay } from '../../utils/dates';
import { box, FieldHeader, fixed } from './boxParts';
import { Icon } from './Icon';
import { ZVText } from './ZVText';

type Props = {
  header: string;
  isRequired?: boolean;
  placeholder?: string;
  /** DD/MM/YYYY, as it is shown. */
  value: string;
  min?: Date;
  max?: Date;
  /** Only shows the day. */
  disabled?: boolean;
  onChange: (day: string) => void;
};

/** A day to pick, under its label. */
export const DateBox = ({ header, isRequired, placeholder, value, onChange, ...picker }: Props) => (
  <View>
    <FieldHeader header={header} isRequired={isRequired} />
    <DateField
      label={header}
      value={readDay(value)?.toDate()}
      {...picker}
      onChange={(date) => onChange(dayjs(date).format('DD/MM/YYYY'))}
    >
      <View style={[box, styles.box, picker.disabled && fixed]}>
        <ZVText color={value ? colors.black : colors.hintColor}>{value || placeholder}</ZVText>
        <Icon name="calendar-today" size={18} color={colors.primary} />
      </View>
    </DateField>
  </View>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
