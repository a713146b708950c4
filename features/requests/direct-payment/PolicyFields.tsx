import { StyleSheet, View } from 'react-native';

import { Choice } from '../../../components/kit/Choice';
import { DateBox } from '../../../components/kit/DateBox';
import { RadioFormCard } from '../../../components/kit/RadioFormCard';
import { TextArea } from '../../../components/kit/TextArea';
import { TextBox } from '../../../components/kit/TextBox';
import { ZVCheckBox } from '../../../components/kit/ZVCheckBox';
import { ZVText } from '../../../components/kit/ZVText';
import { readDay } from '../../../utils/dates';
import { lettersAndDigits, noBlanks } from '../../../utils/typing';
import { InsurerChoice } from '../InsurerChoice';
import { BUSINESS_TYPE_LIST, COVERAGE_TYPE_LIST, coveragesOf, PRIVATE_CAR, PRODUCT_TYPES } from '../tables';
import { type PolicyRequest, PROPOSER_TYPE } from './policyRequest';

type Props = {
  form: PolicyRequest;
  edit: (changes: Partial<PolicyRequest>) => void;
  /** A commercial vehicle's policy is to be renewed: nothing else can be asked for. */
  isRenewal: boolean;
};

const capitals = { autoCapitalize: 'characters', autoCorrect: false } as const;

/** The entries about the vehicle and its policy. */
export function PolicyFields({ form, edit, isRenewal }: Props) {
  const { productType, businessType, shortTermPolicy, shortTermStartDate, shortTermEndDate } = form;
  return (
    <>
      <Choice
        header="Product Type"
        listData={isRenewal ? PRODUCT_TYPES.slice(1) : PRODUCT_TYPES}
        value={productType}
        onChoose={(name) => edit({ productType: name })}
      />
      <RadioFormCard
        header="Proposer Type"
        isRequired
        data={PROPOSER_TYPE}
        selected={form.proposerType}
        onPress={(proposerType) => edit({ proposerType })}
      />
      <Choice
        header="Business Type"
        isFixed={isRenewal}
        listData={BUSINESS_TYPE_LIST}
        value={businessType}
        onChoose={(name) => edit({ businessType: name })}
      />
      {!!productType && productType !== PRIVATE_CAR && (
        <View style={styles.check}>
          <ZVCheckBox
            accessibilityLabel="Short Term Policy"
            checked={shortTermPolicy}
            onChange={(checked) => edit({ shortTermPolicy: checked })}
          />
          <ZVText fontType="medium">Short Term Policy</ZVText>
        </View>
      )}
      {shortTermPolicy && (
        <View style={styles.days}>
          <View style={styles.day}>
            <DateBox
              header="Short Term Start Date"
              isRequired
              placeholder="DD/MM/YYYY"
              value={shortTermStartDate}
              max={readDay(shortTermEndDate)?.toDate()}
              onChange={(day) => edit({ shortTermStartDate: day })}
            />
          </View>
          <View style={styles.day}>
            <DateBox
              header="Short Term End Date"
              isRequired
              placeholder="DD/MM/YYYY"
              value={shortTermEndDate}
              min={readDay(shortTermStartDate)?.toDate()}
              onChange={(day) => edit({ shortTermEndDate: day })}
            />
          </View>
        </View>
      )}
      <Choice
        header="Coverage Type"
        isFixed={shortTermPolicy}
        listData={productType ? coveragesOf(productType) : COVERAGE_TYPE_LIST}
        value={form.coverageType}
        onChoose={(coverageType) => edit({ coverageType })}
      />
      {businessType === 'New' ? (
        <>
          <TextBox
            header="Chassis Number(Last 6 digit)"
            isRequired
            placeholder="Chassis number"
            value={form.chassisNumber}
            onChangeText={(text) => edit({ chassisNumber: noBlanks(text, 20) })}
          />
          <TextBox
            header="Engine Number"
            isRequired
            placeholder="Engine number"
            value={form.engineNumber}
            onChangeText={(text) => edit({ engineNumber: noBlanks(text, 20) })}
            textinputProps={capitals}
          />
        </>
      ) : (
        <TextBox
          header="Registration No."
          isRequired
          placeholder="Registration number"
          value={form.registrationNumber}
          onChangeText={(text) => edit({ registrationNumber: lettersAndDigits(text, 20) })}
        />
      )}
      <InsurerChoice
        header="Preferred Insurer"
        placeholder="Select Insurer"
        value={form.preferedInsurer}
        onChoose={(preferedInsurer) => edit({ preferedInsurer })}
      />
      <TextArea
        header="Additional Requirements"
        placeholder="Example: CNG Details, GVW, CPA, LL to Cleaner/Conductor etc"
        maxLength={200}
        height={100}
        value={form.additionalRequirment}
        onChangeText={(additionalRequirment) => edit({ additionalRequirment })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  check: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  // Below each other where a day would be cut.
  days: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  day: { flexGrow: 1, flexBasis: 140 },
});
