import { Pressable, StyleSheet, View } from 'react-native';

import { ZVImage, type GlyphName } from '../../components/kit/ZVImage';
import { ZVText } from '../../components/kit/ZVText';
import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { Events } from '../../config/events';
import { ZVFirebase } from '../../utils/analytics';
import { navigate } from '../../utils/navigation';

type HalfProps = { icon: GlyphName; lines: [string, string]; isFilled?: boolean; onPress: () => void };

const Half = ({ icon, lines, isFilled, onPress }: HalfProps) => {
  const ink = isFilled ? colors.white : colors.indigo;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={lines.join(' ')}
      onPress={onPress}
      style={({ pressed }) => [styles.half, isFilled && styles.filled, pressed && styles.pressed]}
    >
      <ZVImage name={icon} size={26} color={ink} />
      <ZVText size="small" fontType="bold" color={ink}>
        {lines.join('\n')}
      </ZVText>
    </Pressable>
  );
};

function openVideoCheck() {
  navigate('LifeVideo', { openFolder: true, closeFolder: false, filterSearch: 'Open' });
  ZVFirebase.shootEvent(Events.LIFE_VIDEO_VERIFICATION);
}

/** The ways to an expert and to the video check, on top of the life screens. */
export const ConnectView = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.bar}>
    <Half
      icon="headset-mic"
      lines={['Connect to', 'Expert (Voice)']}
      isFilled
      onPress={() => {
        onPress();
        ZVFirebase.shootEvent(Events.LIFE_CONNECT_EXPERT_VOICE);
      }}
    />
    <Half icon="videocam" lines={['Video', 'Verification']} onPress={openVideoCheck} />
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderRadius: 28, backgroundColor: colors.white, ...baseStyle.shadow },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 56,
    borderRadius: 28,
  },
  filled: { backgroundColor: colors.inspectionBlue },
  pressed: { opacity: 0.6 },
});
