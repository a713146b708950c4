import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { DateBox } from '../../../components/kit/DateBox';
import { Icon } from '../../../components/kit/Icon';
import { RadioFormCard } from '../../../components/kit/RadioFormCard';
import { TextArea } from '../../../components/kit/TextArea';
import { TextBox } from '../../../components/kit/TextBox';
import { TextLink } from '../../../components/kit/TextLink';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { CODE_LENGTH, CodeBoxes } from '../../../components/OtpEntry';
import { useCountdown } from '../../../components/useCountdown';
import { colors } from '../../../config/colors';
import { calculateDate } from '../../../utils/dates';
import { digits } from '../../../utils/typing';
import { type AadhaarDetails, GENDERS, inGroups, isComplete } from './aadhaarDetails';
import { Board, DocumentPage, ForwardButton } from './DocumentPage';
import { documents, type DocumentTabs } from './documents';
import { type AadhaarCheck, useAadhaarCheck } from './useAadhaarCheck';
import { useDocument } from './useDocument';

const NUMBER_LENGTH = 12;

/** The partner proves his Aadhaar details by a one-time code, or fills them in, and hands in a photo of the card. */
export function UploadAadhaar() {
  const { navigate } = useNavigation<NavigationProp<DocumentTabs>>();
  const aadhaar = useDocument('3');
  const check = useAadhaarCheck(aadhaar.partner);
  const { details, isSaved, step } = check;

  const save = async () => {
    const partner = await check.save();
    if (partner && documents['3'].fileOf(partner)) navigate('4');
  };
  return (
    <DocumentPage
      document={aadhaar}
      // Who has told only his number goes on with his details first.
      hasCard={!!aadhaar.file || isSaved || !aadhaar.partner?.userprofile?.aadhar_number}
      isBusy={check.isBusy}
      isEditing={step !== 'number' || check.isEditing || !!check.verified}
      refreshMore={check.startAnew}
    >
      <NumberRow check={check} />
      {!!check.countingSince && <Countdown key={check.countingSince} onEnd={check.endCountdown} />}
      {isSaved || check.verified ? (
        <>
          <Details details={details} />
          {isSaved ? (
            <ForwardButton
              document={aadhaar}
              value="Next"
              active={!!aadhaar.file}
              onPress={() => navigate('4')}
            />
          ) : (
            isComplete(details) && (
              <ForwardButton
                document={aadhaar}
                value="Submit"
                active={!aadhaar.isRejected}
                onPress={() => void save()}
              />
            )
          )}
        </>
      ) : step === 'form' ? (
        <OfflineForm check={check} onSave={() => void save()} />
      ) : step === 'code' ? (
        <CodeEntry check={check} />
      ) : (
        <ZVTouchButton
          value="Send OTP"
          marginHorizontal={0}
          active={details.number.length === NUMBER_LENGTH && !check.numberError}
          onPress={check.requestCode}
        />
      )}
    </DocumentPage>
  );
}

type Props = { check: AadhaarCheck };

const NumberRow = ({ check }: Props) => {
  const { details, isEditing, canEdit, isSaved } = check;
  if (isEditing)
    return (
      <TextBox
        header="Aadhaar Number:"
        value={details.number}
        error={check.numberError}
        onChangeText={(text) => check.change({ number: digits(text, NUMBER_LENGTH) })}
        textinputProps={{ inputMode: 'numeric', autoFocus: true }}
      />
    );
  return (
    <View style={styles.row}>
      <Board label="Aadhaar Number" value={inGroups(details.number)} />
      {canEdit && !isSaved && <TextLink label="Edit" onPress={check.edit} />}
    </View>
  );
};

/** Runs from the moment it is shown. */
function Countdown({ onEnd }: { onEnd: () => void }) {
  const { secondsLeft } = useCountdown();
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!secondsLeft) end();
  }, [secondsLeft]);
  return (
    <ZVText fontType="bold" color={colors.primary} style={styles.countdown}>
      {secondsLeft}:00
    </ZVText>
  );
}

const CodeEntry = ({ check }: Props) => (
  <View>
    <ZVText fontType="medium">
      Enter OTP<ZVText color={colors.primary}>*</ZVText>
    </ZVText>
    <CodeBoxes code={check.code} onChange={check.changeCode} autoFocus />
    <View style={styles.sent}>
      <Icon name="check-circle" size={18} color={colors.success} />
      <ZVText size="small">OTP sent</ZVText>
    </View>
    <ZVTouchButton
      value="Verify Aadhaar"
      marginHorizontal={0}
      active={check.code.length === CODE_LENGTH}
      onPress={check.verifyCode}
    />
  </View>
);

const OfflineForm = ({ check, onSave }: Props & { onSave: () => void }) => {
  const { details, change } = check;
  return (
    <>
      <TextBox
        header="Full Name"
        isRequired
        value={details.name}
        onChangeText={(name) => change({ name })}
        textinputProps={{ autoCapitalize: 'words' }}
      />
      <DateBox
        header="Date of Birth(D.O.B)"
        isRequired
        value={details.dob}
        max={calculateDate('-18y')}
        onChange={(dob) => change({ dob })}
      />
      <RadioFormCard
        header="Gender"
        isRequired
        data={GENDERS}
        selected={details.gender}
        onPress={(gender) => change({ gender })}
      />
      <TextArea
        header="Address"
        isRequired
        maxLength={250}
        height={90}
        value={details.address}
        onChangeText={(address) => change({ address })}
      />
      <ZVTouchButton
        value="Save"
        marginHorizontal={0}
        active={isComplete(details) && !check.numberError}
        onPress={onSave}
      />
    </>
  );
};

const Details = ({ details }: { details: AadhaarDetails }) => (
  <>
    <Board label="Full Name" value={details.name} />
    <Board label="D.O.B" value={details.dob} />
    <Board label="Gender" value={GENDERS.find(({ value }) => value === details.gender)?.label} />
    <Board label="Address" value={details.address} />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  countdown: { alignSelf: 'center' },
  sent: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 12 },
});
