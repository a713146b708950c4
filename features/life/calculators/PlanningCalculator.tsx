/*
 * Draws any of the planning calculators from its description: the inputs, the button, the card
 * with the amount and the footer that opens the disclaimer. The values lie in an array parallel to
 * `inputs`, filled by typing or by the callback of the search screen. Calculate checks them in
 * order, hands them to `find` and then shows either the card or a notice. The amount on the card
 * is worked out anew at each render from the result and the present values.
 */
import { useState, type ComponentType } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { box, FieldHeader } from '../../../components/kit/boxParts';
import { TextBox } from '../../../components/kit/TextBox';
import { TextLink } from '../../../components/kit/TextLink';
import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import type { SearchParams } from '../../../components/list-picker/SearchView';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { staticUrl } from '../../../config/staticUrl';
import { alert } from '../../../platform/alert';
import { getWebParamForLife } from '../../../services/webJourneys';
import { ZVFirebase } from '../../../utils/analytics';
import { amountInWords, retunAmountForamte } from '../../../utils/amounts';
import { navigate } from '../../../utils/navigation';
import { LifeHelpFrame } from '../LifeHelpFrame';
import type { Calculator, Input } from './calculators';
import type { SheetProps } from './DisclaimerSheet';

/** A typed amount, or the name of a choice beside its id. */
type Value = { text: string; id?: number };
const EMPTY: Value = { text: '' };
/**
 * An id of 0 is a valid choice, hence `??` and not `||`. An empty text counts as 0.
 */
const numberOf = ({ text, id }: Value) => id ?? Number(text);

const Choice = ({ label, placeholder, text, onPress }: Input & { text: string; onPress: () => void }) => (
  <View>
    <FieldHeader header={label} />
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label} ${text}`}
      onPress={onPress}
      style={[box, styles.choice]}
    >
      <ZVText numberOfLines={1} color={text ? colors.black : colors.hintColor} style={styles.chosen}>
        {text || placeholder}
      </ZVText>
      <ZVImage name="keyboard-arrow-down" color={colors.hintColor} />
    </Pressable>
  </View>
);

type AmountProps = Input & { text: string; onChange: (text: string) => void };

/**
 * Keeps the amount as bare digits, so that `Number` can read it later.
 */
function Amount({ label, placeholder, text, onChange }: AmountProps) {
  const type = (typed: string) => {
    // A pasted `5,00,000` becomes `500000`.
    const digits = typed.replace(/\D/g, '');
    // A longer entry is ignored as a whole, not cut: the field goes on showing the text it had.
    if (digits.length <= 9) onChange(digits);
  };
  return (
    <View>
      <TextBox
        header={label}
        placeholder={placeholder}
        value={text}
        onChangeText={type}
        textinputProps={{ keyboardType: 'numeric' }}
        textinputStyles={!text && styles.hint}
      />
      {!!text && <ZVText size="small">{amountInWords(text)}</ZVText>}
    </View>
  );
}

function openPlans() {
  ZVFirebase.shootEvent(Events.LIFE_TERM_RORIZUV_WEB_LifeValue);
  navigate('WebView', getWebParamForLife('Life Insurance', staticUrl.LIFE_INSURANCE));
}

type Props = { calculator: Calculator; Sheet: ComponentType<SheetProps> };

/** Works out with a customer how much cover or saving he needs. */
export function PlanningCalculator({ calculator, Sheet }: Props) {
  const { inputs, find, show, notice, card, hasPlans, event, footer } = calculator;
  // Set up once from the first `inputs`. Another calculator needs a new mount, or the values would
  // no longer match their inputs by index.
  const [values, setValues] = useState(() => inputs.map(() => EMPTY));
  // Undefined until the first calculation, since 0 can be a result too.
  const [result, setResult] = useState<number>();
  const [planView, setPlanView] = useState(false);
  const [modelShow, setModelShow] = useState(false);

  // Builds on the current values and not on those of the render. The search screen calls back
  // later, and an older array would bring back amounts that `choose` has cleared.
  const setValue = (index: number, value: Value) =>
    setValues((current) => current.map((one, i) => (i === index ? value : one)));

  // Opens the search screen for a choice. If a result other than 0 stands, the card goes first and
  // the typed amounts are emptied, while the choices made so far stay. This happens on the press,
  // even if nothing is picked afterwards.
  const choose = (index: number) => {
    if (result) {
      setValues((current) => current.map((value, i) => (inputs[i].list ? value : EMPTY)));
      setResult(undefined);
      setPlanView(false);
    }
    const { list, listTitle } = inputs[index];
    // The `!` holds because `choose` is reached only from inputs drawn as a Choice, which are
    // those with a `list`.
    const params: SearchParams = {
      type: list!,
      title: listTitle,
      callback: ({ id, name }) => setValue(index, { text: String(name), id: Number(id) }),
    };
    navigate('Search', params);
  };

  // Returns what to say about the first input that fails, or undefined. Emptiness is judged by the
  // text, so a typed `0` passes. A goal costing 99999 is reported before the years that are still
  // missing.
  const findFault = () => {
    for (const [index, { missing, fault }] of inputs.entries()) {
      if (!values[index].text) return { message: missing };
      const told = fault?.(numberOf(values[index]));
      if (told) return told;
    }
    return undefined;
  };

  // A notice takes the place of the card, even though the result is stored. The event is sent for
  // every press, including one that ends in an alert.
  const calculate = () => {
    let told = findFault();
    if (!told) {
      const found = find(values.map(numberOf));
      told = notice?.(found);
      setResult(found);
      setPlanView(!told);
    }
    if (told) alert(told.title ?? '', told.message);
    ZVFirebase.shootEvent(event);
  };

  // Computed here and not in `calculate`, so that an edit of the liabilities shows at once:
  // 1,50,00,000 + 2,00,000 gives 1,52,00,000, and emptying the field leaves 1,50,00,000. The test
  // against undefined lets a result of 0 reach `show`, which may raise it to a minimum.
  const amount = result !== undefined && show ? show(result, values.map(numberOf)) : (result ?? 0);
  return (
    <LifeHelpFrame>
      {inputs.map((input, index) =>
        input.list ? (
          <Choice key={input.label} {...input} text={values[index].text} onPress={() => choose(index)} />
        ) : (
          <Amount
            key={input.label}
            {...input}
            text={values[index].text}
            onChange={(text) => setValue(index, { text })}
          />
        ),
      )}
      <ZVTouchButton buttonType="solid" value="Calculate" onPress={calculate} />
      {planView && (
        <CardView>
          <View accessibilityLiveRegion="polite" style={styles.card}>
            <ZVText fontType="medium">{card}</ZVText>
            <ZVText fontType="bold" color={colors.indigo} style={styles.amount}>
              ₹ {retunAmountForamte(amount)}
            </ZVText>
            {hasPlans && <TextLink label="View Plans >" onPress={openPlans} />}
          </View>
        </CardView>
      )}
      <Pressable accessibilityRole="button" onPress={() => setModelShow(true)} style={styles.footer}>
        <ZVImage name="info-outline" size={18} color={colors.hintColor} />
        <ZVText size="small" color={colors.hintColor} style={styles.note}>
          {footer}
        </ZVText>
      </Pressable>
      <Sheet show={modelShow} onPress={() => setModelShow(false)} />
    </LifeHelpFrame>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', paddingRight: 10 },
  chosen: { flex: 1 },
  hint: { fontSize: 11 },
  card: { alignItems: 'center', padding: 16, gap: 6 },
  amount: { fontSize: 24 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  note: { flex: 1 },
});
