import { StyleSheet } from 'react-native';

import { TabBar } from '../../../components/search/TabBar';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { widthScale } from '../../../utils/scale';

export const TAB_DATA = { task: 1, events: 2, transaction: 3 } as const;
export type LoyaltyTab = (typeof TAB_DATA)[keyof typeof TAB_DATA];

const tabs = [
  { id: TAB_DATA.task, title: 'Tasks' },
  { id: TAB_DATA.events, title: 'Events' },
  { id: TAB_DATA.transaction, title: 'Transactions' },
];

type Props = { value?: LoyaltyTab; onChange: (tab: LoyaltyTab) => void };

export const LoyaltyTabBar = ({ value = TAB_DATA.task, onChange }: Props) => (
  <TabBar
    tabData={tabs}
    initialSelectedIndex={tabs.findIndex(({ id }) => id === value)}
    onChange={({ id }) => onChange(id)}
    containerStyle={styles.strip}
    textContainerStyle={styles.tab}
    textStyle={styles.label}
    selectedStyle={styles.selected}
    selectedTextStyle={styles.selectedLabel}
  />
);

const styles = StyleSheet.create({
  strip: { gap: widthScale(10), marginTop: 20, marginBottom: 15, marginHorizontal: 20 },
  tab: { paddingHorizontal: 2, borderRadius: 10, backgroundColor: colors.white, ...baseStyle.shadow },
  label: { fontSize: widthScale(13.5), fontFamily: fonts.montserratMedium, color: '#282828' },
  selected: { backgroundColor: '#282828' },
  selectedLabel: { color: colors.white },
});
