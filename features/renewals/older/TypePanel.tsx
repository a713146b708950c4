import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { BottomSheet } from '../../../components/dialogs/BottomSheet';
import { ZVCheckBox } from '../../../components/kit/ZVCheckBox';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { FilterButton } from '../../../components/search/FilterButton';
import { alert } from '../../../platform/alert';
import { ZVFirebase } from '../../../utils/analytics';

export type TypeGroup = {
  heading: string;
  types: Record<string, string>;
  /** What the partner reads when he chose none, where one is needed. */
  missing?: string;
};
/** The chosen types. */
export type Types = readonly string[];
type Props = { value: Types; onChange: (types: Types) => void };

type RowProps = { name: string; of: string; checked: boolean; onToggle: () => void };

const CheckRow = ({ name, of, checked, onToggle }: RowProps) => (
  <Pressable accessible={false} onPress={onToggle} style={styles.row}>
    <ZVText style={styles.name}>{name}</ZVText>
    <ZVCheckBox accessibilityLabel={`${name}, ${of}`} checked={checked} onChange={onToggle} />
  </Pressable>
);

type ChoicesProps = Props & { groups: TypeGroup[]; event: string; onCancel: () => void };

/** Drawn anew each time the panel opens, so that it begins with the types in force. */
function Choices({ groups, event, value, onChange, onCancel }: ChoicesProps) {
  const [chosen, setChosen] = useState(value);
  const set = (types: Types, isOn: boolean) =>
    setChosen([...chosen.filter((type) => !types.includes(type)), ...(isOn ? types : [])]);

  const finish = () => {
    ZVFirebase.shootEvent(event);
    const rows = groups.flatMap(({ types }) => Object.values(types));
    const isMissing = ({ missing, types }: TypeGroup) =>
      missing && !Object.values(types).some((type) => chosen.includes(type));
    const refused = groups.findLast(isMissing)?.missing;
    if (refused) alert(refused);
    else onChange(rows.filter((type) => chosen.includes(type)));
  };
  return (
    <>
      <ScrollView style={styles.rows}>
        {groups.map(({ heading, types }) => {
          const all = Object.values(types);
          const areAll = all.every((type) => chosen.includes(type));
          return (
            <View key={heading}>
              <ZVText fontType="bold" style={styles.heading}>
                {heading}
              </ZVText>
              <CheckRow name="All" of={heading} checked={areAll} onToggle={() => set(all, !areAll)} />
              {Object.entries(types).map(([name, type]) => {
                const isOn = chosen.includes(type);
                return (
                  <CheckRow
                    key={type}
                    name={name}
                    of={heading}
                    checked={isOn}
                    onToggle={() => set([type], !isOn)}
                  />
                );
              })}
            </View>
          );
        })}
      </ScrollView>
      <View style={styles.buttons}>
        <View style={styles.half}>
          <ZVTouchButton value="Cancel" buttonType="wired" marginHorizontal={6} onPress={onCancel} />
        </View>
        <View style={styles.half}>
          <ZVTouchButton value="Done" marginHorizontal={6} onPress={finish} />
        </View>
      </View>
    </>
  );
}

/** Makes the button that narrows a list of renewals to some types of policy. */
export function typePanel(event: string, groups: TypeGroup[]) {
  const count = groups.flatMap(({ types }) => Object.keys(types)).length;
  return function TypePanel({ value, onChange }: Props) {
    const [isOpen, setOpen] = useState(false);
    const close = () => setOpen(false);
    return (
      <>
        <FilterButton isActive={value.length < count} onPress={() => setOpen(true)} />
        <BottomSheet show={isOpen} onClose={close} style={styles.sheet}>
          <Choices
            groups={groups}
            event={event}
            value={value}
            onCancel={close}
            onChange={(types) => {
              close();
              onChange(types);
            }}
          />
        </BottomSheet>
      </>
    );
  };
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '85%', paddingTop: 14 },
  rows: { flexGrow: 0, paddingHorizontal: 20 },
  heading: { paddingVertical: 8 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  buttons: { flexDirection: 'row', paddingHorizontal: 10, paddingVertical: 8 },
  half: { flex: 1 },
});
