import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc, type IconName } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { navigate } from '../../../utils/navigation';
import { widthScale } from '../../../utils/scale';
import { CardViewEarning } from './CardViewEarning';

const ORANGE = '#FFB171';
const BORDER = '#EBDEFF';

const Arrow = () => <IconDisc icon="arrow-forward" size={22} color={colors.white} background={ORANGE} />;
const Picture = ({ icon }: { icon: IconName }) => (
  <IconDisc icon={icon} size={36} color={colors.accent} background={BORDER} />
);

const LeadRow = ({ icon, name }: { icon: IconName; name: string }) => (
  <View style={styles.row}>
    <Picture icon={icon} />
    <ZVText fontType="medium">{name}</ZVText>
    <ZVText fontType="bold">0</ZVText>
    <Arrow />
  </View>
);

/** The partner's leads. The figures are still fixed. */
export const LeadsCard = ({ onPress }: { onPress?: () => void }) => (
  <CardViewEarning disabled={false} boderColor={BORDER} onPress={onPress}>
    <View style={styles.card}>
      <View style={[styles.row, styles.apart]}>
        <LeadRow icon="people" name="Leads" />
        <View style={styles.add}>
          <ZVText fontType="bold" color={ORANGE}>
            +
          </ZVText>
          <ZVText size="small" style={styles.centred}>
            {'Add\nLead'}
          </ZVText>
        </View>
      </View>
      <LeadRow icon="support-agent" name="Leads with Expert" />
    </View>
  </CardViewEarning>
);

const meetings = [
  { id: '1', name: '3', title: 'Up Sell\nMeeting', icon: 'trending-up' },
  { id: '3', name: '4', title: 'Renewal\nMeeting', icon: 'autorenew' },
  { id: '2', name: '6', title: 'Lead\nMeeting', icon: 'people' },
] as const;

/** The partner's meetings. The figures are still fixed. */
export const MeetingCard = () => (
  <CardViewEarning boderColor={BORDER}>
    <View style={styles.card}>
      <View style={[styles.row, styles.apart]}>
        <View style={styles.row}>
          <Picture icon="event" />
          <ZVText fontType="medium">
            Scheduled Meetings -{' '}
            <ZVText fontType="bold" color={ORANGE}>
              12
            </ZVText>
          </ZVText>
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Scheduled meetings"
          hitSlop={11}
          onPress={() => navigate('Leads')}
        >
          <Arrow />
        </Pressable>
      </View>
      <View style={styles.tiles}>
        {meetings.map(({ id, icon, ...meeting }) => (
          <ScheduledMeetingsView key={id} {...meeting} image={icon} containerStyle={styles.tile} />
        ))}
      </View>
    </View>
  </CardViewEarning>
);

type TileProps = {
  image: IconName;
  name: string;
  title: string;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

export const ScheduledMeetingsView = ({ image, name, title, containerStyle, onPress }: TileProps) => (
  <Pressable style={[styles.meeting, containerStyle]} onPress={() => onPress?.()}>
    <Picture icon={image} />
    <ZVText fontType="bold" color={ORANGE} style={{ fontSize: widthScale(17) }}>
      {name}
    </ZVText>
    <ZVText style={[styles.centred, { fontSize: widthScale(13) }]}>{title}</ZVText>
  </Pressable>
);

const styles = StyleSheet.create({
  card: { padding: 14, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  apart: { justifyContent: 'space-between' },
  add: { alignItems: 'center', padding: 8, borderWidth: 1, borderRadius: 10, borderColor: BORDER },
  centred: { textAlign: 'center' },
  tiles: { flexDirection: 'row', gap: 10 },
  tile: { flex: 1 },
  meeting: { alignItems: 'center', gap: 4, padding: 8 },
});
