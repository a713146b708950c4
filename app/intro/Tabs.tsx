import type { ComponentType, ReactNode } from 'react';
import { type NavigationState, type Route, TabView } from 'react-native-tab-view';

import { useAppWindow } from '../../utils/scale';

type Props<T extends Route> = {
  /** A component for each route's key, or a function that draws the page of a route. */
  routeMap: Record<string, ComponentType> | ((route: T) => ReactNode);
  navigationState: NavigationState<T>;
  onIndexChange: (index: number) => void;
  swipeEnabled?: boolean;
};

/** Pages side by side, changed by swiping. */
export function Tabs<T extends Route>({ routeMap, ...rest }: Props<T>) {
  const { width } = useAppWindow();
  return (
    <TabView
      {...rest}
      initialLayout={{ width }}
      renderTabBar={() => null}
      renderScene={({ route }) => {
        if (typeof routeMap === 'function') return routeMap(route);
        const Page = routeMap[route.key];
        return Page && <Page />;
      }}
    />
  );
}
