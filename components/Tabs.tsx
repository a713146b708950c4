import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { TabBar } from 'react-native-tab-view';

import { onBackButton } from '../platform/backButton';
import { late } from '../utils/screen';
import type { TabPages } from './TabPages';

/** Pages side by side, changed by swiping. Only a few screens need the library: it loads with the first of them. */
export const Tabs = late(() => import('./tabLibrary').then((m) => m.TabPages)) as typeof TabPages;
/** The titles above the pages, for `renderTabBar`. */
export const TabStrip = late(() => import('./tabLibrary').then((m) => m.TabBar)) as typeof TabBar;

/** The back button leads to the first page before it leaves the screen. */
export const useBackToFirst = (index: number, goTo: (index: number) => void) =>
  useFocusEffect(useCallback(() => (index > 0 ? onBackButton(() => goTo(0)) : undefined), [index, goTo]));
