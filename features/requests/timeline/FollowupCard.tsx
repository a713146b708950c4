import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ListCard, Rule } from '../../../components/cards/ListCard';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { writeDay } from '../../../utils/dates';
import { headerTitle } from '../../../utils/labels';
import type { TicketFollowup } from '../slices/records';

type Props = {
  followup: TicketFollowup;
  isOpenAtFirst: boolean;
  children: ReactNode;
};

/** A step in the course of a request. What stands in it is there only while it is open. */
export function FollowupCard({ followup, isOpenAtFirst, children }: Props) {
  const { date, followup_title: title = '' } = followup;
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  return (
    <ListCard>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.head}
      >
        <View style={styles.title}>
          <ZVText size="small" color={colors.hintColor}>
            {writeDay(date, 'DD-MMM-YYYY | hh:mm A')}
          </ZVText>
          <ZVText fontType="bold" color={headerTitle(title)}>
            {title}
          </ZVText>
        </View>
        <ZVText fontType="bold" color={colors.primary} style={styles.sign}>
          {isOpen ? '-' : '+'}
        </ZVText>
      </Pressable>
      {isOpen && (
        <>
          <Rule />
          <View style={styles.body}>{children}</View>
        </>
      )}
    </ListCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  title: { flex: 1, gap: 2 },
  sign: { fontSize: 24, lineHeight: 30 },
  body: { gap: 10 },
});
