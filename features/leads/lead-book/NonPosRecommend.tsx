import { StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';

/** Tells a partner that he may not sell life insurance yet. */
export const NonPosRecommend = () => (
  <View style={styles.screen}>
    <IconDisc icon="workspace-premium" size={200} color={colors.primary} background="#FFF3E4" />
    <ZVText color={colors.hintColor} style={styles.text}>
      {'Complete your life '}
      <ZVText color={colors.accent} style={styles.link}>
        POSP Certification
      </ZVText>
      {' to be eligible for selling life insurance policies.'}
    </ZVText>
    <View style={styles.buttons}>
      <View style={styles.button}>
        <ZVTouchButton value="Skip" buttonType="wired" marginHorizontal={0} />
      </View>
      <View style={styles.button}>
        <ZVTouchButton value="Complete Training" marginHorizontal={0} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', padding: 24, gap: 24, backgroundColor: colors.white },
  text: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
