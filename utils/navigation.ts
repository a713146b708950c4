import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useMemo } from 'react';

/** The stacks that share the whole screen. Only one of them is ever open. */
const ROOT_ROUTES = ['splash', 'Intro', 'App', 'Auth', 'KycAuth', 'KycUploadDocStack'] as const;
export type RootRoute = (typeof ROOT_ROUTES)[number];

export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

const urlOf = (params?: object) => (params as { url?: string } | undefined)?.url;

/**
 * Opens a route from code that is no screen. Before the app is ready, and for an unknown name, nothing happens. The
 * route in front gets the new parameters, but a web page never gives its place to another one: a journey would be lost.
 */
export function navigate(name: string, params?: object) {
  if (!navigationRef.isReady()) return;
  const front = navigationRef.getCurrentRoute();
  const isOtherPage = front?.name === name && urlOf(front.params) !== urlOf(params);
  const open = isOtherPage ? StackActions.push : CommonActions.navigate;
  navigationRef.dispatch(open(name, params));
}

/** Puts a route in the place of the current one. A root route takes the place of everything that is open. */
export function replace(name: string, params: object = {}) {
  if (!navigationRef.isReady()) return;
  const isRoot = (ROOT_ROUTES as readonly string[]).includes(name);
  navigationRef.dispatch(
    isRoot
      ? {
          ...CommonActions.reset({ index: 0, routes: [{ name, params }] }),
          target: navigationRef.getRootState()?.key,
        }
      : StackActions.replace(name, params),
  );
}

/** Leaves the present screen; false when there is none below it. */
export function goBack() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

type Navigation = NavigationProp<ParamListBase>;

/** The stack around a screen, and the screen's place in it. A page among tabs goes with the screen that holds them. */
function placeOf(key: string, navigation: Navigation): { stack: NavigationState; own: number } {
  const state = navigation.getState();
  const parent = state.type !== 'stack' && navigation.getParent<Navigation>();
  if (!parent) return { stack: state, own: state.routes.findIndex((route) => route.key === key) };
  const holder = parent.getState().routes.find((route) => route.state?.key === state.key);
  return placeOf(holder?.key ?? '', parent);
}

/**
 * How a screen goes on or leaves its stack, also after a slow answer: what was opened on top of it by then stays there,
 * and once it has been left itself nothing happens. `count` takes screens below along; the stack's first one stays.
 */
export function useOwnScreen() {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  return useMemo(() => {
    const place = () => placeOf(key, navigation);
    const swap = (count: number, ...next: { name: string; params?: object }[]) => {
      const { stack, own } = place();
      if (own < 0) return;
      const first = Math.max(own - count + 1, 1);
      const routes = [...stack.routes.slice(0, first), ...next, ...stack.routes.slice(own + 1)];
      navigation.dispatch({
        ...CommonActions.reset({ ...stack, routes, index: routes.length - 1 }),
        target: stack.key,
      });
    };
    return {
      isOpen: () => place().own >= 0,
      open: (name: string, params?: object) => swap(0, { name, params }),
      close: (count = 1) => swap(count),
      replace: (name: string, params?: object, count = 1) => swap(count, { name, params }),
      /**
       * Returns to a screen below, or stays if this is the one, and adds to its parameters; if it isn't open, it takes
       * this one's place.
       */
      popTo(name: string, params?: object) {
        const { stack, own } = place();
        const found = stack.routes.slice(0, own + 1).findLastIndex((route) => route.name === name);
        if (found < 0) return swap(1, { name, params });
        if (params)
          navigation.dispatch({ ...CommonActions.setParams(params), source: stack.routes[found].key });
        if (found < own) swap(own - found);
      },
    };
  }, [navigation, key]);
}
