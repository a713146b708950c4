import {
  type ComponentProps,
  type ComponentType,
  type JSX,
  type ReactNode,
  useLayoutEffect,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../config/colors';
import { Spinner } from '../platform/Spinner';

type PropsOf<Given extends ComponentType<any>> = JSX.LibraryManagedAttributes<Given, ComponentProps<Given>>;

/**
 * A component whose code loads when it is first drawn; until then it shows `waiting`. React's own `lazy` keeps what has
 * loaded back for 300 ms and remembers a failed load for good. Here a component that is drawn anew tries again.
 */
export function late<Given extends ComponentType<any>>(
  load: () => Promise<Given>,
  waiting: (props: PropsOf<Given>) => ReactNode = () => null,
  known: () => Given | undefined = () => undefined,
) {
  let Loaded: ComponentType<any> | undefined;
  const fetch = async () => {
    Loaded ??= await load();
  };
  function Late(props: PropsOf<Given>) {
    Loaded ??= known();
    const [, setLoaded] = useState(false);
    const [failure, setFailure] = useState<{ error: unknown }>();
    useLayoutEffect(() => {
      if (!Loaded)
        fetch().then(
          () => setLoaded(true),
          (error) => setFailure({ error }),
        );
    }, []);
    if (failure) throw failure.error;
    return Loaded ? <Loaded {...props} /> : waiting(props);
  }
  /** Loads the code ahead; the component then shows at once. */
  Late.load = fetch;
  return Late;
}

const spinner = () => (
  <View style={styles.middle}>
    <Spinner size="large" color={colors.primary} />
  </View>
);

/** A screen whose code loads when it is first opened. */
export const screen = <Given extends ComponentType<any>>(load: () => Promise<Given>) => late(load, spinner);

/** The screens of a room, each by its name. They load together: after the first one, or `load`, all open at once. */
export function screensOf<Screens extends Record<string, ComponentType<any>>>(load: () => Promise<Screens>) {
  let room: Screens | undefined;
  const fetch = async () => (room ??= await load());
  const open = (name: keyof Screens) =>
    late(
      () => fetch().then((screens) => screens[name]),
      spinner,
      () => room?.[name],
    );
  return Object.assign(open, { load: fetch });
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
