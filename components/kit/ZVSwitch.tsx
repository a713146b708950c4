import { Switch, type SwitchProps } from 'react-native';

import { colors } from '../../config/colors';

/** A browser would give the thumb of a switch that is on a colour of its own. */
const browserThumb: object = { activeThumbColor: colors.white };

export const ZVSwitch = (props: SwitchProps) => (
  <Switch
    trackColor={{ true: colors.primary, false: '#AAAAAA' }}
    thumbColor={colors.white}
    {...browserThumb}
    {...props}
  />
);
