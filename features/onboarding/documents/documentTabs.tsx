import {
  createNavigatorFactory,
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DocumentBar } from './DocumentBar';
import type { DocumentRoute } from './documents';

type Props = {
  /** All documents are handed in. What the partner has typed and not sent then comes to the front. */
  isDone: boolean;
  /** Hears whether a tab holds such a thing. */
  onEditing: (isEditing: boolean) => void;
  children: ReactNode;
};

/** Shows one tab at a time. One that has been opened stays as the partner left it; back leads to the one before it. */
function Navigator({ isDone, onEditing, children }: Props) {
  const { state, navigation, descriptors, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    Record<string, () => void>,
    { isEditing?: boolean },
    Record<string, never>
  >(TabRouter, { children, backBehavior: 'order' });
  const open = state.routes[state.index].key;
  const unsent = state.routes.filter(({ key }) => descriptors[key].options.isEditing);
  const isEditing = unsent.length > 0;
  useEffect(() => onEditing(isEditing), [isEditing, onEditing]);
  const showUnsent = useEffectEvent(() => {
    if (isEditing && !descriptors[open].options.isEditing) navigation.navigate(unsent[0].name);
  });
  useEffect(() => {
    if (isDone) showUnsent();
  }, [isDone]);
  const [opened, setOpened] = useState([open]);
  if (!opened.includes(open)) setOpened([...opened, open]);
  return render(
    <>
      <DocumentBar openIndex={state.index} onPress={(route) => navigation.navigate(route)} />
      {opened.map((key) => (
        <View key={key} style={key === open ? styles.open : styles.hidden}>
          {descriptors[key].render()}
        </View>
      ))}
    </>,
  );
}

type Tabs = {
  Navigator: ComponentType<Props>;
  Screen: ComponentType<{ name: DocumentRoute; component: ComponentType }>;
};
// The library of the app's other tabs would become part of the first download.
export const Tab: Tabs = createNavigatorFactory(Navigator)();

const styles = StyleSheet.create({ open: { flex: 1 }, hidden: { display: 'none' } });
