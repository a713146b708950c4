import { type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { box, FieldHeader } from '../../../components/kit/boxParts';
import { Choice } from '../../../components/kit/Choice';
import { DateBox } from '../../../components/kit/DateBox';
import { MultiSelect } from '../../../components/kit/Dropdown';
import { RadioFormCard } from '../../../components/kit/RadioFormCard';
import { TextArea } from '../../../components/kit/TextArea';
import { TextBox } from '../../../components/kit/TextBox';
import { TextViewer } from '../../../components/kit/TextViewer';
import { colors } from '../../../config/colors';
import { Spinner } from '../../../platform/Spinner';
import { calculateDate } from '../../../utils/dates';
import { lettersAndDigits, rupees } from '../../../utils/typing';
import { Validators } from '../../../utils/validators';
import type { LeadInsurer } from '../../leads/slices/leadsV2';
import {
  AddonsCVTypeList,
  AddonsPVTTypeList,
  BUSINESS_TYPE_LIST,
  coveragesOf,
  NCB_LIST,
  POLICY_DATA,
  PREVIOUS_DATA,
  PRIVATE_CAR,
  PRODUCT_TYPES,
  PROPOSER_TYPE,
} from '../tables';
import type { MakeModel, Quotation } from './quotation';

type Props = {
  form: Quotation;
  edit: (changes: Partial<Quotation>) => void;
  /** A commercial vehicle's policy is to be renewed: nothing else can be asked for. */
  isRenewal: boolean;
  isLooking: boolean;
  insurers: LeadInsurer[];
  /** The list of insurers was opened without any. */
  onNoInsurers: () => Promise<unknown>;
  classes: { name: string }[];
  /** The list of classes was opened without any. */
  onNoClasses: () => Promise<unknown>;
  openSearch?: () => void;
};

const yesNo = (list: { title: string }[]) => list.map(({ title }) => ({ label: title, value: title }));
const proposers = PROPOSER_TYPE.map(({ title, value }) => ({ label: title, value }));
const capitals = { autoCapitalize: 'characters', autoCorrect: false } as const;
const numbers = { keyboardType: 'number-pad' } as const;

const modelText = ({ name, fuel_type, cc, cubic_capacity }: MakeModel) => {
  const size = cc || cubic_capacity;
  return size && fuel_type ? `${name} (${size}CC, ${fuel_type})` : name;
};

type CountProps = { header: string; value: string; onChange: (text: string) => void };
/** A whole number. What holds anything else isn't taken. */
const Count = ({ header, value, onChange }: CountProps) => (
  <TextBox
    header={header}
    isRequired
    placeholder={header}
    maxLength={10}
    value={value}
    onChangeText={(text) => Validators.onlyNumberValidator(text) && onChange(text)}
    textinputProps={numbers}
  />
);

type SeveralProps<Entry extends object> = ComponentProps<typeof MultiSelect<Entry>> & { header: string };
const Several = <Entry extends object>({ header, ...rest }: SeveralProps<Entry>) => (
  <View>
    <FieldHeader header={header} />
    <MultiSelect accessibilityLabel={header} style={box} {...rest} />
  </View>
);

/** The entries of a quotation request. Which of them show depends on the vehicle. */
export function QuotationFields(props: Props): ReactNode {
  const { form, edit, isRenewal, isLooking, insurers, onNoInsurers, classes, onNoClasses, openSearch } =
    props;
  const { productType, businessType } = form;
  const isNew = businessType === 'New';
  const addons = productType === PRIVATE_CAR ? AddonsPVTTypeList : productType ? AddonsCVTypeList : [];
  return (
    <>
      <Choice
        header="Product Type"
        listData={isRenewal ? PRODUCT_TYPES.slice(1) : PRODUCT_TYPES}
        value={productType}
        onChoose={(name) => edit({ productType: name })}
      />
      <Choice
        header="Business Type"
        isFixed={isRenewal}
        listData={BUSINESS_TYPE_LIST}
        value={businessType}
        onChoose={(name) => edit({ businessType: name })}
      />
      <Choice
        header="Coverage Type"
        listData={coveragesOf(productType)}
        value={form.coverageType}
        onChoose={(coverageType) => edit({ coverageType })}
      />
      {isNew && (
        <TextBox
          header="Chassis No."
          placeholder="Enter Chassis Number"
          value={form.chassisNum}
          onChangeText={(text) => edit({ chassisNum: lettersAndDigits(text, 20) })}
          textinputProps={capitals}
        />
      )}
      {!!businessType && !isNew && (
        <View>
          <TextBox
            header="Registration No."
            isRequired
            placeholder="Enter Registration Number"
            value={form.vehicleNum}
            onChangeText={(text) => edit({ vehicleNum: lettersAndDigits(text, 12) })}
            textinputProps={capitals}
          />
          {isLooking && <Spinner color={colors.primary} style={styles.looking} />}
        </View>
      )}
      {productType === 'MISC-D' && (
        <Choice
          header="Vehicle Class"
          listData={classes}
          value={form.vehicleClass}
          onOpen={() => !classes.length && onNoClasses()}
          onChoose={(vehicleClass) =>
            // A renewal's model is known, whatever its class is called.
            edit({ vehicleClass, ...(isRenewal && { modelName: form.modelName }) })
          }
        />
      )}
      <TextViewer
        header="Make Model Variant"
        isRequired
        placeholder="Make Model Variant"
        value={form.modelName && modelText(form.modelName)}
        hasChevron
        onPress={openSearch}
      />
      <DateBox
        header="Registration Date"
        isRequired
        placeholder="Registration Date"
        value={form.registrationDate}
        min={calculateDate('-15y')}
        max={new Date()}
        onChange={(registrationDate) => edit({ registrationDate })}
      />
      {!isNew && (
        <RadioFormCard
          header="Previous Policy Available?"
          isRequired
          data={yesNo(POLICY_DATA)}
          selected={form.previous_policy}
          onPress={(previous_policy) => edit({ previous_policy })}
        />
      )}
      {form.previous_policy === 'Yes' && (
        <DateBox
          header="Previous Policy Expiry Date"
          isRequired
          placeholder="Policy Expiry Date"
          value={form.previous_policyDate}
          onChange={(previous_policyDate) => edit({ previous_policyDate })}
        />
      )}
      {!isNew && (
        <RadioFormCard
          header="Claim in Previous Policy?"
          isRequired
          data={yesNo(PREVIOUS_DATA)}
          selected={form.previous_claim}
          onPress={(previous_claim) => edit({ previous_claim })}
        />
      )}
      {form.previous_claim === 'No' && (
        <Choice
          header="Previous year NCB"
          listData={NCB_LIST}
          value={form.ncbPer}
          onChoose={(ncbPer) => edit({ ncbPer })}
        />
      )}
      <RadioFormCard
        header="Proposer Type"
        isRequired
        data={proposers}
        selected={form.proposerType}
        onPress={(proposerType) => edit({ proposerType })}
      />
      {productType === 'GCV' && (
        <Count header="GVW (kg)" value={form.gvw} onChange={(gvw) => edit({ gvw })} />
      )}
      {productType === 'PCV' && (
        <Count
          header="Seating Capacity"
          value={form.seatingCapacity}
          onChange={(seatingCapacity) => edit({ seatingCapacity })}
        />
      )}
      <Several
        header="Addons Required"
        placeholder="Addons Required"
        data={addons}
        labelField="name"
        valueField="name"
        value={form.addonsType}
        onChange={(names) => edit({ addonsType: names.map(String) })}
      />
      <Several
        header="Insurance Company (Select Maximum 3)"
        placeholder="Insurance Company"
        search
        maxSelect={3}
        data={insurers}
        labelField="insurer_name"
        valueField="id"
        value={form.insuranceCompany}
        onOpen={() => !insurers.length && onNoInsurers()}
        onChange={(insuranceCompany) => edit({ insuranceCompany })}
      />
      {form.coverageType !== 'Third Party' && (
        <TextBox
          header="Preferred IDV"
          placeholder="Enter IDV"
          value={form.preferredIdv}
          onChangeText={(text) => edit({ preferredIdv: rupees(text, 15) })}
          textinputProps={numbers}
        />
      )}
      <TextArea
        header="Additional Requirements"
        placeholder="Example: CNG Details, GVW, CPA, LL to Cleaner/Conductor etc"
        maxLength={500}
        height={100}
        value={form.desc}
        onChangeText={(desc) => edit({ desc })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  looking: { position: 'absolute', right: 16, bottom: 18 },
});
