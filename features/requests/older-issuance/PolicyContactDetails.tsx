import { DropDownCard } from '../../../components/kit/DropDownCard';
import { TextArea } from '../../../components/kit/TextArea';
import { TextBox } from '../../../components/kit/TextBox';
import { useChoices } from '../../../components/kit/useChoices';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import * as lists from '../../../config/masterLists';
import { getInsurerList } from '../../../services/lists/fetchers';
import { useAppDispatch } from '../../../store';
import { usePartnerCode } from '../../../store/partner';
import { digits, lettersAndDigits, mobile, rupees } from '../../../utils/typing';
import { Validators } from '../../../utils/validators';
import { isCommercial, isComplete, isNewVehicle, type IssuanceRequest } from './issuance';

type Entry = keyof IssuanceRequest;
type Props = {
  entries: IssuanceRequest;
  setData: (entries: IssuanceRequest) => void;
  next: () => void;
};
type Text = {
  /** What is taken of a typed text. */
  take?: (typed: string) => string;
  isRequired?: boolean;
  isNumber?: boolean;
  error?: string | false;
};

const onlyLetters = (typed: string) => typed.replace(/[^a-z]/gi, '');
const vehicleNumber = (typed: string) => lettersAndDigits(typed, 17);

/** The first step: the policy, the customer and his nominee. */
export function PolicyContactDetails({ entries, setData, next }: Props) {
  const dispatch = useAppDispatch();
  const partnerCode = usePartnerCode();
  const { choices: insurers = [], load: fetchInsurers } = useChoices<lists.SearchListItem>(() =>
    dispatch(getInsurerList()),
  );
  const { emailId, phoneNo } = entries;

  const choice = (
    entry: Entry,
    header: string,
    placeholder: string,
    listData: lists.SearchListItem[],
    { search, onOpen }: { search?: boolean; onOpen?: () => Promise<unknown> } = {},
  ) => (
    <DropDownCard
      header={header}
      isRequired
      placeholder={placeholder}
      labelField="name"
      valueField="id"
      listData={listData}
      value={entries[entry]}
      onChangeData={({ id }) => setData({ [entry]: id })}
      search={search}
      onOpen={onOpen}
    />
  );
  const text = (entry: Entry, header: string, placeholder: string, rules: Text = {}) => (
    <TextBox
      header={header}
      isRequired={rules.isRequired ?? true}
      placeholder={placeholder}
      value={entries[entry] as string | undefined}
      onChangeText={(typed) => setData({ [entry]: rules.take ? rules.take(typed) : typed })}
      error={rules.error || null}
      textinputProps={rules.isNumber ? { keyboardType: 'numeric' } : {}}
    />
  );

  return (
    <>
      <TextBox header="Partner Code" isRequired isEdit={false} value={partnerCode} />
      {choice('productId', 'Product', 'Select Product', lists.productTypeList)}
      {isCommercial(entries) &&
        choice(
          'commercialVehicleClassId',
          'PCV/GCV/Mis-D',
          'Select Commercial Vehicle Class',
          lists.commercialVehicleClassList,
        )}
      {choice('coverageTypeId', 'Coverage Type', 'Select Coverage Type', lists.coverageList)}
      {choice('insurerId', 'Insurer', 'Select Insurer', insurers, { search: true, onOpen: fetchInsurers })}
      {choice('businessId', 'Type of Business', 'Select Business type', lists.newBusinessType)}
      {isNewVehicle(entries) ? (
        <>
          {text('engineNum', 'Engine Number', 'Enter Engine Number', { take: vehicleNumber })}
          {text('ChassisNum', 'Chassis Number', 'Enter Chassis Number', { take: vehicleNumber })}
        </>
      ) : (
        text('vehicleNum', 'Enter Registration No', 'Enter Registration No', {
          take: (typed) => lettersAndDigits(typed, 10),
        })
      )}
      {text('grossPremium', 'Gross Premium', 'Enter Gross Premium', {
        take: (typed) => rupees(typed, 10),
        isNumber: true,
      })}
      {choice('paymentModeId', 'Select Payment Mode', 'Select Payment Mode', lists.paymentList)}
      {text('emailId', 'Email', 'Enter Email', {
        error: emailId !== undefined && !/\S+@\S+\.\S+/.test(emailId) && 'Please enter valid email id',
      })}
      {text('phoneNo', 'Phone No', 'Enter Phone No', {
        take: mobile,
        isNumber: true,
        error: phoneNo !== undefined && !Validators.mobilevalidate(phoneNo) && 'Please enter valid phone no',
      })}
      {text('nomineeName', 'Nominee Name', 'Enter Nominee Name', { take: onlyLetters, isRequired: false })}
      {text('nomineeAge', 'Nominee Age', 'Enter Nominee Age', {
        take: (typed) => digits(typed, 2),
        isNumber: true,
        isRequired: false,
      })}
      {text('nomineeRelationShip', 'Nominee Relationship', 'Nominee Relationship', {
        take: onlyLetters,
        isRequired: false,
      })}
      <TextArea
        header="Remarks"
        placeholder="Remarks"
        maxLength={200}
        value={entries.desc ?? ''}
        onChangeText={(desc) => setData({ desc })}
      />
      <ZVTouchButton value="Next" active={isComplete(entries)} onPress={next} />
    </>
  );
}
