import { useId, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { Text } from '../../platform/Text';
import { text } from '../../utils/strings';
import { Layer, TapShield } from '../Layers';
import { useFirstMoment } from '../useFirstMoment';
import { ChoiceList } from './ChoiceList';
import { type GlyphName, ZVImage } from './ZVImage';

export type ListField<Entry> = {
  accessibilityLabel?: string;
  /** Stands there until something is chosen. */
  placeholder?: string;
  data: readonly Entry[];
  /** What an entry is shown by, and what it is known by. */
  labelField: keyof Entry & string;
  valueField: keyof Entry & string;
  /** The list has a search box. */
  search?: boolean;
  disable?: boolean;
  /** Can load the choices: the list waits for them, and offers to try again when none came. */
  onOpen?: () => Promise<unknown> | false | void;
  onClose?: () => void;
  icon?: GlyphName;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  /** Of the text in the field. */
  selectedTextStyle?: StyleProp<TextStyle>;
};

type FieldProps<Entry> = ListField<Entry> & {
  shown?: string;
  isChosen: (entry: Entry) => boolean;
  /** Nothing more can be chosen. */
  isFull?: boolean;
  staysOpen?: boolean;
  onPress: (entry: Entry) => void;
};

function Field<Entry>(props: FieldProps<Entry>) {
  const { placeholder, data, labelField, onOpen, onClose, isChosen, isFull, staysOpen, onPress } = props;
  const { accessibilityLabel = placeholder, shown, icon, numberOfLines = 1 } = props;
  const id = useId();
  const field = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const hasJustClosed = useFirstMoment(isOpen ? id : undefined) && !isOpen;
  const [loading, setLoading] = useState<Promise<unknown>>();

  const load = () => {
    const answer = onOpen?.();
    if (!answer) return;
    setLoading(answer);
    void answer.finally(() => setLoading((newest) => (newest === answer ? undefined : newest)));
  };
  const open = () => {
    setOpen(true);
    load();
  };
  const close = () => {
    setOpen(false);
    onClose?.();
  };
  // An entry without a name can't be told from others.
  const readChoices = () =>
    data.flatMap((entry) => {
      const label = text(entry?.[labelField]);
      const isTaken = isChosen(entry);
      const choose = () => {
        if (!staysOpen) close();
        onPress(entry);
      };
      return label ? [{ label, isChosen: isTaken, isDisabled: isFull && !isTaken, onPress: choose }] : [];
    });
  return (
    <>
      <Pressable
        ref={field}
        role="combobox"
        aria-expanded={isOpen}
        aria-controls={isOpen ? id : undefined}
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={shown ? { text: shown } : undefined}
        disabled={props.disable}
        onPress={open}
        style={[styles.field, props.style]}
      >
        {icon && <ZVImage name={icon} size={18} color={colors.primary} />}
        <Text
          numberOfLines={numberOfLines}
          style={[styles.text, props.selectedTextStyle, !shown && styles.placeholder]}
        >
          {shown || placeholder}
        </Text>
        <ZVImage aria-hidden name="keyboard-arrow-down" size={20} color={colors.hintColor} />
      </Pressable>
      {isOpen && (
        <ChoiceList
          id={id}
          name={accessibilityLabel}
          field={field}
          choices={readChoices()}
          hasSearch={props.search}
          isLoading={!!loading}
          onRetry={onOpen && load}
          onClose={close}
        />
      )}
      {/* The second one of a double tap on a choice is not meant for what lay below the list. */}
      {hasJustClosed && (
        <Layer leavesFocus>
          <TapShield />
        </Layer>
      )}
    </>
  );
}

type DropdownProps<Entry> = ListField<Entry> & {
  /** The chosen entry, or what stands in its value field. */
  value?: Entry | string | number | null;
  onChange: (entry: Entry) => void;
};

/** A field with a list of choices. */
export function Dropdown<Entry extends object>({ value, onChange, ...field }: DropdownProps<Entry>) {
  const { data, labelField, valueField } = field;
  const known = typeof value === 'object' ? value?.[valueField] : value;
  const isChosen = (entry: Entry) => known != null && entry?.[valueField] === known;
  return (
    <Field
      {...field}
      shown={text(data.find(isChosen)?.[labelField])}
      isChosen={isChosen}
      onPress={onChange}
    />
  );
}

type MultiSelectProps<Entry> = ListField<Entry> & {
  value: (string | number)[];
  onChange: (value: (string | number)[]) => void;
  maxSelect?: number;
};

/** A field for several choices of a list. They stand below it, and a press takes one back. */
export function MultiSelect<Entry extends object>(props: MultiSelectProps<Entry>) {
  const { value, onChange, maxSelect = Infinity, ...field } = props;
  const { data, labelField, valueField } = field;
  const valueOf = (entry: Entry) => entry?.[valueField] as string | number;
  const isChosen = (entry: Entry) => value.includes(valueOf(entry));
  const toggle = (entry: Entry) =>
    onChange(
      isChosen(entry) ? value.filter((other) => other !== valueOf(entry)) : [...value, valueOf(entry)],
    );
  return (
    <>
      <Field {...field} isChosen={isChosen} isFull={value.length >= maxSelect} staysOpen onPress={toggle} />
      <View style={styles.picked}>
        {data.filter(isChosen).map((entry) => (
          <Pressable
            key={valueOf(entry)}
            accessibilityRole="button"
            accessibilityLabel={`Remove ${text(entry[labelField])}`}
            hitSlop={4}
            onPress={() => toggle(entry)}
            style={styles.chip}
          >
            <Text style={styles.chipText}>{text(entry[labelField])}</Text>
            <ZVImage name="close" size={16} color={colors.hintColor} />
          </Pressable>
        ))}
      </View>
    </>
  );
}

const font = { fontSize: 14, fontFamily: fonts.montserratRegular, color: colors.black };
const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { ...font, flex: 1 },
  placeholder: { color: colors.hintColor },
  picked: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: '#D5D3CE',
  },
  chipText: { ...font, flexShrink: 1 },
});
