import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Platform } from 'react-native';

import { colors } from '../config/colors';
import { fonts } from '../config/fonts';
import { Home } from '../features/home/Home';
import { isIOS } from '../utils/platform';
import { helpdesk, leads, renewals, transactions } from './rooms';
import { ScreenFrame } from './ScreenFrame';
import { TabIcon, type TabName } from './tabIcons';

const Tab = createBottomTabNavigator();

const Transactions = transactions('TransactionScreenV2');
const Renewal = renewals('Renewal');
const HelpDesk = helpdesk('HelpDeskScreen');
const Customers = leads('CustomerHome');

export const BottomTab = () => (
  <Tab.Navigator
    backBehavior="history"
    screenLayout={ScreenFrame}
    screenOptions={({ route }) => ({
      tabBarIcon: ({ focused }) => <TabIcon name={route.name as TabName} focused={focused} />,
      headerShown: false,
      tabBarActiveTintColor: colors.indigo,
      tabBarInactiveTintColor: colors.hintColor,
      tabBarHideOnKeyboard: true,
      tabBarStyle: {
        height: 70,
        paddingBottom: 4,
        backgroundColor: '#fff',
        elevation: 24,
        borderBottomWidth: isIOS ? 0 : 0.5,
        borderBottomColor: colors.hintColor,
        ...(Platform.OS === 'web' && { boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.12)' }),
      },
      // As large as the circle of the selected tab.
      tabBarIconStyle: { width: 44, height: 44 },
      tabBarLabelStyle: {
        // On a small phone the longest label is wider than its tab.
        marginHorizontal: -10,
        maxWidth: '140%',
        flexShrink: 0, // a browser would cut off the feet of its letters
        fontSize: 10,
        fontFamily: fonts.montserratBold,
        textAlign: 'center',
      },
    })}
  >
    <Tab.Screen name="Home" component={Home} />
    <Tab.Screen name="Transactions" component={Transactions} />
    <Tab.Screen name="Proposal" options={{ tabBarLabel: 'Renewal' }} component={Renewal} />
    <Tab.Screen name="Helpdesk" component={HelpDesk} />
    <Tab.Screen name="Customers" component={Customers} />
  </Tab.Navigator>
);
