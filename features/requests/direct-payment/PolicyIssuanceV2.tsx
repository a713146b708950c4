import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { useAppDispatch } from '../../../store';
import { navigate } from '../../../utils/navigation';
import { getCVPrefills } from '../actions/vehicles';
import { DocumentCards, DocumentNote, useDocuments } from '../DocumentCards';
import type { CvRenewalPrefill } from '../slices/records';
import { InsuranceClaimPopup } from './InsuranceClaimPopup';
import { PolicyFields } from './PolicyFields';
import { blank, change, fromRenewal, isComplete, type PolicyRequest, requestFields } from './policyRequest';

type Params = {
  /** The renewal of a commercial vehicle that the request is about. */
  prefill?: { id?: number | string };
};

/** The first half of a request for a policy that is paid directly: the vehicle, the policy and their documents. */
export function PolicyIssuanceV2() {
  const dispatch = useAppDispatch();
  const { prefill } = useRoute<RouteProp<{ PolicyIssuance: Params | undefined }>>().params ?? {};
  const [form, setForm] = useState<PolicyRequest>({ ...blank, businessType: prefill ? 'Renewal' : '' });
  const [isFilling, setFilling] = useState(!!prefill);
  const [isAsking, setAsking] = useState(false);
  const [hasClaim, setHasClaim] = useState(false);
  const documents = useDocuments(7);

  const edit = (changes: Partial<PolicyRequest>) => {
    const { productType, businessType } = { ...form, ...changes };
    if (productType !== form.productType || businessType !== form.businessType) documents.restart();
    setForm((now) => change(now, changes));
  };

  const takeRenewal = (renewal?: CvRenewalPrefill) => {
    setFilling(false);
    if (!renewal) return;
    setForm((now) => ({ ...now, ...fromRenewal(renewal) }));
    const link = renewal.renewal_notice_document || renewal.pyp_document;
    if (link) documents.restart({ link });
    setAsking(true);
  };
  const begin = useEffectEvent(() => {
    if (prefill) void dispatch(getCVPrefills(prefill.id)).then(takeRenewal);
  });
  useEffect(() => begin(), []);

  const answer = (claimed: boolean) => {
    setHasClaim(claimed);
    setAsking(false);
  };
  const goOn = () => {
    const files = documents.documents.map(({ document_file }) => document_file);
    navigate('PaymentScreen', { apiParam: requestFields(form, files, prefill && hasClaim) });
  };

  return (
    <FormPage>
      <FormCard>
        <PolicyFields form={form} edit={edit} isRenewal={!!prefill} />
        <DocumentNote> upto 10 MB</DocumentNote>
        <DocumentCards documents={documents} />
      </FormCard>
      <ZVTouchButton
        value="Customer KYC Details"
        active={isComplete(form) && documents.form.isReady}
        onPress={goOn}
      />
      <InsuranceClaimPopup
        isPopUpOpen={isAsking}
        onFirstPress={() => answer(true)}
        onSecondPress={() => answer(false)}
      />
      <ZVActivityIndicator isLoading={isFilling} />
    </FormPage>
  );
}
