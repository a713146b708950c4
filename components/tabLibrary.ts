// Always loaded late, and from here: what two pieces of code take for themselves would join the first download.
export { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
export { TabBar } from 'react-native-tab-view';
export { TabPages } from './TabPages';
