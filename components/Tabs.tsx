import { useFocusEffect } from '@react-navigation/native';
import { type ComponentProps, type ComponentType, type ReactNode, useCallback } from 'react';
import { Platform } from 'react-native';
import type { Route, TabBar, TabView as View } from 'react-native-tab-view';

import { onBackButton } from '../platform/backButton';
import { useAppWindow } from '../utils/scale';
import { late } from '../utils/screen';

// Only a few screens need the library: its code loads with the first of them.
const TabView = late(() => import('./tabLibrary').then((m) => m.TabView)) as typeof View;
/** The titles above the pages, for `renderTabBar`. */
export const TabStrip = late(() => import('./tabLibrary').then((m) => m.TabBar)) as typeof TabBar;

type Props<T extends Route> = Pick<
  ComponentProps<typeof View<T>>,
  'navigationState' | 'onIndexChange' | 'swipeEnabled' | 'renderTabBar' | 'commonOptions'
> & {
  /** A component for each route's key, or a function that draws the page of a route. */
  routeMap: Record<string, ComponentType> | ((route: T) => ReactNode);
};

const noBar = () => null;
/** Else a browser takes part in the gesture and holds back the finger's last movement until the next one. */
const swiped: object | false = Platform.OS === 'web' && { touchAction: 'pan-y' };

/** Pages side by side, changed by swiping. */
export function Tabs<T extends Route>({ routeMap, renderTabBar = noBar, ...rest }: Props<T>) {
  const { width } = useAppWindow();
  return (
    <TabView
      {...rest}
      initialLayout={{ width }}
      pagerStyle={swiped}
      renderTabBar={renderTabBar}
      renderScene={({ route }) => {
        if (typeof routeMap === 'function') return routeMap(route);
        const Page = routeMap[route.key];
        return Page && <Page />;
      }}
    />
  );
}

/** The back button leads to the first page before it leaves the screen. */
export const useBackToFirst = (index: number, goTo: (index: number) => void) =>
  useFocusEffect(useCallback(() => (index > 0 ? onBackButton(() => goTo(0)) : undefined), [index, goTo]));
