import { Pressable, StyleSheet, View } from 'react-native';

import { appConfig } from '../../config/appConfig';
import { colors } from '../../config/colors';
import { call } from '../../utils/links';
import { Icon } from '../kit/Icon';
import { ZVText } from '../kit/ZVText';

const number = appConfig.tollFree.replace(/^(\d{4})(\d{4})(\d{3})$/, '$1-$2-$3');

/** Calls the people who help when a form doesn't. */
export const PartnerCareButton = () => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`Partner Care, ${number}`}
    onPress={() => void call(appConfig.tollFree)}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Icon name="support-agent" size={32} color={colors.primary} />
    <View>
      <ZVText fontType="bold" color={colors.primary}>
        {number}
      </ZVText>
      <ZVText size="small">Partner Care</ZVText>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingHorizontal: 22,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: 26,
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.6 },
});
