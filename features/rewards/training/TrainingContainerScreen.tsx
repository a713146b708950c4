import { appConfig } from '../../../config/appConfig';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { isIOS } from '../../../utils/platform';
import { useAppWindow } from '../../../utils/scale';
import { screen } from '../../../utils/screen';
import { CertificationScreen } from './CertificationScreen';
import { HowToScreen } from './HowToScreen';

const WebViewScreen = screen(() => import('../../../components/web/screens').then((m) => m.WebViewScreen));
const articles = { url: appConfig.staticUrl.BLOG + (isIOS ? '' : '?&source=app') };

/** Where a partner learns, and where every product leads that he may not sell yet. */
export const TrainingContainerScreen = screen(async () => {
  const { createMaterialTopTabNavigator } = await import('../../../components/tabLibrary');
  const Tab = createMaterialTopTabNavigator();
  return function Trainings() {
    const { width } = useAppWindow();
    return (
      <Tab.Navigator
        backBehavior="none"
        screenOptions={{
          swipeEnabled: false,
          tabBarActiveTintColor: colors.white,
          tabBarInactiveTintColor: colors.white,
          tabBarAllowFontScaling: false,
          tabBarLabelStyle: { fontSize: 12, fontFamily: fonts.montserratBold, textTransform: 'none' },
          // Without a width its titles lie over each other until the bar has been measured.
          tabBarItemStyle: { width: width / 3 },
          tabBarStyle: { backgroundColor: colors.accent },
          tabBarIndicatorStyle: { backgroundColor: colors.white },
        }}
      >
        <Tab.Screen
          name="CertificationScreen"
          component={CertificationScreen}
          options={{ title: 'Certification' }}
        />
        <Tab.Screen name="HowToScreen" component={HowToScreen} options={{ title: 'How To' }} />
        <Tab.Screen
          name="LearnOn"
          component={WebViewScreen}
          initialParams={articles}
          options={{ title: 'Learn On' }}
        />
      </Tab.Navigator>
    );
  };
});
