import { type ComponentProps, useEffect, useState } from 'react';
import { View } from 'react-native';

import { TextLink } from '../../../components/kit/TextLink';
import { useMask } from '../../../components/kit/useMask';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVButton } from '../../../components/kit/ZVButton';
import { ZVField } from '../../../components/kit/ZVField';
import { ZVSwitch } from '../../../components/kit/ZVSwitch';
import { ZVText } from '../../../components/kit/ZVText';
import { staticUrl } from '../../../config/staticUrl';
import { styles } from '../../../config/startStyles';
import { alert } from '../../../platform/alert';
import { useAppDispatch } from '../../../store';
import { mobile } from '../../../utils/typing';
import { submitSignUp } from '../actions/olderRegistration';
import { useAuthNavigation } from '../routes';
import { findRegistrationError, type Registration } from './findRegistrationError';
import { OlderPage, QueryButton } from './OlderPage';
import { typed } from './typed';

type FieldName = Exclude<keyof Registration, 'hasAgreed'>;
const fields: ({ name: FieldName } & Omit<ComponentProps<typeof ZVField>, 'type'>)[] = [
  { name: 'name', placeholder: 'Full Name', leftIcon: 'person', autoCapitalize: 'words' },
  { name: 'mobile', placeholder: 'Mobile', leftIcon: 'phone', inputMode: 'numeric' },
  { name: 'email', placeholder: 'Email', leftIcon: 'email', inputMode: 'email', maxLength: 50 },
  { name: 'password', placeholder: 'Password', leftIcon: 'lock', contextMenuHidden: true, maxLength: 16 },
  { name: 'pincode', placeholder: 'Referral Code', leftIcon: 'pin', maxLength: 16 },
];

const empty: Registration = { name: '', mobile: '', email: '', password: '', pincode: '', hasAgreed: false };

/** Registers a partner by e-mail, password and referral code. */
export function RegisterView() {
  const dispatch = useAppDispatch();
  const { navigation } = useAuthNavigation();
  const [entries, setEntries] = useState(empty);
  const mask = useMask();
  const set = (changed: Partial<Registration>) => setEntries((current) => ({ ...current, ...changed }));

  // This screen lies under the others of the registration, so it closes when the partner has left them all.
  useEffect(
    () => () => {
      typed.password = '';
    },
    [],
  );

  const { submit, isSubmitting } = useSubmit(async () => {
    const error = findRegistrationError(entries);
    if (error) return alert('', error);
    const { name, email, password, pincode } = entries;
    const body = {
      first_name: name,
      email,
      mobile: entries.mobile,
      password,
      is_executive: true,
      partner_code: pincode,
    };
    if (!(await dispatch(submitSignUp(body)))) return;
    typed.password = password;
    navigation.navigate('Otp', { queryParams: { email, mobile: entries.mobile, name, pincode } });
  });

  return (
    <OlderPage>
      <View style={styles.personalDetailView}>
        <ZVText size="large">
          Enter <ZVText {...boldTitle}>Personal Detail</ZVText>
        </ZVText>
      </View>
      {fields.map(({ name, ...field }) => (
        <ZVField
          key={name}
          type={ZVField.TYPE_INPUT}
          autoCapitalize="none"
          autoCorrect={false}
          {...field}
          {...(name === 'password' && mask)}
          value={entries[name]}
          onChangeText={(text) => set({ [name]: name === 'mobile' ? mobile(text) : text })}
        />
      ))}
      <ZVText size="small" style={styles.referralHelperTextStyle}>
        If you don’t have referral code use `DIRECT`
      </ZVText>
      <View style={[styles.switchView, { alignItems: 'center' }]}>
        <ZVSwitch
          accessibilityLabel="I agree to the Terms & Conditions"
          value={entries.hasAgreed}
          onValueChange={(hasAgreed) => set({ hasAgreed })}
        />
        <ZVText size="small"> I agree to the </ZVText>
        <TextLink
          label="Terms & Conditions"
          onPress={() =>
            navigation.navigate('AWebView', {
              url: staticUrl.ZV_TERMS_CONDITION,
              title: 'Terms and Conditions',
            })
          }
        />
      </View>
      <ZVButton
        value="Submit"
        active={Object.values(entries).every(Boolean)}
        isLoading={isSubmitting}
        onPress={() => void submit()}
      />
      <View style={styles.partnerView}>
        <ZVText size="small">Already a registered Advisor ? </ZVText>
        <TextLink label="Sign In" onPress={() => navigation.replace('Login')} />
      </View>
      <QueryButton />
    </OlderPage>
  );
}

const boldTitle = { size: 'large', fontType: 'bold' } as const;
