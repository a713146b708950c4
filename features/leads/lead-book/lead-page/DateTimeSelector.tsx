import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { box, FieldHeader } from '../../../../components/kit/boxParts';
import { ZVImage } from '../../../../components/kit/ZVImage';
import { ZVText } from '../../../../components/kit/ZVText';
import { colors } from '../../../../config/colors';
import { DateField } from '../../../../platform/DateField';

type Props = { header: string; placeholder: string; value?: Date; onChange: (value?: Date) => void };

/** A coming day and its time. Leaving the picker without choosing empties the field. */
export const DateTimeSelector = ({ header, placeholder, value, onChange }: Props) => (
  <View>
    <FieldHeader header={header} />
    <DateField
      label={header}
      value={value}
      min={new Date()}
      withTime
      onChange={(date) => onChange(dayjs(date).startOf('minute').toDate())}
      onCancel={() => onChange()}
    >
      <View style={[box, styles.box]}>
        <ZVText color={value ? colors.black : colors.hintColor}>
          {value ? dayjs(value).format('DD/MM/YYYY, hh:mm:ss a') : placeholder}
        </ZVText>
        <ZVImage name="calendar-today" size={18} color={colors.primary} />
      </View>
    </DateField>
  </View>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
