import { createDrawerNavigator } from '@react-navigation/drawer';

import { BottomTab } from './BottomTab';

const Drawer = createDrawerNavigator();

export const DrawerNavigator = () => (
  <Drawer.Navigator screenOptions={{ headerTitleAlign: 'left' }}>
    <Drawer.Screen name="THome" component={BottomTab} />
  </Drawer.Navigator>
);
