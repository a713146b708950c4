import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Carousel } from '../../../components/Carousel';
import { Icon } from '../../../components/kit/Icon';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { Gradient } from '../../../platform/Gradient';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';
import { isIOS } from '../../../utils/platform';
import { readRows } from '../../../utils/rows';
import { text } from '../../../utils/strings';
import { EDGE } from '../edge';
import { openPayoutGrid } from '../journeys';
import type { TopAdItem } from '../slices/sales';

/** By the code that the server sends with an offer. */
const targets: Record<string, () => void> = {
  contest: () => navigate('ContestScreen', { Tag: 2 }),
  offlinePolicy: () => navigate('OfflineHome'),
  claims: () => navigate('ClaimScreen'),
  crossSell: () => navigate('CrossSell'),
  leadScreen: () => navigate('Leads'),
  tallyon: () => isIOS || openPayoutGrid(),
};
const openTarget = (code: string) => Object.hasOwn(targets, code) && targets[code]();

const INKS = ['#FFE08A', '#BDF0D2', '#CFE4FF'];

function Ad({ contest, contest_link_app }: TopAdItem) {
  const [ink] = useState(() => INKS[Math.floor(Math.random() * INKS.length)]);
  return (
    <Pressable accessibilityRole="button" onPress={() => openTarget(contest_link_app ?? '')}>
      <Gradient colors={['#062B57', '#1458A8']} to="right" style={styles.strip}>
        <Icon name="campaign" size={40} color="#FFB171" />
        <View style={styles.words}>
          <ZVText numberOfLines={2} fontType="bold" color={ink} style={styles.offer}>
            {contest}
          </ZVText>
          <View style={styles.pill}>
            <ZVText fontType="bold" color="#062B57" style={styles.pillText}>
              {contest_link_app === 'offlinePolicy' ? 'Explore Now  >' : 'Check Now  >'}
            </ZVText>
          </View>
        </View>
      </Gradient>
    </Pressable>
  );
}

type Props = { data: TopAdItem[] | null; hide: () => void };

/** The strip of offers at the top of the home tab. */
export function TopAdsBanner({ data, hide }: Props) {
  const ads = readRows<TopAdItem>(data).filter(({ contest }) => text(contest));
  if (!ads.length) return null;
  return (
    <View style={styles.banner}>
      <Carousel data={ads} renderItem={(ad) => <Ad {...ad} />} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close offers"
        onPress={() => {
          ZVFirebase.shootEvent(Events.HOME_TOP_BANNER_CROSS);
          hide();
        }}
        style={styles.close}
      >
        <Icon name="cancel" size={20} color={colors.white} />
      </Pressable>
    </View>
  );
}

/** Keeps the strip's place until the first offers are there: what lies below must not move under a finger. */
export const TopAdsPlace = () => <View style={[styles.banner, styles.place]} />;

const HEIGHT = 92;

const styles = StyleSheet.create({
  banner: { marginTop: 8 },
  place: { height: HEIGHT, marginHorizontal: EDGE, borderRadius: 16, backgroundColor: '#EAF1FB' },
  strip: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: EDGE,
    paddingLeft: 14,
    paddingRight: 40,
    borderRadius: 16,
  },
  words: { flex: 1, alignItems: 'flex-start', gap: 6 },
  offer: { fontSize: 13, lineHeight: 17 },
  pill: { paddingVertical: 3, paddingHorizontal: 10, borderRadius: 12, backgroundColor: colors.white },
  pillText: { fontSize: 11 },
  close: {
    position: 'absolute',
    top: 0,
    right: EDGE,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
