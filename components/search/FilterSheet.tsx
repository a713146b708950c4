import dayjs from 'dayjs';
import { type ReactNode, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../../config/colors';
import { alert } from '../../platform/alert';
import { ModalContainer } from '../ModalContainer';
import { NewCheckBox } from '../kit/NewCheckBox';
import { ZVImage } from '../kit/ZVImage';
import { ZVRadioGroup } from '../kit/ZVRadio';
import { ZVText } from '../kit/ZVText';
import { ZVTouchButton } from '../kit/ZVTouchButton';
import { RangeDate, usePickedRange } from './dateRange';
import {
  changeOptions,
  chosenOptions,
  type FilterCategory,
  type FilterOption,
  type FilterSelection,
  isCustomRange,
  rangeOf,
  setInitialState,
  toggleOption,
  withDates,
} from './filterSelection';

type SheetProps = {
  closeFilter: () => void;
  data: readonly FilterCategory[];
  /** What the screen has applied; without it the initial choices. */
  selection?: FilterSelection | null;
  onApply?: (selection: FilterSelection) => void;
  onClear?: () => void;
  /** Stands where a category has no options. */
  whenEmpty?: ReactNode;
};
type Props = SheetProps & { openFilter?: boolean };

const limit = (day?: string) => (day ? dayjs(day).toDate() : undefined);

type OptionsProps = {
  category: FilterCategory;
  chosen: FilterOption[];
  onChange: (options: FilterOption[]) => void;
};

function Options({ category, chosen, onChange }: OptionsProps) {
  const { type, data } = category.subCategories;
  if (type === 'SingleSelect') {
    return (
      <ZVRadioGroup
        data={data.map(({ title }) => ({ label: title, value: title }))}
        selected={chosen[0]?.title}
        onPress={(title) => onChange(data.filter((option) => option.title === title).slice(0, 1))}
      />
    );
  }
  return data.map((option) => {
    const toggle = () => onChange(toggleOption(chosen, option));
    return (
      <Pressable key={option.id} accessible={false} onPress={toggle} style={styles.option}>
        <NewCheckBox
          accessibilityLabel={option.title}
          width={20}
          height={20}
          value={chosen.some(({ id }) => id === option.id)}
          onChange={toggle}
        />
        <ZVText style={styles.optionTitle}>{option.title}</ZVText>
      </Pressable>
    );
  });
}

type OpenedProps = { opened: number; setOpened: (index: number) => void };

function Sheet({
  closeFilter,
  data,
  selection,
  onApply,
  onClear,
  whenEmpty,
  opened,
  setOpened,
}: SheetProps & OpenedProps) {
  // The screen may have turned to fewer categories.
  const active = opened < data.length ? opened : 0;
  const [working, setWorking] = useState(() => selection ?? setInitialState(data));
  const { range, pick, clearRange } = usePickedRange(() => rangeOf(data, working));
  const options = useRef<ScrollView>(null);
  const { bottom } = useSafeAreaInsets();

  const category = data[active];
  const chosen = chosenOptions(working, category);
  const isCustom = isCustomRange(category, chosen);
  const choose = (options: FilterOption[]) =>
    setWorking(changeOptions(data, working, (each, old) => (each.id === category.id ? options : old)));

  const apply = () => {
    const chosenNow = withDates(data, working, range);
    if (typeof chosenNow === 'string') return alert('Error', chosenNow);
    onApply?.(chosenNow);
    closeFilter();
  };
  const clear = () => {
    setWorking(setInitialState(data));
    clearRange();
    onClear?.();
  };

  return (
    <View style={[styles.panel, { paddingBottom: bottom }]}>
      <View style={styles.header}>
        <ZVText size="xLarge" fontType="bold">
          Filters
        </ZVText>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={closeFilter}
          style={styles.close}
        >
          <ZVImage name="close" color={colors.textColor} />
        </Pressable>
      </View>
      <View style={styles.body}>
        <ScrollView role="tablist" style={styles.categories}>
          {data.map(({ id, title }, i) => (
            <Pressable
              key={id}
              accessibilityRole="tab"
              accessibilityLabel={title}
              aria-selected={i === active}
              onPress={() => setOpened(i)}
              style={[styles.category, i === active && styles.activeCategory]}
            >
              <ZVText
                fontType={i === active ? 'bold' : 'medium'}
                color={i === active ? colors.primary : undefined}
              >
                {title}
              </ZVText>
            </Pressable>
          ))}
        </ScrollView>
        <ScrollView
          key={category.id}
          ref={options}
          style={styles.options}
          contentContainerStyle={styles.optionList}
          // The dates stand below the options, out of sight on a small phone.
          onContentSizeChange={() => isCustom && options.current?.scrollToEnd()}
        >
          {category.subCategories.data.length === 0 && whenEmpty}
          <Options category={category} chosen={chosen} onChange={choose} />
          {isCustom && (
            <View style={styles.dates}>
              <RangeDate
                label="Start Date"
                value={range.start}
                min={limit(category.startDateMinLimit)}
                max={limit(category.startDateMaxLimit)}
                onChange={pick('start')}
              />
              <RangeDate
                label="End Date"
                value={range.end}
                min={limit(category.endDateMinLimit)}
                max={limit(category.endDateMaxLimit)}
                onChange={pick('end')}
              />
            </View>
          )}
        </ScrollView>
      </View>
      <View style={styles.footer}>
        <View style={styles.half}>
          <ZVTouchButton value="Clear Filters" buttonType="wired" marginHorizontal={6} onPress={clear} />
        </View>
        <View style={styles.half}>
          <ZVTouchButton value="Apply" marginHorizontal={6} onPress={apply} />
        </View>
      </View>
    </View>
  );
}

/**
 * The filters of a list: categories at the left, their options at the right. The screen keeps what was applied; what
 * was chosen without that is forgotten when the sheet closes.
 */
export function FilterSheet({ openFilter = false, ...sheet }: Props) {
  const [opened, setOpened] = useState(0);
  return (
    <ModalContainer
      isVisible={openFilter}
      onBackdropPress={sheet.closeFilter}
      onBackButtonPress={sheet.closeFilter}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      style={styles.sheet}
    >
      <Sheet {...sheet} opened={opened} setOpened={setOpened} />
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  sheet: { marginTop: 200 },
  panel: {
    flex: 1,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 20 },
  close: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  body: { flex: 1, flexDirection: 'row', borderTopWidth: 1, borderBottomWidth: 1, borderColor: '#EEF1F8' },
  categories: { width: '40%', flexGrow: 0, backgroundColor: '#F7F9FF' },
  category: {
    minHeight: 48,
    paddingHorizontal: 14,
    paddingVertical: 8,
    justifyContent: 'center',
    borderLeftWidth: 4,
    borderLeftColor: 'transparent',
  },
  activeCategory: { borderLeftColor: colors.primary, backgroundColor: colors.white },
  options: { width: '60%' },
  optionList: { padding: 16, paddingTop: 8 },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 6, gap: 12 },
  optionTitle: { flex: 1 },
  dates: { marginTop: 12, gap: 12 },
  footer: { flexDirection: 'row', paddingHorizontal: 10, paddingVertical: 8 },
  half: { flex: 1 },
});
