import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TapGuard as PhoneGuard } from './TapGuard';

const rule = document.createElement('style');
rule.textContent = '[data-deaf] :is([tabindex="0"],button,input,textarea,iframe){pointer-events:none}';
document.head.append(rule);

export const TapGuard = ({ isDeaf, children }: ComponentProps<typeof PhoneGuard>) => (
  <View style={styles.fill} {...{ dataSet: isDeaf ? { deaf: '' } : {} }}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
