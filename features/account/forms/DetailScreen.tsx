import { StyleSheet, View } from 'react-native';

import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { RadioFormCard } from '../../../components/kit/RadioFormCard';
import { useDraft } from '../../../components/kit/useDraft';
import { useSubmit } from '../../../components/kit/useSubmit';
import { findFault } from '../../../components/kit/validation';
import { ZVButton } from '../../../components/kit/ZVButton';
import { ZVField } from '../../../components/kit/ZVField';
import type { SearchParams } from '../../../components/list-picker/SearchView';
import { alert } from '../../../platform/alert';
import { store, useAppDispatch, useAppSelector } from '../../../store';
import { partner } from '../../../store/partner';
import { showSuccess } from '../../../store/common/plain';
import { ZVFirebase } from '../../../utils/analytics';
import { calculateDate } from '../../../utils/dates';
import { navigate, useOwnScreen } from '../../../utils/navigation';
import {
  bankForm,
  businessForm,
  type DetailForm,
  type Entries,
  type Field,
  GENDERS,
  gstForm,
  personalForm,
} from './details';

/** Corrects one group of the partner's records. */
function DetailScreen<Form extends Entries>({ form }: { form: DetailForm<Form> }) {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const user = useAppSelector((state) => state.app.profile.user.data) ?? {};
  const bank = useAppSelector((state) => state.app.profile.bank.data) ?? {};
  const { fields: entries, change } = useDraft(form.read({ user, bank }));
  const isLocked = !!form.isLocked?.(user);

  const { submit, isSubmitting } = useSubmit(async () => {
    ZVFirebase.shootEvent(form.event);
    const fault = findFault(entries, form.checks);
    if (fault) return alert('', fault);
    const executive = partner()?.executive;
    if (!(await dispatch(form.save(entries, { user, bank }, executive)))) return;
    const message = store.getState().common.message ?? '';
    const close = () => ownScreen.close();
    if (form.isToldInBox) dispatch(showSuccess(message, close));
    else alert('', message, [{ text: 'OK', onPress: close }], { cancelable: false });
  });

  const draw = (field: Field<Form>) => {
    const { key, placeholder, icon, maxLength } = field;
    const value = entries[key];
    const write = (entry: string | number) => change({ [key]: entry } as Partial<Form>);
    const look = { placeholder, leftIcon: icon, value: String(value ?? '') };
    switch (field.kind) {
      case 'text':
        return (
          <ZVField
            {...look}
            type={ZVField.TYPE_INPUT}
            maxLength={maxLength}
            editable={!isLocked}
            onChangeText={write}
          />
        );
      case 'birthday':
        return (
          <ZVField {...look} type={ZVField.TYPE_DATE} maxDate={calculateDate('-18y')} onDateChange={write} />
        );
      case 'gender':
        return (
          <View style={styles.choice}>
            <RadioFormCard header={placeholder} data={GENDERS} selected={Number(value)} onPress={write} />
          </View>
        );
      case 'list': {
        const params: SearchParams = {
          type: field.code,
          queryParams: { modelId: ' ' },
          callback: (chosen) => change(field.take(chosen)),
        };
        return (
          <ZVField
            {...look}
            type={ZVField.TYPE_TEXT}
            rightIcon="arrow-drop-down"
            onPress={() => navigate('Search', params)}
          />
        );
      }
    }
  };

  return (
    <FormPage>
      <FormCard>
        {form.fields
          .filter(({ isHidden }) => !isHidden?.(entries))
          .map((field) => (
            <View key={String(field.key)} style={styles.field}>
              {draw(field)}
            </View>
          ))}
      </FormCard>
      {!isLocked && (
        <ZVButton
          value="SUBMIT"
          active={form.needs.every((key) => entries[key])}
          isLoading={isSubmitting}
          onPress={() => void submit()}
        />
      )}
    </FormPage>
  );
}

export const BankDetails = () => <DetailScreen form={bankForm} />;
export const GstnDetailsScreen = () => <DetailScreen form={gstForm} />;
export const PersonalDetailsScreen = () => <DetailScreen form={personalForm} />;
export const BusinessDetailsScreen = () => <DetailScreen form={businessForm} />;

const styles = StyleSheet.create({
  // The pills bring a margin of their own.
  field: { marginHorizontal: -10 },
  choice: { paddingHorizontal: 15 },
});
