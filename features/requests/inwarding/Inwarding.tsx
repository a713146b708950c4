import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AttachTile } from '../../../components/AttachTile';
import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { box, FieldHeader } from '../../../components/kit/boxParts';
import { Choice } from '../../../components/kit/Choice';
import { DateBox } from '../../../components/kit/DateBox';
import { TextBox } from '../../../components/kit/TextBox';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { type FormFiles, useFormFiles } from '../../../components/useFormFiles';
import { alert } from '../../../platform/alert';
import { shrinkPhoto } from '../../../platform/crop';
import type { PickedFile } from '../../../platform/pickers';
import { useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import { useOwnScreen } from '../../../utils/navigation';
import { digits, lettersAndDigits } from '../../../utils/typing';
import { submitInwarding } from '../actions/submit';
import { InsurerChoice } from '../InsurerChoice';
import {
  blank,
  type Inward,
  inwardingBody,
  InwardingProductType,
  isByCheque,
  isComplete,
  payBy,
  PAYMENT_TYPES,
  slotsOf,
} from './inwardedPolicy';

const LARGEST_PDF = 5_000_000;

/** A photo is made smaller; a PDF, the only file that comes with its size, can't be. */
function prepare({ size, ...file }: PickedFile) {
  if (size === undefined) return shrinkPhoto(file);
  if (size <= LARGEST_PDF) return file;
  alert('Error', 'Pdf must be under 5MB in size');
  return undefined;
}

const onlyPdf = { camera: false, gallery: false, document: true };

type SlotProps = { form: FormFiles; slot: string; title: string; isRequired?: boolean };
const DocPicker = ({ form, slot, title, isRequired }: SlotProps) => (
  <View style={styles.document}>
    <AttachTile
      form={form}
      slot={slot}
      shows="name"
      label="Attach File"
      name={title}
      optionsVisiblity={slot === 'policy' ? onlyPdf : undefined}
      style={styles.tile}
    />
    <View style={styles.type}>
      <FieldHeader header="Document Type" isRequired={isRequired} />
      <View style={[box, styles.title]}>
        <ZVText size="small">{title}</ZVText>
      </View>
    </View>
  </View>
);

/** Hands in a motor policy that was issued outside the app. */
export function Inwarding() {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const [form, setForm] = useState(blank);
  const documents = useFormFiles(prepare);
  const edit = (changes: Partial<Inward>) => setForm((now) => ({ ...now, ...changes }));

  const { submit, isSubmitting } = useSubmit(async () => {
    const code = partner()?.executive_code;
    const reply = await dispatch(submitInwarding(inwardingBody(form, documents.files, code)));
    if (!reply) return;
    alert('Success', 'Ticket created successfully', [{ text: 'OK', onPress: () => ownScreen.close() }]);
  });

  return (
    <FormPage>
      <FormCard>
        <Choice
          header="Product Type"
          listData={InwardingProductType}
          value={form.product}
          onChoose={(product) => {
            if (product !== form.product) documents.remove('permit');
            edit({ product });
          }}
        />
        <TextBox
          header="Policy Number"
          isRequired
          placeholder="Policy Number"
          value={form.policyNumber}
          onChangeText={(text) => edit({ policyNumber: lettersAndDigits(text, 40) })}
        />
        <InsurerChoice
          header="Insurer Name"
          placeholder="Insurer Name"
          value={form.insurer}
          onChoose={(insurer) => edit({ insurer })}
        />
        <Choice
          header="Payment Mode"
          listData={PAYMENT_TYPES}
          value={form.paymentMode}
          onChoose={(mode) => {
            if (mode === form.paymentMode) return;
            documents.remove('cheque');
            setForm((now) => payBy(now, mode));
          }}
        />
        {isByCheque(form) && (
          <>
            <TextBox
              header="Cheque/DD Number"
              isRequired
              placeholder="Cheque/DD Number"
              value={form.chequeNumber}
              onChangeText={(text) => edit({ chequeNumber: digits(text, 40) })}
              textinputProps={{ keyboardType: 'number-pad' }}
            />
            <DateBox
              header="Cheque/DD Date"
              isRequired
              placeholder="DD/MM/YYYY"
              value={form.chequeDate}
              onChange={(chequeDate) => edit({ chequeDate })}
            />
            <TextBox
              header="Cheque/DD MICR Code"
              placeholder="Cheque/DD MICR Code"
              maxLength={40}
              value={form.micrCode}
              onChangeText={(micrCode) => edit({ micrCode })}
            />
          </>
        )}
        <ZVText fontType="medium">Attach any supporting document upto 10 MB</ZVText>
        {slotsOf(form).map(({ name, title, isRequired }) => (
          <DocPicker key={name} form={documents} slot={name} title={title} isRequired={isRequired} />
        ))}
      </FormCard>
      <ZVTouchButton
        value="Submit Ticket"
        active={documents.isReady && isComplete(form, documents.files) && !isSubmitting}
        onPress={() => void submit()}
      />
      <ZVActivityIndicator isLoading={isSubmitting} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  document: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tile: { flexGrow: 0, flexBasis: 90 },
  type: { flex: 1 },
  title: { height: 'auto', minHeight: 45, justifyContent: 'center', paddingVertical: 6 },
});
