import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AttachTile } from '../../../components/AttachTile';
import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { Grid } from '../../../components/cards/Grid';
import { DropDownCard } from '../../../components/kit/DropDownCard';
import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { TextBox } from '../../../components/kit/TextBox';
import { useChoices } from '../../../components/kit/useChoices';
import { useSubmit } from '../../../components/kit/useSubmit';
import { findFault } from '../../../components/kit/validation';
import { ZVLoader } from '../../../components/kit/ZVLoader';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { useFormFiles } from '../../../components/useFormFiles';
import { alert } from '../../../platform/alert';
import { onBackButton } from '../../../platform/backButton';
import { getExistingDetails } from '../../../services/common';
import { getCategoryList } from '../../../services/lists/fetchers';
import { store, useAppDispatch } from '../../../store';
import { showError } from '../../../store/common/plain';
import { ENDORSEMENT_DETAILS_ERROR } from '../../../store/common/types';
import { useAction } from '../../../store/listen';
import { useOwnScreen } from '../../../utils/navigation';
import { submitEndorsementTicket } from '../actions/tickets';
import { DetailFields } from './DetailFields';
import {
  begin,
  checksOf,
  detailsRequest,
  type EndorsedPolicy,
  type Endorsement,
  endorsementBody,
  groupOf,
  isFilled,
  type NewValue,
  withDetails,
} from './endorsement';
import { NewValueField } from './NewValueField';

type Category = { category: string; sub_category?: unknown };

/** The service's word that nothing can be changed in a policy. */
const REFUSED = 'this policy endorsement cannot be raised';

const named = (names: unknown) => (Array.isArray(names) ? names : []).map((name) => ({ name: String(name) }));
const list = { labelField: 'name', valueField: 'name' } as const;

function EndorsementForm(policy: EndorsedPolicy) {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const { choices: categories = [], load: fetchCategories } = useChoices<Category>(
    () => dispatch(getCategoryList(policy.selectedEndorsement)),
    { atOnce: true },
  );
  const [endorsement, setEndorsement] = useState(begin);
  const [isAttaching, setAttaching] = useState(false);
  const [isRefused, setRefused] = useState(false);
  const files = useFormFiles();
  const { category, subCategory, values, details } = endorsement;

  // Another policy's form can be open too.
  useAction(ENDORSEMENT_DETAILS_ERROR, ({ payload, policy_number }) => {
    if (policy_number === policy.policyNumber && String(payload.error).toLowerCase() === REFUSED)
      setRefused(true);
  });
  const isFocused = useIsFocused();
  useEffect(
    () => (isAttaching && isFocused ? onBackButton(() => setAttaching(false)) : undefined),
    [isAttaching, isFocused],
  );

  const { submit: askDetails, isSubmitting: isAsking } = useSubmit(async (chosen: Endorsement) => {
    const partnerCode = store.getState().app.profile.user.data?.executive_code;
    const reply = await dispatch(getExistingDetails(detailsRequest(policy, chosen, partnerCode)));
    if (reply === undefined) return undefined;
    const complete = withDetails(chosen, reply);
    setEndorsement((present) => (present === chosen ? complete : present));
    return complete;
  });
  const choose = (chosen: Endorsement) => {
    files.clear();
    setEndorsement(chosen);
    if (chosen.subCategory) void askDetails(chosen);
  };
  const change = (name: string) => (value?: NewValue) =>
    setEndorsement((written) => ({ ...written, values: { ...written.values, [name]: value } }));

  const { submit, isSubmitting } = useSubmit(async () => {
    const fault = findFault(endorsement, checksOf(subCategory));
    if (fault) return alert('', fault);
    const complete = details ? endorsement : await askDetails(endorsement);
    // The details can ask for another kind of value than the one that was typed without them.
    if (!complete?.details || !isFilled(complete)) return;
    const { documents } = complete.details;
    if (!isAttaching && documents.length) return setAttaching(true);
    if (documents.some((_, i) => !files.files[i]))
      return dispatch(showError('Please upload all required document.'));
    const reply = await dispatch(submitEndorsementTicket(endorsementBody(policy, complete, files.files)));
    // The list from which the policy was chosen goes too.
    if (reply !== undefined) ownScreen.close(2);
  });

  const group = groupOf(subCategory);
  return (
    <FormPage>
      <FormCard>
        {/* Stays behind the documents, with all that was chosen in it. */}
        <View style={[styles.fields, isAttaching && styles.hidden]}>
          <DropDownCard
            {...list}
            header="Endorsement Type"
            placeholder="Select Type"
            listData={named(categories.map((row) => row.category))}
            value={category || null}
            onOpen={() => !categories.length && fetchCategories()}
            onChangeData={({ name }) => name !== category && choose(begin(name))}
          />
          <DropDownCard
            {...list}
            header="Endorsement Sub Type"
            placeholder="Select Sub Type"
            search
            listData={named(categories.find((row) => row.category === category)?.sub_category)}
            value={subCategory || null}
            // The same again only asks for details that did not come.
            onChangeData={({ name }) => (name !== subCategory || !details) && choose(begin(category, name))}
          />
          {group?.map((detail) => (
            <DetailFields
              key={detail.name}
              detail={detail}
              present={details?.present[detail.name]}
              value={values[detail.name]}
              onChange={change(detail.name)}
            />
          ))}
          {!group && (
            <>
              <TextBox
                header="Current Value"
                isEdit={false}
                placeholder="Current Value"
                value={details?.present[subCategory]}
              />
              <NewValueField endorsement={endorsement} onChange={change(subCategory)} />
            </>
          )}
        </View>
        {isAttaching && (
          <>
            <ZVText style={styles.heading}>Upload Documents</ZVText>
            <Grid columns={2} gap={12}>
              {details?.documents.map((name, i) => (
                <AttachTile key={i} form={files} slot={String(i)} shows="picture" caption={name} />
              ))}
            </Grid>
          </>
        )}
      </FormCard>
      <ZVLoader loading={isAsking || isSubmitting} />
      <ZVTouchButton
        value={isAttaching ? 'Submit' : 'Continue'}
        active={!isRefused && isFilled(endorsement) && !isSubmitting}
        onPress={() => void submit()}
      />
    </FormPage>
  );
}

type Params = Partial<EndorsedPolicy> | undefined;

/** Asks for a change of what a sold policy says. */
export function MotorEndorsement() {
  const { selectedEndorsement = 'motor', policyNumber } =
    useRoute<RouteProp<{ MotorEndorsement: Params }>>().params ?? {};
  if (!policyNumber) return <PlainEmptyMessage />;
  return <EndorsementForm selectedEndorsement={selectedEndorsement} policyNumber={policyNumber} />;
}

const styles = StyleSheet.create({
  fields: { gap: 10 },
  hidden: { display: 'none' },
  heading: { fontStyle: 'italic' },
});
