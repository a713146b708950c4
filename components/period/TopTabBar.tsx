import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { Events } from '../../config/events';
import { getBusinessFigures } from '../../features/home/actions/period';
import { changeFilterTabs } from '../../features/home/slices/sales';
import { reportEvent } from '../../services/reportEvent';
import { useAppDispatch, useAppSelector } from '../../store';
import { ZVText } from '../kit/ZVText';
import { useTurn } from '../turn';
import { DateSelect } from './DateSelect';

const CUSTOM = 4;
const chips = [
  { id: 5, label: 'This Month', event: Events.HOME_BUSINESS_FILTER_THIS_MONTH },
  { id: 3, label: 'Last Month', event: Events.HOME_BUSINESS_FILTER_LAST_MONTH },
  { id: CUSTOM, label: 'Custom', event: Events.HOME_BUSINESS_FILTER_LAST_CUSTOM },
];

/** Picks the period of the business figures and loads them. Every such bar shows the same period. */
export function TopTabBar({ apiCallOnInitiate = true }: { apiCallOnInitiate?: boolean }) {
  const dispatch = useAppDispatch();
  const period = useAppSelector((state) => state.app.sales.selectedFilterTab);
  const [isAsking, setAsking] = useState(false);
  useTurn(isAsking); // a pop-up that comes late waits

  useEffect(() => {
    if (apiCallOnInitiate) dispatch(getBusinessFigures());
  }, [apiCallOnInitiate, dispatch]);

  const choose = (...pick: Parameters<typeof changeFilterTabs>) => {
    dispatch(changeFilterTabs(...pick));
    dispatch(getBusinessFigures());
  };

  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {chips.map(({ id, label, event }) => {
        const isChosen = id === period.id;
        return (
          <Pressable
            key={id}
            accessibilityRole="tab"
            accessibilityLabel={label}
            aria-selected={isChosen}
            onPress={() => {
              reportEvent(event);
              if (id === CUSTOM) setAsking(true);
              else choose(id);
            }}
            style={styles.touch}
          >
            <View style={[styles.chip, isChosen && styles.chosen]}>
              <ZVText fontType="bold" size="small" color={isChosen ? colors.white : '#535353'}>
                {label}
              </ZVText>
            </View>
          </Pressable>
        );
      })}
      <DateSelect
        modalVisible={isAsking}
        closeModal={() => setAsking(false)}
        startDate={period.startDate}
        endDate={period.endDate}
        onApply={(start, end) => {
          setAsking(false);
          choose(CUSTOM, start, end);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  touch: { minHeight: 44, justifyContent: 'center' },
  chip: { paddingVertical: 7, paddingHorizontal: 16, borderRadius: 16 },
  chosen: { backgroundColor: colors.primary },
});
