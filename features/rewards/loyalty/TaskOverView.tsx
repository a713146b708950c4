import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Gradient } from '../../../platform/Gradient';
import { Text } from '../../../platform/Text';
import { sector } from '../../../utils/ring';

type Props = { completed?: number; pending?: number; completionPercent?: number };

/** How many tasks are done. */
export const TaskOverView = ({ completed = 0, pending = 0, completionPercent = 0 }: Props) => (
  <Gradient colors={['#CAD6FF', '#EDF1FF']} to="bottom right" style={styles.card}>
    <View style={styles.words}>
      <Text style={styles.title}>Tasks Overview</Text>
      <View style={styles.counts}>
        <View>
          <Text style={[styles.count, styles.completed]}>{completed}</Text>
          <Text style={styles.label}>Completed</Text>
        </View>
        <View>
          <Text style={styles.count}>{pending} </Text>
          <Text style={styles.label}>Pending</Text>
        </View>
      </View>
    </View>
    <View style={styles.progress}>
      <View style={styles.disc}>
        <Ring part={completionPercent / 100} />
      </View>
      <Text style={styles.percent}>{completionPercent} %</Text>
      <Text style={styles.done}>Task Completed</Text>
    </View>
  </Gradient>
);

const RADIUS = 45;

const Ring = ({ part }: { part: number }) => (
  <Svg width={2 * RADIUS} height={2 * RADIUS}>
    <Circle cx={RADIUS} cy={RADIUS} r={RADIUS - 20} stroke="#E2EAFF" strokeWidth={40} fill="none" />
    {part > 0 && <Path d={sector(RADIUS, { outer: RADIUS, inner: RADIUS - 40 }, 0, part)} fill="#335CE8" />}
  </Svg>
);

const INK = '#3C3D40';

const styles = StyleSheet.create({
  card: {
    minHeight: 170,
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 6,
    marginHorizontal: 20,
    padding: 15,
    borderWidth: 1,
    borderColor: '#cecbfd',
    borderRadius: 20,
  },
  words: { flex: 1, paddingLeft: 10 },
  title: { fontSize: 17, fontFamily: fonts.montserratSemiBold, color: INK },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 8, marginTop: 20 },
  count: { fontSize: 20, fontFamily: fonts.montserratSemiBold, color: '#4C4C4C' },
  completed: { color: '#5989DE' },
  label: { fontSize: 13, fontFamily: fonts.montserratSemiBold, color: INK },
  progress: { alignItems: 'center' },
  disc: {
    width: 110,
    height: 110,
    borderRadius: 55,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  percent: { marginTop: 5, fontSize: 16, fontFamily: fonts.montserratSemiBold, color: INK },
  done: { fontSize: 11, fontFamily: fonts.montserratMedium, color: INK },
});
