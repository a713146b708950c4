import { Pressable, StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { ZVImage, type GlyphName } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { Portrait, PORTRAITS } from '../../../components/pictures/Person';
import { appConfig } from '../../../config/appConfig';
import { colors } from '../../../config/colors';
import { text } from '../../../utils/strings';
import { isHybrid, ReportingTypeLabels } from './reportingTypes';

export type ManagerContact = {
  name?: string | null;
  /** A key of `ReportingTypeLabels`. */
  reporting_type: number | null;
  mobile_no?: string | number | null;
  email?: string | null;
};

type PillProps = { icon: GlyphName; label: string; value?: string | number | null; onPress: () => void };

/** A way to reach someone. Without a value there is nobody to reach. */
const Pill = ({ icon, label, value: given, onPress }: PillProps) => {
  const value = text(given);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label} ${value || 'NA'}`}
      disabled={!value}
      onPress={onPress}
      style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
    >
      <ZVImage name={icon} size={18} color={value ? colors.primary : colors.lightgray} />
      <ZVText fontType="medium" size="small" style={styles.value}>
        {value || 'NA'}
      </ZVText>
    </Pressable>
  );
};

const Name = ({ name, role }: { name: string; role: string }) => (
  <View style={styles.texts}>
    <View style={styles.name}>
      <ZVText fontType="bold" color={colors.indigo} style={styles.value}>
        {name}
      </ZVText>
      <ZVImage name="verified" size={16} color={colors.accent} />
    </View>
    <ZVText size="small">{role}</ZVText>
  </View>
);

type CallProps = ManagerContact & { onPressCall: () => void; onPress: () => void };

export function ManagerCallView({ name, reporting_type, mobile_no, email, onPressCall, onPress }: CallProps) {
  const label = ReportingTypeLabels[String(reporting_type)];
  return (
    <CardView>
      <View style={styles.head}>
        <Name name={text(name) || 'NA'} role={label ? `${label} Expert` : 'Expert'} />
        <Portrait look={PORTRAITS[isHybrid(reporting_type) ? 3 : 2]} size={50} />
      </View>
      <View style={styles.pills}>
        <Pill icon="call" label="Call" value={mobile_no} onPress={onPressCall} />
        <Pill icon="mail-outline" label="Mail" value={email} onPress={onPress} />
      </View>
    </CardView>
  );
}

/** The support line that every partner has. */
export const ManagerViewSave = ({ onPressCall }: { onPressCall: () => void }) => (
  <CardView>
    <View style={styles.head}>
      <Name name="Advisor Care" role="Expert" />
    </View>
    <View style={styles.pills}>
      <Pill icon="call" label="Call" value={appConfig.tollFree} onPress={onPressCall} />
    </View>
  </CardView>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, paddingBottom: 12 },
  texts: { flex: 1, gap: 4 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  value: { flexShrink: 1, minWidth: 0 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    minHeight: 44,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: '#D3DFFF',
    backgroundColor: '#F8FAFF',
  },
  pressed: { opacity: 0.5 },
});
