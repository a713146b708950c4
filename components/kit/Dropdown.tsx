import { View } from 'react-native';

import { late } from '../../utils/screen';

/** A field with a list of choices. The library is heavy, so its code loads with the first field that is shown. */
export const Dropdown = late(
  () => import('react-native-element-dropdown').then((m) => m.Dropdown),
  ({ style }) => <View style={style} />,
);
