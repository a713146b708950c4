import { StyleSheet, View } from 'react-native';

import { InsurerMark } from '../../components/pictures/InsurerMark';

const strips = { motor: ['SG', 'NB', 'AR', 'KV', 'PT'], tp: ['UM', 'LD', 'BH', 'VS', 'JN'] };

/** Marks of the insurers for motor or for third-party policies. */
export const InsurerStrip = ({ kind }: { kind: keyof typeof strips }) => (
  <View style={styles.strip}>
    {strips[kind].map((name) => (
      <InsurerMark key={name} name={name} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    maxWidth: 320,
    width: '100%',
    alignSelf: 'center',
  },
});
