import { type RouteProp, useRoute } from '@react-navigation/native';

import { AttachTile } from '../../../components/AttachTile';
import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { mobileError } from '../../../components/kit/useCheckedText';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import { useOwnScreen } from '../../../utils/navigation';
import { pause } from '../../../utils/pause';
import { digits, letters, mobile, noBlanks } from '../../../utils/typing';
import { Validators } from '../../../utils/validators';
import { submitPolicyRequestV3 } from '../actions/submit';
import { CustomerPaymentFields, usePayment } from './CustomerPaymentFields';
import { policyRequestBody } from './payment';
import type { RequestFields } from './policyRequest';

const emailError = (text: string) => (Validators.emailValidator(text) ? null : 'Please enter valid email id');

const typing = {
  email: { take: (text: string) => noBlanks(text, 50), error: emailError },
  phone: { take: mobile, error: mobileError },
  nomineeName: { take: (text: string) => letters(text, 20) },
  nomineeAge: { take: (text: string) => digits(text, 2) },
  nomineeRelationship: { take: (text: string) => letters(text, 30) },
};

const TIME_FOR_THE_TOAST = 1000;

function PaymentStep({ request }: { request: RequestFields }) {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const payment = usePayment();
  const { submit, isSubmitting } = useSubmit(async () => {
    const code = partner()?.executive_code;
    const reply = await dispatch(submitPolicyRequestV3(policyRequestBody(request, payment.entries, code)));
    if (reply === undefined) return;
    await pause(TIME_FOR_THE_TOAST);
    ownScreen.replace('ShowOpenRequestDirectPayment', undefined, 2);
  });
  return (
    <FormPage>
      <FormCard>
        <CustomerPaymentFields
          payment={payment}
          typing={typing}
          aadhaar="Aadhaar Card"
          other={<AttachTile form={payment.others} slot="1" shows="picture" caption="Other" isRemovable />}
        />
      </FormCard>
      <ZVTouchButton
        value="Submit Ticket"
        active={payment.isComplete && !isSubmitting}
        onPress={() => void submit()}
      />
      <ZVActivityIndicator isLoading={isSubmitting} />
    </FormPage>
  );
}

/** The second half of a request for a policy that is paid directly. It sends both. */
export function PaymentScreen() {
  const { apiParam } =
    useRoute<RouteProp<{ PaymentScreen: { apiParam?: RequestFields } | undefined }>>().params ?? {};
  return apiParam ? <PaymentStep request={apiParam} /> : <PlainEmptyMessage />;
}
