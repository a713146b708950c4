import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AttachTiles } from '../../../components/AttachTile';
import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { ProgressStep, ProgressSteps } from '../../../components/header/ProgressSteps';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVLoader } from '../../../components/kit/ZVLoader';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { useFormFiles } from '../../../components/useFormFiles';
import { alert } from '../../../platform/alert';
import { useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import { useOwnScreen } from '../../../utils/navigation';
import { submitPolicyRequest } from '../../helpdesk/actions/tickets';
import { issuanceBody, type IssuanceRequest, SLOTS } from './issuance';
import { PolicyContactDetails } from './PolicyContactDetails';

/** Asks the back office to issue a motor policy. No way leads here any more. */
export function LegacyPolicyIssuance() {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const [step, setStep] = useState(0);
  const [entries, setEntries] = useState<IssuanceRequest>({});
  const form = useFormFiles();

  const { submit, isSubmitting } = useSubmit(async () => {
    const { executive_code, pos_certified } = partner() ?? {};
    if (pos_certified === '0') return alert('User is not pos certified');
    const reply = await dispatch(submitPolicyRequest(issuanceBody(entries, executive_code, form.files)));
    if (reply !== undefined) ownScreen.close();
  });

  return (
    <FormPage>
      <FormCard>
        <ProgressSteps activeStep={step}>
          <ProgressStep labelValue="Contact Details" scrollable={false} viewProps={{ style: styles.step }}>
            <PolicyContactDetails
              entries={entries}
              setData={(changed) => setEntries((old) => ({ ...old, ...changed }))}
              next={() => setStep(1)}
            />
          </ProgressStep>
          <ProgressStep labelValue="Policy Details" scrollable={false} viewProps={{ style: styles.step }}>
            <ZVText>Attach any supporting document</ZVText>
            <ZVText size="small">e.g. Screenshot of any payment proof, RC copy etc.</ZVText>
            <AttachTiles form={form} slots={SLOTS} shows="name" label="Attach File" />
            <ZVTouchButton value="Prev" buttonType="wired" onPress={() => setStep(0)} />
            <ZVTouchButton
              value="Submit"
              active={Object.keys(form.files).length > 0 && !isSubmitting}
              onPress={() => void submit()}
            />
          </ProgressStep>
        </ProgressSteps>
      </FormCard>
      <ZVLoader loading={isSubmitting} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  step: { gap: 10 },
});
