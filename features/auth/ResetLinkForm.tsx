/*
 * Shows one of two views, chosen by `isSent`: the address form or, once the request has succeeded,
 * a confirmation with a way back. The address stays in `email` across both, so the confirmation
 * can name it. Nothing turns `isSent` back, so asking again takes a newly mounted form.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { EmailField } from '../../components/kit/AuthField';
import { emailError, useCheckedText } from '../../components/kit/useCheckedText';
import { useSubmit } from '../../components/kit/useSubmit';
import { ZVImage } from '../../components/kit/ZVImage';
import { ZVText } from '../../components/kit/ZVText';
import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import { AuthStyles } from '../../config/authStyles';
import { colors } from '../../config/colors';
import { useAppDispatch } from '../../store';
import { submitForget } from './actions/olderRegistration';

/** Has a link sent by e-mail through which the partner sets a new password. */
export function ResetLinkForm({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const email = useCheckedText(emailError);
  const [isSent, setSent] = useState(false);
  const { submit, isSubmitting } = useSubmit(async () => {
    // The check comes first, so an invalid address sends nothing. A falsy result of the dispatch
    // leaves the form up with the address still in it, ready for another try.
    if (email.check() && (await dispatch(submitForget(email.text)))) setSent(true);
  });

  if (isSent)
    return (
      <>
        <View style={AuthStyles.links}>
          <ZVImage name="check-circle" size={44} color={colors.success} />
        </View>
        <ZVText style={AuthStyles.prompt}>Email has been send to {email.text}</ZVText>
        <ZVTouchButton value="Log in with Password" marginHorizontal={0} onPress={onClose} />
      </>
    );
  return (
    <>
      <EmailField field={email} />
      <ZVText style={AuthStyles.hint}>
        We will send a link to your registered email address for resetting password.
      </ZVText>
      <ZVTouchButton
        value="Send Link"
        marginHorizontal={0}
        active={Boolean(email.text)}
        isLoading={isSubmitting}
        onPress={() => void submit()}
      />
    </>
  );
}
