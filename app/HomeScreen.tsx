import { DrawerNavigator } from './DrawerNavigator';

export const HomeScreen = () => <DrawerNavigator />;
