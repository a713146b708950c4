import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ZVText } from '../components/kit/ZVText';
import { Tabs, TabStrip, useBackToFirst } from '../components/Tabs';
import { baseStyle } from '../config/baseStyle';
import { colors } from '../config/colors';
import { Events } from '../config/events';
import { MyProfilePage } from '../features/account/my-profile/MyProfilePage';
import { SecondLine } from '../features/second-line/SecondLine';
import { ZVFirebase } from '../utils/analytics';

const routes = [
  { key: 'Profile', title: 'My Profile', event: Events.TRANSACTION, Page: MyProfilePage },
  { key: 'Bryxo', title: 'Bryxo', event: Events.BRYXO, Page: SecondLine },
];

type Params = { screen?: string } | undefined;
const pageOf = (params: Params) =>
  Math.max(
    routes.findIndex(({ key }) => key === params?.screen),
    0,
  );

/** The partner's profile beside his account with the second product line. `screen` names the page to open. */
export function ProfileViewPager() {
  const { params } = useRoute<RouteProp<{ ProfileViewPager: Params }>>();
  const [index, setIndex] = useState(() => pageOf(params));
  // A form that comes back to this screen names the page anew.
  const [followed, setFollowed] = useState(params);
  if (followed !== params) {
    setFollowed(params);
    setIndex(pageOf(params));
  }
  // What goes wrong on a page is nothing for a partner who never opened it.
  const [furthest, setFurthest] = useState(index);
  if (index > furthest) setFurthest(index);
  useBackToFirst(index, setIndex);
  const { event } = routes[index];
  useEffect(() => ZVFirebase.shootEvent(event), [event]);
  return (
    <Tabs
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      routeMap={(route) => routes.indexOf(route) <= furthest && <route.Page />}
      commonOptions={{
        label: ({ route, focused }) => (
          <ZVText fontType="bold" color={focused ? colors.white : '#f3f3f3'}>
            {route.title}
          </ZVText>
        ),
      }}
      renderTabBar={(props) => <TabStrip {...props} style={styles.strip} indicatorStyle={styles.indicator} />}
    />
  );
}

const styles = StyleSheet.create({
  strip: { height: 50, backgroundColor: colors.accent, ...baseStyle.shadow },
  indicator: { height: 3, backgroundColor: colors.white },
});
