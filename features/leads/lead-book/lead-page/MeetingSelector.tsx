import { Pressable, StyleSheet, View } from 'react-native';

import { FieldHeader } from '../../../../components/kit/boxParts';
import { ZVText } from '../../../../components/kit/ZVText';
import { colors } from '../../../../config/colors';
import { Gradient } from '../../../../platform/Gradient';
import { MeetingTypeIcon } from './MeetingTypeIcon';
import { MEETING_LOOKS } from './meetingTypes';

/** Chooses between a call and a visit. */
export const MeetingSelector = ({ value, onChange }: { value: number; onChange: (type: number) => void }) => (
  <View>
    <FieldHeader header="Meeting Type" />
    <View accessibilityRole="radiogroup" style={styles.row}>
      {MEETING_LOOKS.map((look) => {
        const isChosen = look.id === value;
        return (
          <Pressable
            key={look.id}
            accessibilityRole="radio"
            accessibilityLabel={look.label}
            aria-checked={isChosen}
            onPress={() => onChange(look.id)}
            style={styles.half}
          >
            <Gradient colors={isChosen ? look.gradient : [colors.white, colors.white]} style={styles.button}>
              <MeetingTypeIcon look={look} isWhite={isChosen} />
              <ZVText fontType="medium" color={isChosen ? colors.white : colors.textColor}>
                {look.label}
              </ZVText>
            </Gradient>
          </Pressable>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginVertical: 6 },
  half: { flex: 1 },
  button: {
    height: 50,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderWidth: 1,
    borderColor: '#D3DFFF',
    borderRadius: 25,
  },
});
