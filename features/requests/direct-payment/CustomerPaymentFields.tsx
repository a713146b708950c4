import { type ReactNode, useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';

import { AttachTile } from '../../../components/AttachTile';
import { TextBox } from '../../../components/kit/TextBox';
import { ZVText } from '../../../components/kit/ZVText';
import { TabBar } from '../../../components/search/TabBar';
import { useFormFiles } from '../../../components/useFormFiles';
import { colors } from '../../../config/colors';
import { shrinkPhoto } from '../../../platform/crop';
import { photosOf } from '../PhotoGrid';
import { type Customer, isPaymentComplete, type Payment, PaymentMode } from './payment';

const noOne: Customer = { nomineeName: '', nomineeAge: '', nomineeRelationship: '' };

/** What the partner fills in about a payment. */
export function usePayment() {
  const [mode, setMode] = useState<Payment['mode']>(PaymentMode.LINK);
  const [customer, setCustomer] = useState(noOne);
  const form = useFormFiles(shrinkPhoto);
  const others = useFormFiles(shrinkPhoto);
  const entries: Payment = { mode, customer, files: form.files, others: photosOf(others) };
  return {
    entries,
    form,
    others,
    isComplete: form.isReady && others.isReady && isPaymentComplete(entries),
    write: (changes: Partial<Customer>) => setCustomer((written) => ({ ...written, ...changes })),
    /** Each way to pay starts with empty tiles. */
    choose: (chosen: Payment['mode']) => {
      setMode(chosen);
      form.clear();
      others.clear();
    },
  };
}

const TABS = [
  { id: PaymentMode.LINK, title: 'Payment Link' },
  { id: PaymentMode.CHEQUE, title: 'Cheque/NEFT' },
];

type Entry = { name: keyof Customer; header: string; isRequired?: boolean; input?: TextInputProps };
const ENTRIES: Entry[] = [
  {
    name: 'email',
    header: 'Customer Email',
    isRequired: true,
    input: { keyboardType: 'email-address', autoCorrect: false },
  },
  { name: 'phone', header: 'Customer Phone No.', isRequired: true, input: { keyboardType: 'phone-pad' } },
  { name: 'nomineeName', header: 'Nominee Name' },
  { name: 'nomineeAge', header: 'Nominee Age', input: { keyboardType: 'number-pad' } },
  { name: 'nomineeRelationship', header: 'Nominee Relationship' },
];

/** What a screen asks of one of the texts. */
type Typing = {
  /** What is taken of a typed text. */
  take?: (text: string) => string;
  /** Stands under the field as long as a typed text is wrong. */
  error?: (text: string) => string | null;
  placeholder?: string;
};

type Props = {
  payment: ReturnType<typeof usePayment>;
  typing: Partial<Record<keyof Customer, Typing>>;
  /** What stands under the tile of the Aadhaar card. */
  aadhaar: string;
  /** A tile beside the others while the customer pays by link. */
  other?: ReactNode;
  /** Stands between the tiles and the note. */
  children?: ReactNode;
};

/** How the customer pays, who he is and what proves it. */
export function CustomerPaymentFields({ payment: { entries, form, write, choose }, ...props }: Props) {
  const { mode, customer } = entries;
  const tile = (slot: keyof Payment['files'], caption: string) => (
    <AttachTile form={form} slot={slot} shows="picture" caption={caption} isRemovable />
  );
  return (
    <>
      <TabBar
        reportsEveryTap
        tabData={TABS}
        onChange={({ id }) => choose(id)}
        textContainerStyle={styles.tab}
        selectedStyle={styles.chosen}
        selectedTextStyle={styles.chosenTitle}
      />
      {ENTRIES.map(({ name, header, isRequired, input }) => {
        const { take, error, placeholder = header } = props.typing[name] ?? {};
        const text = customer[name];
        return (
          <TextBox
            key={name}
            header={header}
            isRequired={isRequired}
            placeholder={placeholder}
            value={text}
            error={text !== undefined ? error?.(text) : null}
            onChangeText={(typed) => write({ [name]: take ? take(typed) : typed })}
            textinputProps={input}
          />
        );
      })}
      <View style={styles.tiles}>
        {tile('aadhaar', props.aadhaar)}
        {tile('pan', 'Pan Card')}
        {mode === PaymentMode.CHEQUE ? tile('cheque', 'Cheque Copy') : props.other}
      </View>
      {props.children}
      <ZVText size="small">
        <ZVText size="small" fontType="bold">
          {'Note : '}
        </ZVText>
        Name in KYC document should be same as per previous year policy
      </ZVText>
    </>
  );
}

const styles = StyleSheet.create({
  tab: { borderRadius: 0, borderBottomWidth: 1, borderColor: '#9C9C9C' },
  chosen: { borderBottomWidth: 2, borderColor: '#FF943D', backgroundColor: colors.white },
  chosenTitle: { color: colors.textColor },
  tiles: { flexDirection: 'row', gap: 10, marginTop: 6 },
});
