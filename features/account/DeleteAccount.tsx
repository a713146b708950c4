import { FormCard, FormPage } from '../../components/cards/FormPage';
import { useSubmit } from '../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../components/kit/ZVActivityIndicator';
import { ZVText } from '../../components/kit/ZVText';
import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import { colors } from '../../config/colors';
import { alert } from '../../platform/alert';
import { logout } from '../../services/logout';

const CONSEQUENCES = [
  '• You can reactivate whenever you want.',
  "• You can't regain access once it's deleted.",
  "• We delay deletion a few days after it's requested. A deletion request is cancelled if you log back into your ZV Partner account during this time.",
];

const WARNING =
  "Please note that if you delete your account from the Zovimo, you won't be able to log in to the ZV Partner App. Additionally, it's important to be aware that deleting your ZV Partner account will remove all your personal information from the Zovimo. If you still wish to access the ZV Partner app, you can re-login within 60 days. After 60 days, your account and all related information will be permanently deleted.";

/** Explains what a deletion means and signs the partner out. The backend is asked for nothing but to forget his device. */
export function DeleteAccount() {
  const { submit: leave, isSubmitting: isLeaving } = useSubmit(() => logout());
  const confirm = () =>
    alert('Hold on!', WARNING, [
      { text: 'Cancel', style: 'cancel' },
      { text: 'YES', onPress: () => void leave() },
    ]);
  return (
    <FormPage>
      <FormCard>
        <ZVText size="large" color={colors.black}>
          If you deactivate your account:
        </ZVText>
        {CONSEQUENCES.map((text) => (
          <ZVText key={text} color={colors.black}>
            {text}
          </ZVText>
        ))}
      </FormCard>
      <ZVTouchButton value="Delete" buttonType="solid" onPress={confirm} />
      <ZVActivityIndicator isLoading={isLeaving} />
    </FormPage>
  );
}
