import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Grid } from '../../components/cards/Grid';
import { TextLink } from '../../components/kit/TextLink';
import { ZVText } from '../../components/kit/ZVText';
import { IconDisc, type IconName } from '../../components/pictures/IconDisc';
import { InsurerMark } from '../../components/pictures/InsurerMark';
import { NewMarker } from '../../components/pictures/NewMarker';
import { Indicator } from '../../components/slider/Indicator';
import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { Events } from '../../config/events';
import type { AppRoute } from '../../config/routes';
import { staticUrl } from '../../config/staticUrl';
import { Text } from '../../platform/Text';
import { getWebParamForLife } from '../../services/webJourneys';
import { ZVFirebase } from '../../utils/analytics';
import { navigate } from '../../utils/navigation';

type TileProps = { title: string; icon: IconName; isNew?: boolean; onPress: () => void };

const Tile = ({ title, icon, isNew, onPress }: TileProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={title.replace('\n', '')}
    onPress={onPress}
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
  >
    <IconDisc icon={icon} size={48} color={colors.accent} background="#D3DFFF" />
    <ZVText fontType="medium" style={styles.title}>
      {title}
    </ZVText>
    {isNew && <NewMarker style={styles.badge} />}
  </Pressable>
);

function openTermPlans() {
  ZVFirebase.shootEvent(Events.LIFE_TERM_RORIZUV_WEB_HOME);
  navigate('WebView', getWebParamForLife('Life Insurance', staticUrl.LIFE_INSURANCE));
}

function openSavingsPlans() {
  ZVFirebase.shootEvent(Events.LIFE_SAVING_PLAN_RORIZUV_WEB_HOME);
  navigate('WebView', {
    url: staticUrl.SAVING_PLAN,
    title: 'Life Insurance',
    showMenu: true,
    selectOption: false,
  });
}

function open(route: AppRoute, event: string) {
  navigate(route);
  ZVFirebase.shootEvent(event);
}

const Tagline = () => (
  <View>
    <ZVText size="xLarge" fontType="bold" color={colors.indigo}>
      Enjoy the <Text style={styles.life}>Life</Text> at Every stage with <Text style={styles.zo}>Zo</Text>
      <Text style={styles.vimo}>vimo</Text>
    </ZVText>
    <ZVText>Having life insurance is always a smart choice</ZVText>
  </View>
);

const Heading = ({ children }: { children: string }) => (
  <ZVText accessibilityRole="header" size="large" fontType="bold" color={colors.indigo}>
    {children}
  </ZVText>
);

const PARTNERS = ['JS', 'AL', 'ND', 'SL', 'KR', 'VJ', 'PB', 'TG', 'MA', 'RU'];
const LOGO_WIDTH = 150;
const GAP = 12;
const MARGIN = 16;

function Partners() {
  const [index, setIndex] = useState(0);
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) =>
          setIndex(Math.max(0, Math.floor(nativeEvent.contentOffset.x / (LOGO_WIDTH + GAP))))
        }
        style={styles.toEdges}
        contentContainerStyle={styles.strip}
      >
        {PARTNERS.map((name) => (
          <View key={name} style={styles.logo}>
            <InsurerMark name={name} size={60} />
          </View>
        ))}
      </ScrollView>
      <View style={styles.below}>
        <Indicator
          itemCount={PARTNERS.length - 2}
          currentIndex={index}
          indicatorActiveColor={colors.accent}
          indicatorInActiveColor="#D9DFEC"
          indicatorContainerStyle={styles.dots}
        />
        <TextLink
          label="View all"
          color={colors.primary}
          onPress={() => open('InsurerScreen', Events.LIFE_VIEW_ALL)}
        />
      </View>
    </>
  );
}

/** Where a partner begins with life insurance: its journeys, calculators and insurers. */
export const LifeHomeScreen = () => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
    <Tagline />
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.toEdges}
      contentContainerStyle={styles.strip}
    >
      <View style={styles.journey}>
        <Tile title="Term Plan" icon="umbrella" isNew onPress={openTermPlans} />
      </View>
      <View style={styles.journey}>
        <Tile title="Savings Plans" icon="savings" isNew onPress={openSavingsPlans} />
      </View>
    </ScrollView>
    <Heading>Get started with</Heading>
    <Grid columns={2} gap={GAP}>
      <Tile
        title={'Human Life Value\n Calculator'}
        icon="family-restroom"
        onPress={() => open('HumanCalculater', Events.LIFE_HUMAN_CALCULATER_HOME)}
      />
      <Tile
        title="Crorepati Calculator"
        icon="currency-rupee"
        isNew
        onPress={() => open('CrorepatiCalculator', Events.LIFE_CROREPATI_CALCULATER_HOME)}
      />
      <Tile
        title="Create a Goal"
        icon="flag"
        onPress={() => open('GoalCalculater', Events.LIFE_HUMAN_GOAL_CALCULATER_HOME)}
      />
      <Tile
        title="Retirement Calculator"
        icon="elderly"
        onPress={() => open('RetirementCalculater', Events.LIFE_RETIREMENT_CALCULATER_HOME)}
      />
    </Grid>
    <Heading>Our Insurance Partners</Heading>
    <Partners />
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: '#F8FAFF' },
  page: { padding: MARGIN, gap: 16 },
  life: { color: colors.accent },
  zo: { color: colors.primary },
  vimo: { color: colors.inspectionBlue },
  toEdges: { marginHorizontal: -MARGIN },
  strip: { gap: GAP, paddingVertical: 2, paddingHorizontal: MARGIN },
  journey: { width: 150 },
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 112,
    padding: 12,
    borderRadius: 14,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  pressed: { opacity: 0.6 },
  title: { textAlign: 'center' },
  badge: { position: 'absolute', top: 0, right: 0 },
  logo: {
    width: LOGO_WIDTH,
    height: 90,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: '#E3E6EE',
    backgroundColor: colors.white,
  },
  below: { flexDirection: 'row', alignItems: 'center' },
  dots: { flex: 7 },
});
