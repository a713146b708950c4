import { type RouteProp, useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { FieldHeader } from '../../../components/kit/boxParts';
import { DropDownCard } from '../../../components/kit/DropDownCard';
import { TextBox } from '../../../components/kit/TextBox';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { reportEvent } from '../../../services/reportEvent';
import { useAppDispatch } from '../../../store';
import { calculateDate, readDay } from '../../../utils/dates';
import { useOwnScreen } from '../../../utils/navigation';
import { text } from '../../../utils/strings';
import { addLead, updateLead } from '../actions/leads';
import type { CrmLead } from '../slices/leadsV2';
import { BirthDateBox } from './BirthDateBox';
import { DigitsBox, MobileBox } from './DigitsBox';
import { errorsOf, validateMobile, validatePin, validatName } from './fieldChecks';
import { FormFrame } from './FormFrame';
import { hasPlans } from './recommendations';
import {
  ANNUAL_INCOME_RANGE,
  FAMILY_SIZE,
  GENDER_DATA,
  getObjFromId,
  LINE_OF_BUSINESS,
  OCCUPATIONS,
  PED,
  QUALIFICATIONS,
} from './vocabularies';

/** The form holds what will be sent, by the names of the service. */
const EMPTY = {
  customer_name: '',
  gender: undefined as number | undefined,
  dob: undefined as string | undefined,
  family_size: undefined as number | undefined,
  mobile: '',
  pincode: '',
  annual_income: undefined as number | undefined,
  line_of_business: undefined as number | undefined,
  qualification: undefined as number | undefined,
  occupation: undefined as number | undefined,
  ped: undefined as string | undefined,
  is_smoker: false as boolean | undefined,
};
type Form = typeof EMPTY;

/** A code that no choice stands for leaves its field empty. */
const fill = (lead: CrmLead): Form => ({
  customer_name: text(lead.customer_name),
  gender: getObjFromId(lead.gender, GENDER_DATA)?.id,
  dob: readDay(lead.dob)?.format('YYYY-MM-DD'),
  family_size: getObjFromId(Number(lead.family_size), FAMILY_SIZE)?.id,
  mobile: text(lead.mobile),
  pincode: text(lead.pincode),
  annual_income: getObjFromId(lead.annual_income, ANNUAL_INCOME_RANGE)?.id,
  line_of_business: getObjFromId(lead.line_of_business, LINE_OF_BUSINESS)?.id,
  qualification: getObjFromId(lead.qualification, QUALIFICATIONS)?.id,
  occupation: getObjFromId(lead.occupation, OCCUPATIONS)?.id,
  ped: getObjFromId(String(lead.ped ?? '').toLowerCase(), PED)?.id,
  is_smoker: lead.is_smoker ?? undefined,
});

const checks = { customer_name: validatName, mobile: validateMobile, pincode: validatePin };

const Switch = ({ isSmoker, onChange }: { isSmoker: boolean; onChange: (isSmoker: boolean) => void }) => (
  <View accessibilityRole="radiogroup" style={styles.switch}>
    {[true, false].map((value) => {
      const label = value ? 'Smoker' : 'Non Smoker';
      const isChosen = value === isSmoker;
      return (
        <Pressable
          key={label}
          accessibilityRole="radio"
          accessibilityLabel={label}
          aria-checked={isChosen}
          onPress={() => onChange(value)}
          style={[styles.half, isChosen && styles.chosen]}
        >
          <ZVText fontType="medium" color={isChosen ? colors.primary : colors.hintColor}>
            {label}
          </ZVText>
        </Pressable>
      );
    })}
  </View>
);

/** Takes a new lead into the lead book, or corrects the one that it was opened with. */
export function AddLeadV3() {
  const { data: lead } = useRoute<RouteProp<{ AddLead: { data?: CrmLead } | undefined }>>().params ?? {};
  const dispatch = useAppDispatch();
  const screen = useOwnScreen();
  const [given] = useState(() => (lead ? fill(lead) : EMPTY));
  const [form, setForm] = useState(given);
  const change = (fields: Partial<Form>) => setForm((old) => ({ ...old, ...fields }));
  useEffect(() => reportEvent(Events.TAB_CUSTOMER_ADDLEADS), []);

  const errors = errorsOf(checks, form, given);
  const { is_smoker, line_of_business, mobile, ...others } = form;
  const canSave = !!mobile && Object.values(others).every(Boolean) && !Object.values(errors).some(Boolean);
  const canClear = [line_of_business, !lead && mobile, ...Object.values(others)].some(Boolean);

  const { submit, isSubmitting } = useSubmit(async () => {
    const isNewLine = line_of_business && line_of_business !== lead?.line_of_business;
    const fields = {
      ...others,
      is_smoker,
      ...(isNewLine && { line_of_business: String(line_of_business) }),
    };
    const saved = await dispatch(
      lead
        ? updateLead({ lead_id: lead.id, mobile, data_to_update: fields })
        : addLead({ ...fields, mobile }),
    );
    if (!saved) return;
    if (hasPlans(saved.recommendation_data))
      screen.replace('LeadRecommendations', { lead: saved, customerName: form.customer_name });
    else screen.close();
  });

  const choice = <Name extends keyof Form>(
    header: string,
    name: Name,
    listData: { id: Form[Name]; label: string }[],
    isRequired = true,
  ) => (
    <DropDownCard
      header={header}
      isRequired={isRequired}
      listData={listData}
      valueField="id"
      value={form[name] as string | number | undefined}
      onChangeData={({ id }) => change({ [name]: id })}
    />
  );
  return (
    <FormFrame
      isSaving={isSubmitting}
      canClear={canClear}
      clear={() => setForm(lead ? { ...EMPTY, mobile } : EMPTY)}
      canSave={canSave}
      save={submit}
    >
      <TextBox
        header="Customer Name"
        isRequired
        maxLength={50}
        value={form.customer_name}
        onChangeText={(customer_name) => change({ customer_name })}
        error={errors.customer_name}
      />
      {choice('Gender', 'gender', GENDER_DATA)}
      <BirthDateBox
        header="Date Of Birth"
        isRequired
        value={readDay(form.dob)?.toDate()}
        maximumDate={calculateDate('-18y')}
        onChangeDate={(date) => change({ dob: dayjs(date).format('YYYY-MM-DD') })}
      />
      {choice('Family Size', 'family_size', FAMILY_SIZE)}
      <MobileBox
        header="Contact Number"
        isRequired
        isEdit={!lead}
        value={mobile}
        onChangeText={(typed) => change({ mobile: typed })}
        error={errors.mobile}
      />
      <DigitsBox
        header="Pincode"
        isRequired
        most={6}
        value={form.pincode}
        onChangeText={(pincode) => change({ pincode })}
        error={errors.pincode}
      />
      {choice('Annual Income', 'annual_income', ANNUAL_INCOME_RANGE)}
      {choice('Interested Insurance', 'line_of_business', LINE_OF_BUSINESS, false)}
      {choice('Qualification', 'qualification', QUALIFICATIONS)}
      {choice('Occupation', 'occupation', OCCUPATIONS)}
      {choice('PED', 'ped', PED)}
      <FieldHeader header="Tobacco Consumption" />
      <Switch isSmoker={!!is_smoker} onChange={(value) => change({ is_smoker: value })} />
    </FormFrame>
  );
}

const styles = StyleSheet.create({
  switch: { flexDirection: 'row', gap: 12 },
  half: {
    flex: 1,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: '#aaaaaa',
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.primary, backgroundColor: '#FFF3E4' },
});
