import { useState } from 'react';
import { View } from 'react-native';

import { EmailField, PasswordField } from '../components/kit/AuthField';
import { box } from '../components/kit/boxParts';
import { Choice } from '../components/kit/Choice';
import { DateBox } from '../components/kit/DateBox';
import { DropDownCard } from '../components/kit/DropDownCard';
import { MultiSelect } from '../components/kit/Dropdown';
import { NewCheckBox } from '../components/kit/NewCheckBox';
import { RadioFormCard } from '../components/kit/RadioFormCard';
import { SecretField } from '../components/kit/SecretField';
import { TextArea } from '../components/kit/TextArea';
import { TextBox } from '../components/kit/TextBox';
import { TextViewer } from '../components/kit/TextViewer';
import { emailError, useCheckedText } from '../components/kit/useCheckedText';
import { ZVCheckBox, ZVGreenBox } from '../components/kit/ZVCheckBox';
import { ZVField } from '../components/kit/ZVField';
import { ZVInput } from '../components/kit/ZVInput';
import { ZVRadioButton, ZVRadioGroup } from '../components/kit/ZVRadio';
import { ZVSwitch } from '../components/kit/ZVSwitch';
import { OtpEntry } from '../components/OtpEntry';
import { Piece } from './Piece';
import { type Section } from './section';

const insurers = ['Himadri General', 'Sagar Suraksha', 'Samudra Cover and Reinsurance Company'].map(
  (insurer_name, id) => ({ id, insurer_name }),
);

function Fields() {
  const email = useCheckedText(emailError);
  const secret = useCheckedText(() => null);
  const [insurer, setInsurer] = useState(insurers[2]);
  const [chosen, setChosen] = useState<(string | number)[]>([1]);
  const [ncb, setNcb] = useState('20%');
  const [name, setName] = useState('');
  const [city, setCity] = useState('');
  const [date, setDate] = useState('');
  const [password, setPassword] = useState('');
  const [isHidden, setHidden] = useState(true);
  const [checked, setChecked] = useState(true);
  const [code, setCode] = useState('');
  const [plan, setPlan] = useState('own');
  return (
    <>
      <Piece name="OtpEntry: on a page, in a pop-up">
        {[false, true].map((inPopUp) => (
          <OtpEntry
            key={String(inPopUp)}
            inPopUp={inPopUp}
            code={code}
            onChange={setCode}
            onResend={() => Promise.resolve(true)}
          />
        ))}
      </Piece>
      <Piece name="ZVField: input, list, date; empty and filled">
        <ZVField
          type={ZVField.TYPE_INPUT}
          leftIcon="person"
          placeholder="Full name"
          value={name}
          onChangeText={setName}
        />
        <ZVField
          type={ZVField.TYPE_INPUT}
          leftIcon="mail"
          placeholder="E-mail"
          value="venkatanarasimharajuvaripeta.subramaniam@example.in"
        />
        <ZVField
          type={ZVField.TYPE_TEXT}
          leftIcon="location-city"
          rightIcon="arrow-drop-down"
          placeholder="Select Registered RTO"
          value={city}
          onPress={() => setCity(city ? '' : 'KA-01 Bengaluru Central, Koramangala')}
        />
        <ZVField
          type={ZVField.TYPE_DATE}
          leftIcon="event"
          rightIcon="arrow-drop-down"
          placeholder="Select Purchase Date"
          value={date}
          onDateChange={setDate}
        />
        <SecretField placeholder="PIN" value={password} onChangeText={setPassword} />
      </Piece>
      <Piece name="ZVInput: plain, password, with an error">
        <ZVInput type={ZVInput.TYPE_INPUT} placeholder="Mobile number" value={name} onChangeText={setName} />
        <ZVInput
          type={ZVInput.TYPE_INPUT}
          placeholder="Password"
          value={password}
          onChangeText={setPassword}
          secureTextEntry={isHidden}
          leftIcon="lock"
          rightIcon={isHidden ? 'visibility-off' : 'visibility'}
          onRightIconPress={() => setHidden(!isHidden)}
        />
        <ZVInput
          type={ZVInput.TYPE_INPUT}
          placeholder="E-mail"
          value="a@b"
          error="Please enter valid email address"
        />
      </Piece>
      <Piece name="TextBox: required, with an error, fixed; TextArea">
        <TextBox
          header="Customer Name"
          isRequired
          placeholder="Enter name"
          value={name}
          onChangeText={setName}
        />
        <TextBox header="Contact Number" isRequired value="98765" error="Please enter valid mobile number" />
        <TextArea
          header="Remarks"
          placeholder="Description"
          maxLength={150}
          value={name}
          onChangeText={setName}
        />
        <TextBox header="Partner Code" isEdit={false} value="ZV-1002345" />
      </Piece>
      <Piece name="TextViewer: fixed, to press, a list">
        <TextViewer header="GSTIN Address" value="14, Shivaji Nagar, near the old post office, Pune" />
        <TextViewer header="WhatsApp Number" value="9000000001" onPress={() => {}} />
        <TextViewer
          header="Make Model"
          isRequired
          placeholder="Select Make Model"
          hasChevron
          onPress={() => {}}
        />
      </Piece>
      <Piece name="DateBox: chosen, empty">
        <DateBox header="Registration Date" value="14/06/2019" onChange={() => {}} />
        <DateBox header="Expiry Date" isRequired placeholder="DD/MM/YYYY" value="" onChange={() => {}} />
      </Piece>
      <Piece name="Choice: one of a list of names, and fixed">
        <Choice
          header="Previous NCB"
          listData={['0%', '20%', '25%'].map((name) => ({ name }))}
          value={ncb}
          onChoose={setNcb}
        />
        <Choice isFixed header="Previous NCB" listData={[]} value={ncb} onChoose={() => {}} />
      </Piece>
      <Piece name="DropDownCard: chosen, empty">
        <DropDownCard
          header="Insurer"
          isRequired
          listData={insurers}
          labelField="insurer_name"
          valueField="id"
          value={insurer}
          onChangeData={setInsurer}
        />
        <DropDownCard header="Plan" />
      </Piece>
      <Piece name="MultiSelect: at most two">
        <MultiSelect
          accessibilityLabel="Insurance Company"
          placeholder="Insurance Company"
          style={box}
          maxSelect={2}
          data={insurers}
          labelField="insurer_name"
          valueField="id"
          value={chosen}
          onChange={setChosen}
        />
      </Piece>
      <Piece name="EmailField (checked when left), PasswordField">
        <EmailField field={email} onBlur={email.check} />
        <PasswordField label="Password" field={secret} />
      </Piece>
      <Piece name="ZVCheckBox, ZVGreenBox, NewCheckBox, ZVRadioButton, ZVSwitch">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 24 }}>
          <ZVCheckBox accessibilityLabel="Terms" checked={checked} onChange={setChecked} />
          <ZVGreenBox accessibilityLabel="Green" checked={checked} onChange={setChecked} />
          <NewCheckBox accessibilityLabel="New" value={checked} onChange={setChecked} />
          <ZVRadioButton accessibilityLabel="Radio" checked={checked} onPress={setChecked} />
          <ZVSwitch accessibilityLabel="Switch" value={checked} onValueChange={setChecked} />
        </View>
      </Piece>
      <Piece name="ZVRadioGroup, RadioFormCard (only shown)">
        <ZVRadioGroup
          data={[
            { label: 'Own damage', value: 'own' },
            { label: 'Third party', value: 'third' },
          ]}
          selected={plan}
          onPress={setPlan}
          isHorizontal
        />
        <RadioFormCard
          header="Marital Status"
          data={[
            { label: 'Married', value: '2' },
            { label: 'Unmarried', value: '1' },
          ]}
          selected="2"
          disabled
        />
      </Piece>
    </>
  );
}

export const fields: Section = { title: 'Fields', render: Fields };
