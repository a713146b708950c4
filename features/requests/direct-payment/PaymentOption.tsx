import { type RouteProp, useRoute } from '@react-navigation/native';

import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { useAppDispatch } from '../../../store';
import { useOwnScreen } from '../../../utils/navigation';
import { mobile, noBlanks } from '../../../utils/typing';
import { submitTicketFollowup } from '../../helpdesk/actions/tickets';
import { PhotoGrid } from '../PhotoGrid';
import type { PolicyIssuanceTicket } from '../slices/records';
import { answered } from '../timeline/followupReply';
import { CustomerPaymentFields, usePayment } from './CustomerPaymentFields';
import { acceptanceBody, PaymentMode, type Quote } from './payment';

const typing = {
  email: { take: noBlanks },
  phone: { take: mobile, placeholder: 'Customer phone no.' },
  nomineeAge: { take: (text: string) => text.slice(0, 2) },
};

type Params = { item: Quote; request: PolicyIssuanceTicket };

function Acceptance({ item: quote, request }: Params) {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const payment = usePayment();
  const { submit, isSubmitting } = useSubmit(async () => {
    const reply = await dispatch(submitTicketFollowup(acceptanceBody(quote, payment.entries)));
    if (reply === undefined) return;
    answered.add(request);
    // The request below shows what it was before this answer.
    ownScreen.close(2);
  });
  return (
    <FormPage>
      <FormCard>
        <CustomerPaymentFields payment={payment} typing={typing} aadhaar="Aadhar Card">
          {payment.entries.mode === PaymentMode.LINK && (
            <PhotoGrid form={payment.others} most={8} columns={2} />
          )}
        </CustomerPaymentFields>
      </FormCard>
      <ZVTouchButton
        value="Submit"
        active={payment.isComplete && !isSubmitting}
        onPress={() => void submit()}
      />
      <ZVActivityIndicator isLoading={isSubmitting} />
    </FormPage>
  );
}

/** Accepts a quote of an insurer and says how the customer pays. */
export function PaymentOption() {
  const { params } = useRoute<RouteProp<{ PaymentOption: Params | undefined }>>();
  return params?.item ? <Acceptance {...params} /> : <PlainEmptyMessage />;
}
