import { useEffect, useState } from 'react';
import { Pressable, StatusBar, StyleSheet, View } from 'react-native';

import { errorHandler } from '../api/failure';
import { Logo } from '../components/pictures/Logo';
import { appConfig } from '../config/appConfig';
import { colors } from '../config/colors';
import { fonts } from '../config/fonts';
import { changeFilterTabs } from '../features/home/slices/sales';
import { Text } from '../platform/Text';
import { Spinner } from '../platform/Spinner';
import { storage } from '../platform/storage';
import { useAppDispatch } from '../store';
import { SHOW_MODAL } from '../store/common/types';
import { useAction } from '../store/listen';
import { replace } from '../utils/navigation';
import { isIOS } from '../utils/platform';
import { late } from '../utils/screen';
import { connectToasts } from '../utils/toast';
import { chooseStart } from './chooseStart';

const UpdateAppPopup = late(() => import('../components/UpdateAppPopup').then((m) => m.UpdateAppPopup));

/** Shows the logo while the app finds out where the partner starts. */
export function SplashScreen() {
  const dispatch = useAppDispatch();
  const [retry, setRetry] = useState<() => void>();
  const [reason, setReason] = useState('');
  const [isSlow, setSlow] = useState(false);
  const [mustUpdate, setMustUpdate] = useState(false);

  useEffect(() => {
    // No spinner of these slices may outlive the last run.
    for (const type of ['ONBOARDING_RESET', 'KYC_RESET', 'RESET_PASSBOOK']) dispatch({ type });
    storage.set('skipWhatsAppVerification', 'false').catch(() => {});
    dispatch(changeFilterTabs());

    connectToasts(({ text1 }) => setReason(text1));
    let isOpen = true;
    const askForRetry = () =>
      new Promise<void>((resolve) =>
        setRetry(() => () => {
          setRetry(undefined);
          setReason('');
          resolve();
        }),
      );
    void chooseStart(askForRetry).then((start) => {
      if (!isOpen || !start) return;
      if (start === 'update') setMustUpdate(true);
      else replace(start.route, start.params);
    });
    const timer = setTimeout(() => setSlow(true), 2000);
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, [dispatch]);

  // What a dialog has told stays to be read after its "OK".
  useAction(SHOW_MODAL, ({ payload }) => setReason(errorHandler(payload.props.message) ?? ''));

  return (
    <View style={styles.splashContainer}>
      <StatusBar backgroundColor="#FFF" barStyle="dark-content" />
      <Logo style={styles.splashLogo} />
      {retry && (
        <View style={styles.below}>
          {!!reason && (
            <Text role="alert" style={styles.reason}>
              {reason}
            </Text>
          )}
          <Pressable accessibilityRole="button" style={styles.button} onPress={retry}>
            <Text style={styles.buttonText}>Try again</Text>
          </Pressable>
        </View>
      )}
      {isSlow && !retry && !mustUpdate && (
        <Spinner size="large" color={colors.primary} style={styles.below} />
      )}
      {mustUpdate && (
        <UpdateAppPopup
          show
          message="There is an update available! Please update to use this App."
          cancelable={false}
          storeUrl={isIOS ? appConfig.storeUrl.ios : appConfig.storeUrl.android}
          updateType="major"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  splashContainer: { flex: 1, backgroundColor: colors.white, padding: 20, justifyContent: 'center' },
  splashLogo: { width: 200, height: 60, alignSelf: 'center' },
  below: { position: 'absolute', alignSelf: 'center', alignItems: 'center', bottom: 80 },
  reason: {
    marginHorizontal: 20,
    textAlign: 'center',
    fontFamily: fonts.montserratMedium,
    fontSize: 14,
    color: colors.textColor,
  },
  button: { paddingVertical: 14, paddingHorizontal: 32 },
  buttonText: { fontFamily: fonts.montserratSemiBold, fontSize: 16, color: colors.accent },
});
