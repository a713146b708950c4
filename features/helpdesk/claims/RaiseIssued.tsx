import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { AttachTiles } from '../../../components/AttachTile';
import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { DropDownCard } from '../../../components/kit/DropDownCard';
import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { TextArea } from '../../../components/kit/TextArea';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { useFormFiles } from '../../../components/useFormFiles';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import { ZVFirebase } from '../../../utils/analytics';
import { useOwnScreen } from '../../../utils/navigation';
import { text } from '../../../utils/strings';
import { submitInspection } from '../../requests/actions/submit';
import type { MotorPolicyRecord } from '../../transactions/slices/rows';
import { type ClaimIssue, claimTicketBody, OPERATIONAL, PHOTOS, subTypesOf, TECHNICAL } from './claimTicket';

const types = [OPERATIONAL, TECHNICAL];

/** Tells the back office what goes wrong with a claim on one policy. */
export function RaiseIssued() {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const policy = useRoute<RouteProp<{ RaiseIssuedScreen?: MotorPolicyRecord }>>().params;
  const [issue, setIssue] = useState<ClaimIssue>({ description: '' });
  const change = (fields: Partial<ClaimIssue>) => setIssue((old) => ({ ...old, ...fields }));
  const form = useFormFiles();
  const { type, subType, description } = issue;

  const { submit, isSubmitting } = useSubmit(async () => {
    ZVFirebase.shootEvent(Events.RAISE_CLAIM);
    const body = claimTicketBody(policy ?? {}, issue, partner()?.executive_code, form.files);
    const reply = await dispatch(submitInspection(body));
    if (reply !== undefined) ownScreen.replace('RaiseIssuedThankScreen', { ticket: text(reply?.ticket_id) });
  });

  if (!policy?.policy_number) return <PlainEmptyMessage />;
  return (
    <FormPage>
      <FormCard>
        <DropDownCard
          header="Select Issue Type"
          isRequired
          placeholder="Select Issue Type"
          listData={types}
          labelField="name"
          valueField="name"
          value={type}
          onChangeData={(chosen) => change({ type: chosen, subType: undefined })}
        />
        <DropDownCard
          header="Select Sub-Issue Type"
          isRequired
          placeholder="Select Sub-Issue Type"
          listData={subTypesOf(type)}
          labelField="name"
          valueField="name"
          value={subType ?? null}
          onChangeData={(chosen) => change({ subType: chosen })}
        />
        <TextArea
          header="Short Description"
          isRequired
          placeholder="Write Short Description"
          maxLength={500}
          value={description}
          onChangeText={(typed) => change({ description: typed })}
        />
      </FormCard>
      <FormCard>
        <ZVText color={colors.hintColor}>
          {'Attach any supporting documents e.g.\nScreenshots of payment proof, RC copy etc.'}
        </ZVText>
        <AttachTiles form={form} slots={PHOTOS} shows="picture" />
      </FormCard>
      <ZVActivityIndicator isLoading={isSubmitting} />
      <ZVTouchButton
        value="Continue"
        active={!!type && !!subType && !!description && form.isReady && !isSubmitting}
        onPress={() => void submit()}
      />
    </FormPage>
  );
}
