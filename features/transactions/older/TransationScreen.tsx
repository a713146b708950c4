/*
 * Shows the successful sales of a partner as a strip of tabs, one page to a line of business. The
 * routes table is the one source for the tab title, the page component and the analytics event.
 * The index in state picks the tab, and the event of that tab is sent whenever it changes.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Tabs, TabStrip } from '../../../components/Tabs';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { ZVFirebase } from '../../../utils/analytics';
import * as pages from './pages';

/**
 * The event doubles as the tab's key, so two pages can't share one. The line break in a title
 * splits its label over two lines, and the order here is the order of the tabs.
 */
const routes = [
  { title: '4W/2W\nComprehensive ', event: Events.MOTOR_TRANSACTION, Page: pages.MotorTransactionsScreen },
  { title: '4W/2W\nSAOD', event: Events.SAOD_TRANSACTION, Page: pages.ODTransactionsScreen },
  { title: '4W/2W\nSATP', event: Events.TP_TRANSACTION, Page: pages.TPTransactionsScreen },
  { title: 'CV\nInsurance', event: Events.CV_TRANSACTION, Page: pages.CVTransactionsScreen },
  { title: 'Health\nInsurance', event: Events.HEALTH_TRANSACTION, Page: pages.HealthTransactionsScreen },
  { title: 'Life\nInsurance', event: Events.LIFE_TRANSACTION, Page: pages.LifeTransactionsScreen },
  { title: 'Personal\nAccident', event: Events.RPA_TRANSACTION, Page: pages.RPATransactionsScreen },
].map((page) => ({ ...page, key: page.event }));

/** The partner's successful transactions, a page for each line of business. */
export function TransationScreen() {
  const [index, setIndex] = useState(0);
  const { event } = routes[index];
  // Depends on the event alone: it is sent for the first tab on opening and again on each change
  // of tab, not on other renders.
  useEffect(() => ZVFirebase.shootEvent(event), [event]);
  return (
    <Tabs
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      routeMap={({ Page }) => <Page />}
      commonOptions={{
        label: ({ route, focused }) => (
          <ZVText
            size="small"
            fontType="bold"
            color={focused ? colors.white : '#F3E3D0'}
            style={styles.title}
          >
            {route.title}
          </ZVText>
        ),
      }}
      renderTabBar={(props) => (
        <TabStrip
          {...props}
          scrollEnabled
          style={styles.strip}
          tabStyle={styles.tab}
          indicatorStyle={styles.indicator}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  strip: { backgroundColor: colors.primary },
  tab: { width: 'auto' },
  title: { textAlign: 'center' },
  indicator: { backgroundColor: colors.white },
});
