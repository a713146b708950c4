import { StyleSheet, View } from 'react-native';

import { AuthField } from '../../../components/kit/AuthField';
import { Icon } from '../../../components/kit/Icon';
import { TextLink } from '../../../components/kit/TextLink';
import { ZVCheckBox } from '../../../components/kit/ZVCheckBox';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import { useAction } from '../../../store/listen';
import { ZVFirebase } from '../../../utils/analytics';
import { noBlanks } from '../../../utils/typing';
import { doLoginWithPrevToken } from '../../auth/actions/user';
import { useBankCheck } from './useBankCheck';

const CONSENT =
  'I confirm that the I am above 18 years of age & all the above mentioned information is correct. I give my consent to Norvane consulting services Pvt. Ltd and Norvane Insurance Broking Pvt Ltd to fetch & verify my details.';

type Props = { next: () => void; toTop: () => void };

/** Proves who the partner is and that the bank account is his own. */
export function NewKycBankDetail({ next, toTop }: Props) {
  const dispatch = useAppDispatch();
  const { form, ...check } = useBankCheck(toTop);

  // An accepted offline verification leads here as well.
  useAction('RECORD_USER_SUCCESS', () => {
    const userId = partner()?.mobile;
    ZVFirebase.shootEvent(Events.PT_KYC_FROM_SUCCESSFULLY_SUBMITTED, { userId });
    void dispatch(doLoginWithPrevToken());
    next();
  });

  return (
    <View>
      {form.mustRename && (
        <View>
          <ZVText color={colors.error}>Your name as per PAN card is {form.panName}.</ZVText>
          <TextLink label="Update Name" color={colors.accent} onPress={check.rename} />
        </View>
      )}
      <ZVText fontType="bold" style={styles.heading}>
        Enter your details.
      </ZVText>
      <AuthField
        label="Pan Card Number"
        placeholder="PAN NUMBER"
        take={(text) => noBlanks(text, 10)}
        autoCapitalize="characters"
        autoCorrect={false}
        field={{ text: form.pan, error: form.panError, change: check.changePan }}
      />
      <Found
        canRetry={form.canRetryPan && !form.panName}
        onRetry={check.retryPan}
        matched={form.isMatched}
        label="Name as per Pan Card:"
        value={form.panName}
      />
      <AuthField
        label="Aadhaar Number"
        placeholder="AADHAAR NUMBER"
        take={(text) => noBlanks(text, 12)}
        inputMode="numeric"
        field={{ text: form.aadhar, error: form.aadharError, change: check.changeAadhar }}
      />
      <AuthField
        label="Account Number"
        placeholder="ACCOUNT NUMBER"
        take={noBlanks}
        inputMode="numeric"
        field={{ text: form.account, error: form.accountError, change: check.changeAccount }}
      />
      <Found
        canRetry={form.canRetryBank && !form.accountName}
        onRetry={check.retryBank}
        matched={form.isMatched}
        label="Name as per Bank:"
        value={form.accountName}
      />
      <AuthField
        label="IFSC"
        placeholder="IFSC CODE"
        take={(text) => noBlanks(text, 11)}
        autoCapitalize="characters"
        autoCorrect={false}
        field={{ text: form.ifsc, error: null, change: check.changeIfsc }}
      />
      <Found label="Select Bank:" value={form.bank} />
      <View style={styles.consent}>
        <ZVCheckBox accessibilityLabel={CONSENT} checked={form.isChecked} onChange={check.changeConsent} />
        <ZVText size="small" style={styles.consentText} onPress={() => check.changeConsent(!form.isChecked)}>
          {CONSENT}
        </ZVText>
      </View>
      <ZVTouchButton
        value="Submit"
        marginHorizontal={0}
        active={check.canSubmit}
        isLoading={check.isSubmitting}
        onPress={check.submit}
      />
    </View>
  );
}

type FoundProps = {
  canRetry?: boolean;
  onRetry?: () => void;
  matched?: boolean | null;
  label: string;
  value: string | null;
};

/** What the check of a field has found, or the way to another try. */
function Found({ canRetry, onRetry, matched = null, label, value }: FoundProps) {
  if (!canRetry && matched === null && !value) return null;
  return (
    <View style={styles.found}>
      {canRetry && onRetry && <TextLink label="Retry" onPress={onRetry} />}
      {matched !== null && <NameMatch matched={matched} />}
      {!!value && (
        <ZVText size="small">
          {label}{' '}
          <ZVText size="small" fontType="bold">
            {value}
          </ZVText>
        </ZVText>
      )}
    </View>
  );
}

const NameMatch = ({ matched }: { matched: boolean }) => {
  const color = matched ? colors.success : colors.error;
  return (
    <View style={styles.match}>
      <Icon name={matched ? 'check-circle-outline' : 'highlight-off'} size={20} color={color} />
      <ZVText size="small" color={color}>
        {matched ? 'Name Matched' : 'Name Mismatched'}
      </ZVText>
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { marginBottom: 8 },
  found: { marginHorizontal: 14, marginBottom: 8, gap: 4 },
  match: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  consent: { flexDirection: 'row', gap: 12, marginVertical: 16, marginLeft: 4 },
  consentText: { flex: 1, lineHeight: 17 },
});
