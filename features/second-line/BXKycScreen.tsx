import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { DialogCard } from '../../components/dialogs/DialogCard';
import { usePullToRefresh } from '../../components/kit/usePullToRefresh';
import { useSubmit } from '../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../components/kit/ZVActivityIndicator';
import { ZVButton } from '../../components/kit/ZVButton';
import { ZVField } from '../../components/kit/ZVField';
import { type GlyphName, ZVImage } from '../../components/kit/ZVImage';
import { ZVText } from '../../components/kit/ZVText';
import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import { CODE_LENGTH, OtpEntry } from '../../components/OtpEntry';
import { colors } from '../../config/colors';
import { alert } from '../../platform/alert';
import { store, type Thunk, useAppDispatch, useAppSelector } from '../../store';
import { usePartner } from '../../store/partner';
import { text } from '../../utils/strings';
import { submitZovimoDocsToBx } from '../account/actions/profile';
import { EMAIL_SENT, getBxKycDetail, submitEmail, submitGenerateOtp, submitVerifyOtp } from './actions/bryxo';
import { isProven } from './entries';

/** Makes a call and gives what it has to say; nothing after a failure. */
const hear =
  (call: Thunk<Promise<unknown>>): Thunk<Promise<string | undefined>> =>
  async (dispatch) =>
    (await dispatch(call)) === undefined ? undefined : (store.getState().common.message ?? '');

const say = (message: string, then?: () => void) =>
  alert('', message, [{ text: 'OK', onPress: then }], { cancelable: false });

/** What the second product line knows of the partner, and how he proves it. */
export function BXKycScreen() {
  const dispatch = useAppDispatch();
  const userId = usePartner()?.id;
  const detail = useAppSelector(({ app }) => app.bryxo.getkyc) ?? {};
  const email = text(detail.email);
  const mobile = text(detail.mobile);
  const hasEmail = isProven(detail, 'is_email_verified');
  const hasDocuments = isProven(detail, 'is_pan_verified', 'is_aadhaar_verified', 'is_photo_verified');
  const [isEnteringCode, setEnteringCode] = useState(false);
  const closeCode = () => setEnteringCode(false);

  const { refreshControl, refresh } = usePullToRefresh(() => dispatch(getBxKycDetail()));
  const { submit: run, isSubmitting } = useSubmit(
    async (call: Thunk<Promise<unknown>>, then?: () => void) => {
      const message = await dispatch(hear(call));
      if (message !== undefined) say(message, then);
    },
  );

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} refreshControl={refreshControl}>
      <ZVText style={styles.middle}>Pull to Refresh</ZVText>
      <Field
        label="email"
        icon="mail-outline"
        value={email}
        isVerified={hasEmail}
        onVerify={() => void run(submitEmail({ email }))}
      />
      {!hasEmail && (
        <ZVText size="small" color={colors.accent} style={styles.inset}>
          {EMAIL_SENT}.
        </ZVText>
      )}
      <Field
        label="mobile"
        icon="smartphone"
        value={mobile}
        isVerified={isProven(detail, 'is_mobile_verified')}
        onVerify={() => void run(submitGenerateOtp({ mobile }), () => setEnteringCode(true))}
      />
      <ZVField
        type={ZVField.TYPE_TEXT}
        placeholder="Aadhaar Card Number"
        leftIcon="fingerprint"
        value={text(detail.aadhaar_number)}
      />
      <ZVField
        type={ZVField.TYPE_TEXT}
        placeholder="Pan Number"
        leftIcon="badge"
        value={text(detail.pan_number)}
      />
      {!hasDocuments && (
        <>
          <ZVText size="small" color="#ff4500" style={styles.inset}>
            I agree to allow my Norvane Insurance Broking POS account KYC documents to be used for Bryxo
          </ZVText>
          <ZVButton
            value="Use KYC Documents"
            backgroundColor="#f48120"
            onPress={() => void run(submitZovimoDocsToBx(userId), () => void refresh())}
          />
        </>
      )}
      <ZVActivityIndicator isLoading={isSubmitting} />
      <DialogCard show={isEnteringCode} onBack={closeCode} onCross={closeCode} style={styles.dialog}>
        <MobileCode
          mobile={mobile}
          onVerified={(message) => {
            closeCode();
            say(message);
            void refresh();
          }}
        />
      </DialogCard>
    </ScrollView>
  );
}

type FieldProps = {
  label: string;
  icon: GlyphName;
  value: string;
  isVerified: boolean;
  onVerify: () => void;
};

/** An address of the partner's, and whether he has proved that it is his. */
const Field = ({ label, icon, value, isVerified, onVerify }: FieldProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${value} ${isVerified ? 'VERIFIED' : 'VERIFY'}`}
    disabled={isVerified}
    onPress={onVerify}
    style={styles.field}
  >
    <ZVImage name={icon} size={20} color={colors.accent} />
    <View style={styles.value}>
      {isVerified && <ZVText style={styles.label}>{label}</ZVText>}
      <ZVText fontType="medium" numberOfLines={1} color={colors.accent} style={styles.small}>
        {value}
      </ZVText>
    </View>
    <ZVText fontType="bold" color={colors.success} style={styles.small}>
      {isVerified ? 'VERIFIED' : 'VERIFY'}
    </ZVText>
  </Pressable>
);

type CodeProps = { mobile: string; onVerified: (message: string) => void };

/** Takes the code that was sent to the partner's phone. */
function MobileCode({ mobile, onVerified }: CodeProps) {
  const dispatch = useAppDispatch();
  const [otp, setOtp] = useState('');
  const { submit, isSubmitting } = useSubmit(async () => {
    const message = await dispatch(hear(submitVerifyOtp({ mobile, otp })));
    if (message !== undefined) onVerified(message);
  });
  return (
    <>
      <ZVText>OTP has been sent on {mobile}</ZVText>
      <OtpEntry
        inPopUp
        code={otp}
        onChange={setOtp}
        onResend={() => dispatch(hear(submitGenerateOtp({ mobile })))}
      />
      <ZVTouchButton
        value="Verify"
        marginHorizontal={0}
        active={otp.length === CODE_LENGTH}
        isLoading={isSubmitting}
        onPress={() => void submit()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#FDFEFF' },
  content: { paddingVertical: 12, gap: 6 },
  middle: { textAlign: 'center' },
  inset: { marginHorizontal: 24 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 47,
    marginHorizontal: 15,
    paddingHorizontal: 18,
    borderRadius: 50,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(60, 121, 255, 0.3)',
  },
  value: { flex: 1 },
  label: { fontSize: 8, color: colors.hintColor },
  small: { fontSize: 10 },
  dialog: { alignItems: 'stretch' },
});
