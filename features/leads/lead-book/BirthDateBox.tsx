import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { box, FieldHeader } from '../../../components/kit/boxParts';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { DateField } from '../../../platform/DateField';
import { getAgeInYears } from '../../../utils/dates';

type Props = {
  header?: string;
  isRequired?: boolean;
  value?: Date;
  maximumDate?: Date;
  onChangeDate: (date: Date) => void;
};

function ageAt(birth: Date) {
  const years = getAgeInYears(birth);
  return `${years} ${years > 1 ? 'years' : 'year'}`;
}

/** A date of birth with the age that it gives. */
export const BirthDateBox = ({ header = '', isRequired, value, maximumDate, onChangeDate }: Props) => (
  <View>
    <FieldHeader header={header} isRequired={isRequired} />
    <DateField label={header} value={value} max={maximumDate ?? new Date()} onChange={onChangeDate}>
      <View style={[box, styles.box]}>
        <ZVText color={colors.black}>{value && dayjs(value).format('DD/MM/YYYY')}</ZVText>
        <View style={styles.age}>
          <ZVText fontType="medium">{value && ageAt(value)}</ZVText>
        </View>
      </View>
    </DateField>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 0,
    overflow: 'hidden',
  },
  age: {
    width: 100,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F2F4FA',
  },
});
