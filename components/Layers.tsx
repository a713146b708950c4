import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  type ContextType,
  createContext,
  type ReactNode,
  use,
  useCallback,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { onDismissKey } from '../platform/backButton';
import { useFocusGuard } from '../platform/focus';
import { Guard } from './Guard';
import { useFirstMoment } from './useFirstMoment';

type Navigation = ContextType<typeof NavigationContext>;

type Entry = {
  id: string;
  name?: string;
  /** The layer that this one was opened from, and lies over. */
  below?: string;
  rank: number;
  isInFront: boolean;
  leavesFocus: boolean;
  onBack?: () => void;
  /** Hands a fault in the content to the place where it is written, so that it costs no more than it would there. */
  fail: (error: Error) => void;
  /** What the content finds around it, as if it were drawn where it is written. */
  navigation: Navigation;
  route: ContextType<typeof NavigationRouteContext>;
  children: ReactNode;
};

const Ground = createContext<((id: string, entry?: Entry) => void) | undefined>(undefined);
const Below = createContext<string | undefined>(undefined);

/** From the lowest to the highest: busy overlays, the screens' dialogs, the app's; of one kind the later one is higher. */
const inOrder = (entries: readonly Entry[], below?: string): Entry[] =>
  entries
    .filter((entry) => entry.below === below)
    .sort((one, other) => one.rank - other.rank)
    .flatMap((entry) => [entry, ...inOrder(entries, entry.id)]);

/**
 * What lies on top of what, for the whole app. Everything that covers a screen is a `Layer` and is drawn here, over the
 * navigators. A phone's own modal windows would cover the toasts, and iOS shows only one of them at a time.
 */
export function Layers({ children }: { children: ReactNode }) {
  const [entries, setEntries] = useState<readonly Entry[]>([]);
  const put = useCallback(
    (id: string, entry?: Entry) =>
      setEntries((all) => {
        if (!entry) return all.filter((one) => one.id !== id);
        return all.some((one) => one.id === id)
          ? all.map((one) => (one.id === id ? entry : one))
          : [...all, entry];
      }),
    [],
  );
  const ordered = inOrder(entries);
  const top = ordered.findLast(({ isInFront, leavesFocus }) => isInFront && !leavesFocus);
  return (
    <Ground value={put}>
      <Plane style={styles.fill} isCovered={!!top}>
        {children}
      </Plane>
      {ordered.map((entry) =>
        entry.leavesFocus ? (
          <View key={entry.id} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
            <Guard onFailure={entry.fail}>{entry.children}</Guard>
          </View>
        ) : (
          <Drawn key={entry.id} entry={entry} isTop={entry === top} />
        ),
      )}
    </Ground>
  );
}

/** Keeps taps off what lies below. A phone draws an empty box only if it may not collapse. */
export const TapShield = () => <View collapsable={false} style={StyleSheet.absoluteFill} />;

type PlaneProps = ViewProps & { isCovered: boolean; takesFocus?: boolean };

/** What something else can cover: then it gets neither keys nor focus, and no screen reader finds it. */
export function Plane({ isCovered, takesFocus = false, ...rest }: PlaneProps) {
  const view = useFocusGuard(isCovered, takesFocus);
  // Else a phone draws a view for it only while it is covered, and each time moves all that stands in it.
  return <View {...rest} ref={view} collapsable={false} aria-hidden={isCovered} />;
}

function Drawn({ entry, isTop }: { entry: Entry; isTop: boolean }) {
  const { id, name, isInFront, navigation, route, fail, children } = entry;
  const isNew = useFirstMoment(isInFront ? id : undefined);
  const goBack = useEffectEvent(() => entry.onBack?.());
  useEffect(() => (isTop ? onDismissKey(() => goBack()) : undefined), [isTop]);
  return (
    <Plane
      role="dialog"
      aria-modal
      id={id}
      {...(name ? { 'aria-label': name } : { 'aria-labelledby': id })}
      style={[StyleSheet.absoluteFill, !isInFront && styles.waiting]}
      isCovered={!isTop}
      takesFocus
    >
      <Below value={id}>
        <NavigationContext value={navigation}>
          <NavigationRouteContext value={route}>
            <Guard onFailure={fail}>{children}</Guard>
          </NavigationRouteContext>
        </NavigationContext>
      </Below>
      {isNew && <TapShield />}
    </Plane>
  );
}

/** Whether the screen around it is the one that the partner sees. What stands outside the navigators always is. */
export function useIsInFront() {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (changed: () => void) => {
      const stops = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, changed));
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

type Props = {
  /** For those who hear the app; unless given, its own texts, or "Loading" for a busy overlay. */
  name?: string;
  /** A busy overlay lies below every dialog. */
  isBusy?: boolean;
  /** What lies below keeps the focus and the keys, and gets the taps beside the content. */
  leavesFocus?: boolean;
  /** The phone's back button, which never reaches what lies below. */
  onBack?: () => void;
  children: ReactNode;
};

/** Covers the whole app for as long as it is drawn, and only while the screen that draws it is in front. */
export function Layer(props: Props) {
  const {
    isBusy = false,
    name = isBusy ? 'Loading' : undefined,
    leavesFocus = false,
    onBack,
    children,
  } = props;
  const put = use(Ground);
  const id = useId();
  const below = use(Below);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const isInFront = useIsInFront();
  const [failure, setFailure] = useState<Error>();
  const fail = useCallback((error: Error) => setFailure(error), []);
  const rank = isBusy ? 0 : navigation ? 1 : 2;
  useLayoutEffect(() =>
    put?.(id, { id, name, below, rank, isInFront, leavesFocus, onBack, fail, navigation, route, children }),
  );
  useLayoutEffect(() => () => put?.(id), [id, put]);
  if (failure) throw failure;
  return put ? null : <View style={StyleSheet.absoluteFill}>{children}</View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, waiting: { display: 'none' } });
