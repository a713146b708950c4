import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FieldHeader } from '../../../components/kit/boxParts';
import { mobileError } from '../../../components/kit/useCheckedText';
import { useDraft } from '../../../components/kit/useDraft';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVButton } from '../../../components/kit/ZVButton';
import { ZVInput } from '../../../components/kit/ZVInput';
import { ZVSwitch } from '../../../components/kit/ZVSwitch';
import { ZVText } from '../../../components/kit/ZVText';
import { useAppDispatch, useAppSelector } from '../../../store';
import { navigate } from '../../../utils/navigation';
import { mobile } from '../../../utils/typing';
import { GetWhatsUpOTP } from '../../auth/actions/whatsApp';
import { featureEnabledWhatsUp } from '../../home/actions/feature';
import { GetAmsUserDetails } from '../actions/ams';
import { DetailsPage, Values } from './DetailsPage';
import { VerifyOTP } from './VerifyOTP';
import { WhatsAppMark } from './WhatsAppCode';

export function ContactDetails() {
  const profile = useAppSelector((state) => state.app.ams.userProfile.data) ?? {};
  const { primary_address: primary, secondary_address: secondary } = profile;
  return (
    <DetailsPage title="Contact Details">
      {!!profile.whatsapp_number && <MessagesSwitch />}
      <Values values={{ 'Registered Email': profile.email, 'Registered Mobile Number': profile.mobile }} />
      <WhatsAppNumber />
      <Values
        values={{
          'Primary Address': primary?.address_line1,
          'Primary City': primary?.city?.city,
          'Primary Pincode': primary?.pincode,
          'Secondary Address': secondary?.address_line1,
          'Secondary City': secondary?.city?.city,
          'Secondary Pincode': secondary?.pincode,
        }}
      />
      <ZVButton
        value="Delete Account"
        buttonType="wired"
        active={false}
        onPress={() => navigate('AccountDelete')}
      />
    </DetailsPage>
  );
}

/** Whether the partner wants the app's messages on WhatsApp. */
function MessagesSwitch() {
  const dispatch = useAppDispatch();
  const recorded = useAppSelector((state) => state.app.ams.userProfile.data?.whatsapp_notification_enabled);
  const { fields, change, forget } = useDraft({ isOn: !!recorded });
  const { submit } = useSubmit(async (isOn: boolean) => {
    change({ isOn });
    const isKept = await dispatch(featureEnabledWhatsUp(isOn));
    // Without the new profile the record still tells of the old position.
    if (isKept === undefined || (await dispatch(GetAmsUserDetails({ isBackground: true })))) forget();
  });
  return (
    <View style={styles.messages}>
      <ZVText fontType="medium">Receive messages on</ZVText>
      <WhatsAppMark />
      <ZVSwitch
        accessibilityLabel="Receive messages on WhatsApp"
        value={fields.isOn}
        onValueChange={(isOn) => void submit(isOn)}
        style={styles.switch}
      />
    </View>
  );
}

/** Takes a new WhatsApp number once a code has proven that it is the partner's. */
function WhatsAppNumber() {
  const dispatch = useAppDispatch();
  const recorded = String(useAppSelector((state) => state.app.ams.userProfile.data?.whatsapp_number) ?? '');
  const { fields, change } = useDraft({ number: recorded });
  const [error, setError] = useState<string | null>(null);
  /** Where the last code went, whatever is typed since. */
  const [sent, setSent] = useState({ to: '', isOpen: false });
  /** Counts until the record tells of it. */
  const [saved, setSaved] = useState<string>();
  const { number } = fields;
  const close = (to: string) => setSent((now) => (now.to === to ? { to, isOpen: false } : now));

  const { submit: send, isSubmitting } = useSubmit(async () => {
    if (await dispatch(GetWhatsUpOTP(number))) setSent({ to: number, isOpen: true });
  });
  const canSend = number.length === 10 && number !== (saved ?? recorded) && !error && !isSubmitting;

  return (
    <View>
      <FieldHeader header="Whatsapp Number" />
      <ZVInput
        type={ZVInput.TYPE_INPUT}
        accessibilityLabel="Whatsapp Number"
        marginHorizontal={0}
        inputMode="tel"
        value={number}
        error={error}
        onChangeText={(text) => {
          const typed = mobile(text);
          setError(mobileError(typed));
          change({ number: typed });
        }}
        rightIcon={() => (
          <ZVText fontType="bold" color={canSend ? '#5d5fe0' : '#aaaaaa'} style={styles.verify}>
            Verify
          </ZVText>
        )}
        onRightIconPress={canSend ? () => void send() : undefined}
      />
      <VerifyOTP
        modalVisibleShow={sent.isOpen}
        number={sent.to}
        closeModel={() => close(sent.to)}
        onSaved={() => {
          close(sent.to);
          setSaved(sent.to);
          void dispatch(GetAmsUserDetails({ isBackground: true }));
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  messages: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  switch: { marginLeft: 'auto' },
  verify: { marginRight: 12 },
});
