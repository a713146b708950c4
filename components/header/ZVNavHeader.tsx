import { StyleSheet, View } from 'react-native';

import { appConfig } from '../../config/appConfig';
import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { logout } from '../../services/logout';
import { call } from '../../utils/links';
import { replace } from '../../utils/navigation';
import { Logo } from '../pictures/Logo';
import { HeaderButton } from './HeaderButton';

type Props = {
  hideLogout?: boolean;
  showHome?: boolean;
  /** Leaves without telling the backend that this phone no longer gets push messages. */
  logoutWithoutUpdatingZVbackend?: boolean;
};

/** The logo bar of the screens before and beside the signed-in home. */
export const ZVNavHeader = ({ hideLogout = true, showHome, logoutWithoutUpdatingZVbackend }: Props) => (
  <View style={styles.bar}>
    <Logo width={130} height={39} />
    <View style={styles.buttons}>
      {showHome && <HeaderButton icon="home" label="Home" onPress={() => replace('App')} />}
      <HeaderButton icon="call" label="Call support" onPress={() => void call(appConfig.tollFree)} />
      {!hideLogout && (
        <HeaderButton
          icon="logout"
          label="Log out"
          onPress={() => void logout({ tokenIsDead: logoutWithoutUpdatingZVbackend })}
        />
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingLeft: 16,
    paddingRight: 6,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  buttons: { flexDirection: 'row' },
});
