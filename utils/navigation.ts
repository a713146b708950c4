import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationProp,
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

/** Opens a route from code that is no screen. Before the app is ready, and for an unknown name, nothing happens. */
export function navigate(name: string, params?: object) {
  if (!navigationRef.isReady()) return;
  const top = navigationRef.getCurrentRoute();
  const urlOf = (given?: object) => (given as { url?: string } | undefined)?.url;
  const isOtherPage = top?.name === name && urlOf(top.params) !== urlOf(params);
  navigationRef.dispatch(
    isOtherPage ? StackActions.push(name, params) : CommonActions.navigate(name, params),
  );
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

/**
 * How a screen leaves its stack, also after a slow answer: what was opened on top of it by then stays open,
 * and once it has been left itself nothing happens. `count` takes screens below along; the stack's first one stays.
 */
export function useOwnScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  return useMemo(() => {
    const place = () => navigation.getState().routes.findIndex((route) => route.key === key);
    const swap = (count: number, ...next: { name: string; params?: object }[]) => {
      const own = place();
      if (own < 0) return;
      const stack = navigation.getState();
      const first = Math.max(own - count + 1, 1);
      const routes = [...stack.routes.slice(0, first), ...next, ...stack.routes.slice(own + 1)];
      navigation.dispatch({
        ...CommonActions.reset({ ...stack, routes, index: routes.length - 1 }),
        target: stack.key,
      });
    };
    return {
      close: (count = 1) => swap(count),
      replace: (name: string, params?: object, count = 1) => swap(count, { name, params }),
      /**
       * Returns to a screen below, or stays if this is the one, and adds to its parameters; if it isn't open, it takes
       * this one's place.
       */
      popTo(name: string, params?: object) {
        const own = place();
        const upToOwn = navigation.getState().routes.slice(0, own + 1);
        const found = upToOwn.findLastIndex((route) => route.name === name);
        if (found < 0) return swap(1, { name, params });
        if (params) navigation.dispatch({ ...CommonActions.setParams(params), source: upToOwn[found].key });
        if (found < own) swap(own - found);
      },
    };
  }, [navigation, key]);
}
