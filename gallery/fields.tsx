import { useState } from 'react';
import { View } from 'react-native';

import { NewCheckBox } from '../components/kit/NewCheckBox';
import { TextBox } from '../components/kit/TextBox';
import { ZVCheckBox, ZVGreenBox } from '../components/kit/ZVCheckBox';
import { ZVField } from '../components/kit/ZVField';
import { ZVInput } from '../components/kit/ZVInput';
import { ZVRadioButton, ZVRadioGroup } from '../components/kit/ZVRadio';
import { OtpEntry } from '../components/OtpEntry';
import { Piece } from './Piece';
import { type Section } from './section';

function Fields() {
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
      <Piece name="TextBox: required, with an error, fixed">
        <TextBox
          header="Customer Name"
          isRequired
          placeholder="Enter name"
          value={name}
          onChangeText={setName}
        />
        <TextBox header="Contact Number" isRequired value="98765" error="Please enter valid mobile number" />
        <TextBox header="Partner Code" isEdit={false} value="ZV-1002345" />
      </Piece>
      <Piece name="ZVCheckBox, ZVGreenBox, NewCheckBox, ZVRadioButton">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 24 }}>
          <ZVCheckBox accessibilityLabel="Terms" checked={checked} onChange={setChecked} />
          <ZVGreenBox accessibilityLabel="Green" checked={checked} onChange={setChecked} />
          <NewCheckBox accessibilityLabel="New" value={checked} onChange={setChecked} />
          <ZVRadioButton accessibilityLabel="Radio" checked={checked} onPress={setChecked} />
        </View>
      </Piece>
      <Piece name="ZVRadioGroup">
        <ZVRadioGroup
          data={[
            { label: 'Own damage', value: 'own' },
            { label: 'Third party', value: 'third' },
          ]}
          selected={plan}
          onPress={setPlan}
          isHorizontal
        />
      </Piece>
    </>
  );
}

export const fields: Section = { title: 'Fields', render: Fields };
