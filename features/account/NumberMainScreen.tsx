import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardView } from '../../components/cards/CardView';
import { ZVNavHeader } from '../../components/header/ZVNavHeader';
import { FieldHeader } from '../../components/kit/boxParts';
import { TextLink } from '../../components/kit/TextLink';
import { mobileError } from '../../components/kit/useCheckedText';
import { ZVInput } from '../../components/kit/ZVInput';
import { ZVRadioGroup } from '../../components/kit/ZVRadio';
import { ZVText } from '../../components/kit/ZVText';
import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import { IconDisc } from '../../components/pictures/IconDisc';
import { colors } from '../../config/colors';
import { KeyboardScroll } from '../../platform/KeyboardScroll';
import { Spinner } from '../../platform/Spinner';
import { storage } from '../../platform/storage';
import { useAppDispatch, useAppSelector } from '../../store';
import { useOwnScreen } from '../../utils/navigation';
import { mobile } from '../../utils/typing';
import { GetWhatsUpOTP, isOthersNumber } from '../auth/actions/whatsApp';
import { WhatsAppCode } from './profile/WhatsAppCode';

const YES = 1;
const ANSWERS = [
  { label: 'Yes', value: YES },
  { label: 'No', value: 2 },
];

/** Asks the partner which number the platform may write to on WhatsApp. */
export function NumberMainScreen() {
  const ownScreen = useOwnScreen();
  const { mobile, whatsapp_number } = useAppSelector((state) => state.app.ams.userProfile.data) ?? {};
  const [saved, setSaved] = useState<string>();
  const [calls, setCalls] = useState<number>();
  const goHome = () => ownScreen.popTo('Home');
  const skip = () => storage.set('skipWhatsAppVerification', 'true').then(goHome, () => {});

  return (
    <View style={styles.screen}>
      <ZVNavHeader hideLogout={false} />
      <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {!saved && (
          <View style={styles.skip}>
            <TextLink label="Skip" color={colors.primary} onPress={() => void skip()} />
          </View>
        )}
        <IconDisc icon="contact-phone" size={100} color={colors.white} background={colors.skyBlue} />
        <ZVText size="large" fontType="bold" color={colors.indigo}>
          Contact Info Update
        </ZVText>
        <CardView style={styles.wide}>
          <View style={styles.card}>
            {saved ? (
              <View style={styles.saved}>
                <IconDisc icon="check" size={70} color={colors.white} background={colors.success} />
                <ZVText style={styles.middle}>
                  Your number {saved} has been saved for future Whatsapp communication
                </ZVText>
              </View>
            ) : (
              <WhatsupNumber known={whatsapp_number || mobile || ''} onSaved={setSaved} />
            )}
          </View>
        </CardView>
        <CardView style={styles.wide}>
          <View style={[styles.card, styles.inactive]}>
            <ZVText>Do you still use this number {mobile || whatsapp_number} for call ?</ZVText>
            <ZVRadioGroup data={ANSWERS} selected={calls} onPress={setCalls} isHorizontal />
          </View>
        </CardView>
      </KeyboardScroll>
      {saved && <ZVTouchButton value="Close" onPress={goHome} />}
    </View>
  );
}

type Props = {
  /** The number on record, which a "Yes" confirms. Without one the partner can only type his. */
  known: string;
  onSaved: (number: string) => void;
};

function WhatsupNumber({ known, onSaved }: Props) {
  const dispatch = useAppDispatch();
  const account = useAppSelector((state) => state.app.ams.userProfile.data);
  const [answer, setAnswer] = useState<number>();
  const [typed, setTyped] = useState('');
  const [error, setError] = useState<string | null>(null);
  const [isTaken, setTaken] = useState(false);
  const [isSending, setSending] = useState(false);
  /** Where the code went that is asked for. */
  const [sentTo, setSentTo] = useState<string>();
  const newest = useRef({});

  /** Forgets what was under way, so that a late reply opens nothing. */
  const startOver = () => {
    setSentTo(undefined);
    setTaken(false);
    setSending(false);
    return (newest.current = {});
  };
  const send = async (number: string) => {
    const own = startOver();
    setSending(true);
    const reply = await dispatch(GetWhatsUpOTP(number));
    if (newest.current !== own) return;
    setSending(false);
    if (!reply) return;
    if (isOthersNumber(reply)) setTaken(true);
    else setSentTo(number);
  };
  const choose = (choice: number) => {
    if (choice === answer && (isSending || sentTo)) return;
    setAnswer(choice);
    if (choice === YES) void send(known);
    else startOver();
  };
  const change = (text: string) => {
    const number = mobile(text);
    const isKnown = number === account?.whatsapp_number || number === account?.mobile;
    setError(mobileError(number) ?? (isKnown ? 'Please enter other number or you can select YES.' : null));
    setTyped(number);
    setTaken(false);
  };

  const isTyping = !known || (answer !== undefined && answer !== YES);
  return (
    <>
      {!!known && (
        <>
          <ZVText fontType="medium">Is {known} your Whatsapp Number ?</ZVText>
          <ZVRadioGroup data={ANSWERS} selected={answer} onPress={choose} isHorizontal />
        </>
      )}
      {isSending && <Spinner size="large" color={colors.primary} />}
      {sentTo && (
        <>
          <ZVText>
            OTP has been sent successfully on{'\n'}
            {sentTo}
          </ZVText>
          {isTyping && <TextLink label="Edit" color={colors.accent} onPress={startOver} />}
          <WhatsAppCode
            number={sentTo}
            onResend={() => dispatch(GetWhatsUpOTP(sentTo))}
            onSaved={() => onSaved(sentTo)}
          />
        </>
      )}
      {isTyping && !sentTo && (
        <>
          <FieldHeader header="Whatsapp Number" />
          <ZVInput
            type={ZVInput.TYPE_INPUT}
            marginHorizontal={0}
            placeholder="Enter whatsapp number"
            inputMode="numeric"
            value={typed}
            error={error}
            onChangeText={change}
          />
        </>
      )}
      {isTaken && (
        <ZVText size="small" color="#F64141" accessibilityLiveRegion="polite">
          This mobile number already exists.
        </ZVText>
      )}
      {isTyping && !sentTo && (
        <ZVTouchButton
          value="Send OTP"
          marginHorizontal={0}
          active={typed.length === 10 && !error && !isSending}
          onPress={() => void send(typed)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { alignItems: 'center', gap: 14, padding: 16 },
  skip: { position: 'absolute', top: 16, right: 20, zIndex: 1 },
  wide: { alignSelf: 'stretch' },
  card: { padding: 16, gap: 8 },
  inactive: { borderRadius: 20, backgroundColor: '#C2C2C2' },
  saved: { alignItems: 'center', gap: 12 },
  middle: { textAlign: 'center' },
});
