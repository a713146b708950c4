import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';

import { DropDownCard } from '../../../../components/kit/DropDownCard';
import { TextBox } from '../../../../components/kit/TextBox';
import { useSubmit } from '../../../../components/kit/useSubmit';
import { ZVText } from '../../../../components/kit/ZVText';
import { Events } from '../../../../config/events';
import { reportEvent } from '../../../../services/reportEvent';
import { type Thunk, useAppDispatch } from '../../../../store';
import { readDay } from '../../../../utils/dates';
import { asList } from '../../../../utils/rows';
import { text } from '../../../../utils/strings';
import { addLead, getInsurers, getInsurersPlan } from '../../actions/leads';
import type { CrmLead, LeadInsurer, LeadPlan } from '../../slices/leadsV2';
import { BirthDateBox } from '../BirthDateBox';
import { DigitsBox, MobileBox } from '../DigitsBox';
import { errorsOf, validateEmail, validateMobile, validatePin, validatName } from '../fieldChecks';
import { FormFrame } from '../FormFrame';
import { GENDER_DATA, getObjFromId, LINE_OF_BUSINESS, STATUS_DATA, STATUS_PRODUCT } from '../vocabularies';

/** The form holds what will be sent, by the names of the service. */
const fill = (lead: Partial<CrmLead>) => ({
  customer_name: text(lead.customer_name),
  gender: getObjFromId(lead.gender, GENDER_DATA)?.id,
  dob: readDay(lead.dob)?.format('YYYY-MM-DD'),
  status: getObjFromId(lead.status, STATUS_DATA)?.id,
  probable_premium: text(lead.probable_premium),
  expected_product: getObjFromId(lead.expected_product, STATUS_PRODUCT)?.id,
  mobile: text(lead.mobile),
  line_of_business: getObjFromId(lead.line_of_business, LINE_OF_BUSINESS)?.id,
  // These two stay as they came while their lists are on the way, or don't come.
  insurer: Number(lead.insurer) || undefined,
  plan: text(lead.plan),
  email: text(lead.email),
  alternate_number: text(lead.alternate_number),
  address_line_1: text(lead.address_line_1),
  address_line_2: text(lead.address_line_2),
  pincode: text(lead.pincode),
  city: text(lead.city),
  state: text(lead.state),
});
type Form = ReturnType<typeof fill>;

const MET = 1;
const checks = {
  customer_name: validatName,
  mobile: validateMobile,
  email: validateEmail,
  pincode: validatePin,
};
const OPTIONAL = [
  'email',
  'alternate_number',
  'address_line_1',
  'address_line_2',
  'pincode',
  'city',
  'state',
] as const;

/** An emptied field goes out only where it takes something away. */
function bodyOf(form: Form, lead: Partial<CrmLead>) {
  const isMet = form.status === MET;
  const { gender, dob, status, expected_product, insurer, plan } = form;
  return {
    customer_name: form.customer_name,
    line_of_business: String(form.line_of_business),
    mobile: form.mobile,
    ...(gender && { gender }),
    ...(dob && { dob }),
    ...(status && {
      status,
      probable_premium: (isMet && form.probable_premium) || null,
      ...((!isMet || expected_product) && { expected_product: isMet ? expected_product : null }),
    }),
    ...Object.fromEntries(
      OPTIONAL.filter((name) => form[name] || lead[name]).map((name) => [name, form[name]]),
    ),
    ...((insurer || lead.insurer) && { insurer: insurer ?? null }),
    ...((plan || lead.plan) && { plan }),
    ...(lead.id && { lead_id: lead.id }),
  };
}

/** The list that belongs to a choice of the form; empty until it has come. */
function useListOf<Entry>(choice: string, ask: () => Thunk<Promise<Entry[] | undefined>>) {
  const dispatch = useAppDispatch();
  const [answer, setAnswer] = useState<{ choice: string; list: Entry[] }>();
  const load = useEffectEvent(() => {
    void dispatch(ask()).then((list) => list && setAnswer({ choice, list: asList<Entry>(list) }));
  });
  useEffect(() => {
    if (choice) load();
  }, [choice]);
  return answer?.choice === choice ? answer.list : [];
}

type Props = { preFilled?: CrmLead; onSaved: () => void };

/** The older form of a lead, with address, insurer and plan. No screen shows it. */
export function AddLead({ preFilled, onSaved }: Props) {
  const lead = preFilled ?? {};
  const dispatch = useAppDispatch();
  const [given] = useState(() => fill(lead));
  const [form, setForm] = useState(given);
  const change = (fields: Partial<Form>) => setForm((old) => ({ ...old, ...fields }));
  useEffect(() => reportEvent(Events.TAB_CUSTOMER_ADDLEADS), []);

  const { line_of_business: line, insurer } = form;
  const insurers = useListOf<LeadInsurer>(text(line), () => getInsurers({ product_type: text(line) }));
  const plans = useListOf<LeadPlan>(line && insurer ? `${line} ${insurer}` : '', () =>
    getInsurersPlan({ insurer: insurer!, lob: line! }),
  );

  const errors = errorsOf(checks, form, given);
  const { probable_premium, ...others } = form;
  const { submit, isSubmitting } = useSubmit(async () => {
    if (await dispatch(addLead(bodyOf(form, lead)))) onSaved();
  });

  const boxOf = (name: keyof typeof checks | (typeof OPTIONAL)[number]) => ({
    value: form[name],
    onChangeText: (value: string) => change({ [name]: value }),
    error: name in errors ? errors[name as keyof typeof checks] : null,
  });
  const heading = (title: string) => (
    <ZVText accessibilityRole="header" size="large" fontType="bold">
      {title}
    </ZVText>
  );

  return (
    <FormFrame
      isSaving={isSubmitting}
      canClear={Object.values(others).some(Boolean)}
      clear={() => setForm(given)}
      canSave={!!(form.customer_name && form.mobile && line) && !Object.values(errors).some(Boolean)}
      save={submit}
    >
      {heading('Profile')}
      <TextBox header="Consumer Name" isRequired {...boxOf('customer_name')} />
      <DropDownCard
        header="Gender"
        listData={GENDER_DATA}
        valueField="id"
        value={form.gender}
        onChangeData={({ id }) => change({ gender: id })}
      />
      <BirthDateBox
        header="Date of Birth (D.O.B)"
        value={readDay(form.dob)?.toDate()}
        onChangeDate={(date) => change({ dob: dayjs(date).format('YYYY-MM-DD') })}
      />
      <DropDownCard
        header="Status"
        listData={STATUS_DATA}
        valueField="id"
        value={form.status}
        onChangeData={({ id }) => change({ status: id, probable_premium: '', expected_product: undefined })}
      />
      {form.status === MET && (
        <>
          <DigitsBox
            header="Expected Premium"
            most={10}
            value={probable_premium}
            onChangeText={(premium) => change({ probable_premium: premium })}
          />
          <DropDownCard
            header="Expected Product"
            listData={STATUS_PRODUCT}
            valueField="id"
            value={form.expected_product}
            onChangeData={({ id }) => change({ expected_product: id })}
          />
        </>
      )}
      {heading('Contact Details')}
      <MobileBox header="Contact Number" isRequired {...boxOf('mobile')} />
      <TextBox header="Email" textinputProps={{ keyboardType: 'email-address' }} {...boxOf('email')} />
      <MobileBox header="Alternate Number" {...boxOf('alternate_number')} />
      {heading('Product Details')}
      <DropDownCard
        header="Line of Business (L.O.B)"
        isRequired
        listData={LINE_OF_BUSINESS}
        valueField="id"
        value={line}
        onChangeData={({ id }) => change({ line_of_business: id, insurer: undefined, plan: '' })}
      />
      <DropDownCard
        header="Insurer"
        listData={insurers}
        labelField="insurer_name"
        valueField="id"
        value={insurer}
        onChangeData={({ id }) => change({ insurer: id, plan: '' })}
      />
      <DropDownCard
        header="Plan"
        listData={plans}
        labelField="plan_name"
        valueField="plan_name"
        value={form.plan}
        onChangeData={({ plan_name = '' }) => change({ plan: plan_name })}
      />
      {heading('Address Details')}
      <TextBox header="Address Line 1" {...boxOf('address_line_1')} />
      <TextBox header="Address Line 2" {...boxOf('address_line_2')} />
      <DigitsBox header="Pincode" most={6} {...boxOf('pincode')} />
      <TextBox header="City" {...boxOf('city')} />
      <TextBox header="State" {...boxOf('state')} />
    </FormFrame>
  );
}
