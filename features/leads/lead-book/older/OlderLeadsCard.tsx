import { Pressable, StyleSheet, View } from 'react-native';

import { Line, ListCard, Rule } from '../../../../components/cards/ListCard';
import { NewCheckBox } from '../../../../components/kit/NewCheckBox';
import { ZVButton } from '../../../../components/kit/ZVButton';
import { ZVText } from '../../../../components/kit/ZVText';
import { colors } from '../../../../config/colors';

type Props = {
  customer_name?: string;
  mobile?: string;
  lob?: string;
  insurerName?: string;
  plan?: string;
  source?: string;
  statusLabel?: string;
  isSelected: boolean;
  onSelect: (isSelected: boolean) => void;
  onEdit: () => void;
  onSchedule: () => void;
  onAddNotes: () => void;
  onPress: () => void;
};

/** The older card of a lead. No screen shows it. */
export const OlderLeadsCard = ({ isSelected, onSelect, onPress, ...lead }: Props) => (
  <Pressable accessibilityRole="button" accessibilityLabel={lead.customer_name} onPress={onPress}>
    <ListCard>
      <View style={styles.row}>
        <NewCheckBox
          accessibilityLabel={`Select ${lead.customer_name ?? ''}`}
          value={isSelected}
          onChange={onSelect}
        />
        <View>
          <Line label="Customer Name :" value={lead.customer_name} />
          <Line label="Contact No. :" value={lead.mobile} />
        </View>
      </View>
      <Rule />
      <Line label="Line of Business :" value={lead.lob} />
      <Line label="Insurer :" value={lead.insurerName} />
      <Line label="Sum Assured Range :" />
      <Line label="Premium Range :" />
      <Line label="Plan :" value={lead.plan} />
      <Line label="Source :" value={lead.source} />
      <ZVText fontType="medium" color={colors.accent}>
        {lead.statusLabel}
      </ZVText>
      <ZVButton value="Schedule Meeting" buttonType="wired" onPress={lead.onSchedule} />
      <ZVButton value="Edit" buttonType="wired" onPress={lead.onEdit} />
      <ZVButton value="Add Notes" buttonType="wired" onPress={lead.onAddNotes} />
    </ListCard>
  </Pressable>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
