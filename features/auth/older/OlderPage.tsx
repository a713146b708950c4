import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touch } from '../../../components/kit/Touch';
import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { Logo } from '../../../components/pictures/Logo';
import { appConfig } from '../../../config/appConfig';
import { colors } from '../../../config/colors';
import { styles } from '../../../config/startStyles';
import { Gradient } from '../../../platform/Gradient';
import { KeyboardScroll } from '../../../platform/KeyboardScroll';
import { call } from '../../../utils/links';

/** The frame of the registration by e-mail and referral code. */
export const OlderPage = ({ children }: { children: ReactNode }) => (
  <Gradient colors={['#dcedfb', colors.white]} style={own.page}>
    <KeyboardScroll keyboardShouldPersistTaps="handled">
      <Logo style={styles.myLogo} />
      {children}
    </KeyboardScroll>
  </Gradient>
);

export const QueryButton = () => (
  <View style={styles.queryView}>
    <Touch accessibilityLabel="Have a query?" style={own.query} onPress={() => void call(appConfig.tollFree)}>
      <ZVImage name="call" size={20} color={colors.primary} />
      <ZVText fontType="bold" color={colors.primary}>
        Have a query?
      </ZVText>
    </Touch>
  </View>
);

const own = StyleSheet.create({
  page: { flex: 1 },
  query: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    marginTop: 8,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: colors.primary,
  },
});
