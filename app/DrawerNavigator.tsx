import { createDrawerNavigator, type DrawerScreenProps, useDrawerStatus } from '@react-navigation/drawer';
import type { ParamListBase } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Plane } from '../components/Layers';
import { CustomDrawerItems } from '../features/home/drawer/CustomDrawerItems';
import { HomeHeader } from '../features/home/drawer/HomeHeader';
import { BottomTab } from './BottomTab';

const Drawer = createDrawerNavigator();

/** What the drawer covers. */
const Tabs = ({ navigation }: DrawerScreenProps<ParamListBase>) => (
  <Plane isCovered={useDrawerStatus() === 'open'} style={styles.fill}>
    <HomeHeader openDrawer={navigation.openDrawer} />
    <BottomTab />
  </Plane>
);

export const DrawerNavigator = () => (
  <Drawer.Navigator
    drawerContent={({ navigation }) => <CustomDrawerItems closeDrawer={() => navigation.closeDrawer()} />}
    screenOptions={{ headerShown: false }}
  >
    <Drawer.Screen name="THome" component={Tabs} />
  </Drawer.Navigator>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
