import { useEffect, useState } from 'react';
import { Pressable, StatusBar, StyleSheet, View } from 'react-native';

import { Logo } from '../components/pictures/Logo';
import { UpdateAppPopup } from '../components/UpdateAppPopup';
import { appConfig } from '../config/appConfig';
import { colors } from '../config/colors';
import { fonts } from '../config/fonts';
import { styles } from '../config/startStyles';
import { changeFilterTabs } from '../features/home/slices/sales';
import { Text } from '../platform/Text';
import { storage } from '../platform/storage';
import { useAppDispatch } from '../store';
import { replace } from '../utils/navigation';
import { isIOS } from '../utils/platform';
import { chooseStart } from './chooseStart';

/** Shows the logo while the app finds out where the partner starts. */
export function SplashScreen() {
  const dispatch = useAppDispatch();
  const [retry, setRetry] = useState<() => void>();
  const [mustUpdate, setMustUpdate] = useState(false);

  useEffect(() => {
    // No spinner of these slices may outlive the last run.
    for (const type of ['ONBOARDING_RESET', 'KYC_RESET', 'RESET_PASSBOOK']) dispatch({ type });
    storage.set('skipWhatsAppVerification', 'false').catch(() => {});
    dispatch(changeFilterTabs());

    let isOpen = true;
    const askForRetry = () =>
      new Promise<void>((resolve) =>
        setRetry(() => () => {
          setRetry(undefined);
          resolve();
        }),
      );
    void chooseStart(askForRetry).then((start) => {
      if (!isOpen || !start) return;
      if (start === 'update') setMustUpdate(true);
      else replace(start.route, start.params);
    });
    return () => {
      isOpen = false;
    };
  }, [dispatch]);

  return (
    <View style={styles.splashContainer}>
      <StatusBar backgroundColor="#FFF" barStyle="dark-content" />
      <Logo style={styles.splashLogo} />
      {retry && (
        <Pressable accessibilityRole="button" style={own.button} onPress={retry}>
          <Text style={own.buttonText}>Try again</Text>
        </Pressable>
      )}
      <UpdateAppPopup
        show={mustUpdate}
        message="There is an update available! Please update to use this App."
        cancelable={false}
        storeUrl={isIOS ? appConfig.storeUrl.ios : appConfig.storeUrl.android}
        updateType="major"
      />
    </View>
  );
}

const own = StyleSheet.create({
  button: {
    position: 'absolute',
    alignSelf: 'center',
    bottom: 80,
    paddingVertical: 14,
    paddingHorizontal: 32,
  },
  buttonText: { fontFamily: fonts.montserratSemiBold, fontSize: 16, color: colors.accent },
});
