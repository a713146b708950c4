import { Pressable, StyleSheet, View } from 'react-native';

import { useSubmit } from '../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../components/kit/ZVActivityIndicator';
import { ZVText } from '../../components/kit/ZVText';
import { IconDisc } from '../../components/pictures/IconDisc';
import { colors } from '../../config/colors';
import { Events } from '../../config/events';
import { Gradient } from '../../platform/Gradient';
import { getZvAcademyUrl } from '../../services/common';
import { reportEvent } from '../../services/reportEvent';
import { useAppDispatch } from '../../store';
import { partner } from '../../store/partner';
import { navigate } from '../../utils/navigation';
import { EDGE } from './edge';
import { openMarketingManager } from './journeys';

function AcademyCard() {
  const dispatch = useAppDispatch();
  const { submit: open, isSubmitting } = useSubmit(async () => {
    const { executive_code, first_name, last_name, email } = partner() ?? {};
    const reply = await dispatch(
      getZvAcademyUrl({
        empcode: executive_code,
        firstname: first_name,
        lastname: last_name || ' ',
        email,
        division: 'partners',
        clientid: 'zovimo',
      }),
    );
    const url = reply?.data?.response_url;
    if (url) navigate('WebView', { title: 'ZV Academy', url });
  });
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Unveiling our new Upskilling Platform"
        onPress={open}
        style={({ pressed }) => [styles.fill, pressed && styles.pressed]}
      >
        <Gradient colors={['#E6F0FF', '#C9DEFF']} style={styles.ground}>
          <IconDisc icon="school" size={40} color={colors.accent} background={colors.white} />
          <ZVText size="small" fontType="medium" color={colors.indigo}>
            Unveiling our new{'\n'}
            <ZVText size="small" fontType="bold" color={colors.indigo}>
              Upskilling Platform
            </ZVText>
          </ZVText>
        </Gradient>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Open the academy"
        onPress={() => {
          reportEvent(Events.HOME_ACADEMY_CARD);
          void open();
        }}
        style={styles.corner}
      >
        <Arrow color={colors.accent} />
      </Pressable>
      <ZVActivityIndicator isLoading={isSubmitting} />
    </View>
  );
}

const Arrow = ({ color }: { color: string }) => (
  <IconDisc icon="arrow-forward" size={32} color={colors.white} background={color} />
);

/** The networks on which the partner reaches his customers: initials on their discs. */
const networks = [
  ['f', '#3B6FD4'],
  ['W', '#20A36B'],
  ['in', '#1669B2'],
];

const MarketingCard = () => (
  <Pressable
    accessibilityRole="button"
    onPress={() => {
      reportEvent(Events.HOME_MARKETING_MANAGER);
      openMarketingManager();
    }}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    <Gradient colors={['#FFF1E2', '#FFDDBB']} style={styles.ground}>
      <ZVText fontType="bold" color={colors.primaryDark}>
        Marketing{'\n'}Manager
      </ZVText>
      <ZVText fontType="medium" style={styles.small}>
        Expand your{'\n'}Business Reach with{'\n'}Social Media Tools
      </ZVText>
      <View aria-hidden style={styles.networks}>
        {networks.map(([initials, backgroundColor]) => (
          <View key={initials} style={[styles.network, { backgroundColor }]}>
            <ZVText fontType="bold" color={colors.white} style={styles.small}>
              {initials}
            </ZVText>
          </View>
        ))}
      </View>
      <View style={styles.corner}>
        <Arrow color={colors.primary} />
      </View>
    </Gradient>
  </Pressable>
);

/** The ways to the academy and to the marketing tools, side by side. */
export const LinkCards = () => (
  <View style={styles.row}>
    <AcademyCard />
    <MarketingCard />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: EDGE },
  card: { flex: 1, borderRadius: 20, overflow: 'hidden' },
  fill: { flex: 1 },
  pressed: { opacity: 0.8 },
  ground: { flex: 1, minHeight: 150, padding: 12, gap: 8 },
  small: { fontSize: 10, lineHeight: 14 },
  networks: { flexDirection: 'row', gap: 6, marginTop: 'auto' },
  network: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  corner: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
