import { StyleSheet, View } from 'react-native';

import { box, FieldHeader } from '../../../components/kit/boxParts';
import { RadioFormCard } from '../../../components/kit/RadioFormCard';
import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { useAppSelector } from '../../../store';
import { readDay } from '../../../utils/dates';
import { labels } from '../../../utils/labels';
import { GENDERS } from '../forms/details';
import { DetailsPage, Values } from './DetailsPage';

const MARRIED = 2;
const MARITAL_STATUS = [
  { label: 'Married', value: MARRIED },
  { label: 'Unmarried', value: 1 },
];
const languageName = labels('English', 'Hindi');

const writeDate = (date?: string | null) => readDay(date)?.format('DD/MM/YYYY');

export function BasicDetails() {
  const profile = useAppSelector((state) => state.app.ams.userProfile.data) ?? {};
  const maritalStatus = Number(profile.marital_status);
  return (
    <DetailsPage title="Basic Details">
      <Values
        values={{
          'First Name': profile.first_name,
          'Last Name': profile.last_name,
          'Date Of Birth': writeDate(profile.dob),
        }}
      />
      <RadioFormCard header="Choose Gender" data={GENDERS} selected={Number(profile.gender)} disabled />
      <Values values={{ 'Preferred Language': languageName(profile.preferred_lang_spoken) }} />
      <RadioFormCard header="Marital Status" data={MARITAL_STATUS} selected={maritalStatus} disabled />
      {maritalStatus === MARRIED && (
        <View>
          <FieldHeader header="Anniversary Date" isRequired />
          <View style={[box, styles.date]}>
            <ZVText color={colors.black}>{writeDate(profile.date_of_anniversary)}</ZVText>
            <ZVImage name="calendar-today" color={colors.hintColor} />
          </View>
        </View>
      )}
    </DetailsPage>
  );
}

const styles = StyleSheet.create({
  date: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
