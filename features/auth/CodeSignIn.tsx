import { useState } from 'react';

import { MobileField } from '../../components/kit/AuthField';
import { mobileError, useCheckedText } from '../../components/kit/useCheckedText';
import { useSubmit } from '../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../components/kit/ZVActivityIndicator';
import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import { Events } from '../../config/events';
import { useAppDispatch } from '../../store';
import { ZVFirebase } from '../../utils/analytics';
import { resendOtp } from './actions/signIn';
import { CodeForm } from './CodeForm';

type Props = { onSubmit: (mobile: string, code: string) => Promise<unknown> };

/** Asks for the mobile number, then for the code that was sent to it. */
export function CodeSignIn({ onSubmit }: Props) {
  const dispatch = useAppDispatch();
  const mobile = useCheckedText(mobileError);
  const [isSent, setSent] = useState(false);
  const { submit: sendCode, isSubmitting } = useSubmit(() =>
    dispatch(resendOtp(mobile.text, false, null, true)),
  );

  const requestCode = async () => {
    ZVFirebase.shootEvent(Events.LOGIN_WITH_OTP, { userMobile: mobile.text });
    if (mobile.check() && (await sendCode())) setSent(true);
  };

  return (
    <>
      <ZVActivityIndicator isLoading={isSubmitting} />
      {isSent ? (
        <CodeForm
          whereabouts="generated on your registered mobile number."
          onSubmit={(code) => void onSubmit(mobile.text, code)}
          onVerify={() => ZVFirebase.shootEvent(Events.LOGIN_WITH_PASSWORD, { userEmail: mobile.text })}
          onResend={sendCode}
        />
      ) : (
        <>
          <MobileField field={mobile} onSubmitEditing={() => mobile.text && void requestCode()} />
          <ZVTouchButton
            value="Request OTP"
            marginHorizontal={0}
            active={Boolean(mobile.text)}
            onPress={() => void requestCode()}
          />
        </>
      )}
    </>
  );
}
