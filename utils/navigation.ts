import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';

/** The stacks that share the whole screen. Only one of them is ever open. */
export const ROOT_ROUTES = ['splash', 'Intro', 'App', 'Auth', 'KycAuth', 'KycUploadDocStack'] as const;
export type RootRoute = (typeof ROOT_ROUTES)[number];

export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

/** Opens a route from code that is no screen. Before the app is ready, and for an unknown name, nothing happens. */
export function navigate(name: string, params?: object) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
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
