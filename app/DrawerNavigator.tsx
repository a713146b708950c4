import { createDrawerNavigator } from '@react-navigation/drawer';

import { CustomDrawerItems } from '../features/home/drawer/CustomDrawerItems';
import { HomeHeader } from '../features/home/drawer/HomeHeader';
import { BottomTab } from './BottomTab';

const Drawer = createDrawerNavigator();

export const DrawerNavigator = () => (
  <Drawer.Navigator
    drawerContent={({ navigation }) => <CustomDrawerItems closeDrawer={() => navigation.closeDrawer()} />}
    screenOptions={{
      header: ({ navigation }) => <HomeHeader openDrawer={() => navigation.openDrawer()} />,
    }}
  >
    <Drawer.Screen name="THome" component={BottomTab} />
  </Drawer.Navigator>
);
