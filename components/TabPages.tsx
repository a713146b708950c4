import {
  type ComponentProps,
  type ComponentType,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Platform } from 'react-native';
import { type Route, TabView } from 'react-native-tab-view';

import { useAppWindow } from '../utils/scale';
import { Plane } from './Layers';

type Props<T extends Route> = Pick<
  ComponentProps<typeof TabView<T>>,
  'navigationState' | 'onIndexChange' | 'swipeEnabled' | 'renderTabBar' | 'commonOptions'
> & {
  /** A component for each route's key, or a function that draws the page of a route. */
  routeMap: Record<string, ComponentType> | ((route: T) => ReactNode);
};

const noBar = () => null;
/** Else a browser takes part in the gesture and holds back the finger's last movement until the next one. */
const swiped: object | false = Platform.OS === 'web' && { touchAction: 'pan-y' };

/** Else a browser scrolls to what it looks for on another page, and leaves the partner between the two. */
const clipped: object | false = Platform.OS === 'web' && { overflow: 'clip' };

type PlaceProps = { position: unknown; ref: Ref<{ nearest: () => number }> };

/** Knows which page is the nearest one while they move. */
function Place({ position, ref }: PlaceProps) {
  const value = position as { __getValue: () => number };
  useImperativeHandle(ref, () => ({ nearest: () => Math.round(value.__getValue()) }), [value]);
  return null;
}

/**
 * A browser's pager tells of a swipe only when its movement has come to rest, about a second after the finger has left.
 * By then the page has long been decided: after a moment it is the nearest one.
 */
function useSwipe(index: number, onIndexChange: (index: number) => void) {
  const place = useRef<{ nearest: () => number }>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = () => clearTimeout(timer.current);
  useEffect(() => stop, []);
  const tell = () => {
    const next = place.current?.nearest() ?? index;
    if (next !== index) onIndexChange(next);
  };
  return { place, onSwipeStart: stop, onSwipeEnd: () => void (timer.current = setTimeout(tell, 150)) };
}

/** How many pages may be drawn. One joins after the other: all at once would hold back the page in view. */
function usePagesInTurn(count: number) {
  const [drawn, setDrawn] = useState(1);
  useEffect(() => {
    if (drawn >= count) return;
    const next = setTimeout(() => setDrawn(drawn + 1), 50);
    return () => clearTimeout(next);
  }, [drawn, count]);
  return drawn;
}

export function TabPages<T extends Route>({ routeMap, renderTabBar = noBar, ...rest }: Props<T>) {
  const { width } = useAppWindow();
  const { routes } = rest.navigationState;
  const drawn = usePagesInTurn(routes.length);
  const { place, ...swipe } = useSwipe(rest.navigationState.index, rest.onIndexChange);
  return (
    <TabView
      {...rest}
      {...(Platform.OS === 'web' && swipe)}
      lazy={({ route }) => routes.indexOf(route) >= drawn}
      initialLayout={{ width }}
      style={clipped}
      pagerStyle={swiped}
      renderTabBar={(props) => (
        <>
          <Place ref={place} position={props.position} />
          {renderTabBar(props)}
        </>
      )}
      renderScene={({ route }) => {
        const Page = typeof routeMap === 'function' ? undefined : routeMap[route.key];
        return (
          <Plane style={{ flex: 1 }} isCovered={route.key !== routes[rest.navigationState.index].key}>
            {typeof routeMap === 'function' ? routeMap(route) : Page && <Page />}
          </Plane>
        );
      }}
    />
  );
}
