import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CardView } from '../../components/cards/CardView';
import { ZVText } from '../../components/kit/ZVText';
import { FiguresNote } from '../../components/period/FiguresNote';
import { TopTabBar } from '../../components/period/TopTabBar';
import { colors } from '../../config/colors';
import { Events } from '../../config/events';
import { notificationCount } from '../../services/common';
import { reportEvent } from '../../services/reportEvent';
import { store, useAppDispatch, useAppSelector } from '../../store';
import { getContestDetails } from '../rewards/actions/contest';
import { getLoyaltyDashboard } from '../rewards/actions/loyalty';
import { getCarousal } from './actions/sales';
import { Deals, TopAds } from './Banners';
import { BarGraph } from './cards/BarGraph';
import { BusinessRow } from './cards/BusinessRow';
import { Club } from './cards/Club';
import { HomeBanner } from './carousel/HomeBanner';
import { EDGE } from './edge';
import { EntryPopUps } from './EntryPopUps';
import { LinkCards } from './LinkCards';
import { FeaturesCard, InsuranceCard, TrivonaCard } from './ProductCards';
import { useConsentCheck, useDeferredJump } from './watch';

function Watch() {
  useDeferredJump();
  useConsentCheck();
  return null;
}

const Offers = () => <HomeBanner data={useAppSelector((state) => state.app.sales.carousalData)} />;

const Business = () => (
  <View>
    <View style={styles.business}>
      <ZVText accessibilityRole="header" size="large" fontType="bold" color={colors.indigo}>
        Business
      </ZVText>
      <TopTabBar />
      <FiguresNote />
    </View>
    <BusinessRow />
  </View>
);

/** The tab that a signed-in partner starts from. Each part reads what it shows from the store by itself. */
export function Home() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const { token, user } = store.getState().app.user.auth.data ?? {};
    const isBackground = { isBackground: true };
    reportEvent(Events.HOME);
    void dispatch(getCarousal());
    void dispatch(notificationCount());
    void dispatch(getLoyaltyDashboard(isBackground));
    const headers = { authorization: `Bearer ${token}` };
    void dispatch(getContestDetails(user?.executive_code, 0, headers, isBackground));
  }, [dispatch]);
  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="always"
        style={styles.tab}
        contentContainerStyle={styles.content}
      >
        <TopAds />
        <Business />
        <InsuranceCard />
        <TrivonaCard />
        <Deals />
        <View style={styles.card}>
          <Club />
        </View>
        <CardView style={styles.card}>
          <BarGraph />
        </CardView>
        <Offers />
        <LinkCards />
        <FeaturesCard />
      </ScrollView>
      <EntryPopUps />
      <Watch />
    </>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  business: { paddingHorizontal: EDGE },
  card: { marginHorizontal: EDGE },
  content: { gap: 16, paddingBottom: 24 },
});
