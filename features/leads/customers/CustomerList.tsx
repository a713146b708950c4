import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { InsuranceList } from '../../../components/cards/InsuranceList';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';

/** A raised tile that leads to a part of the partner's book, and tells how much there is. */
export const CustomerList = (tile: ComponentProps<typeof InsuranceList>) => (
  <View style={styles.tile}>
    <InsuranceList {...tile} />
  </View>
);

const styles = StyleSheet.create({
  tile: { flexGrow: 1, borderRadius: 14, backgroundColor: colors.white, ...baseStyle.shadow },
});
