import { useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { ProgressStep, ProgressSteps } from '../../components/header/ProgressSteps';
import { ZVNavHeader } from '../../components/header/ZVNavHeader';
import { ZVActivityIndicator } from '../../components/kit/ZVActivityIndicator';
import { colors } from '../../config/colors';
import { KeyboardScroll, type ScrollHandle } from '../../platform/KeyboardScroll';
import { store, useAppSelector } from '../../store';
import { replace } from '../../utils/navigation';
import { setTokenInStore } from '../auth/slices/user';
import { NewKycBankDetail } from './steps/NewKycBankDetail';
import { RegistrationComplete } from './steps/RegistrationComplete';
import { StartEarning } from './steps/StartEarning';

const REGISTRATION = 0;
const BANK_DETAILS = 1;
const START_EARNING = 2;

/** Nothing for somebody who has an account but isn't signed in to it. */
function findStep() {
  const { user, onBoarding } = store.getState().app;
  const { regData } = onBoarding;
  if (regData && !regData.email) return REGISTRATION;
  const partner = user.auth.data?.user;
  if (!partner) return undefined;
  return partner.is_non_insurance ? START_EARNING : BANK_DETAILS;
}

/** Leads a new partner from his registration to his first sale. */
export function OnBoardingUser() {
  const [step, setStep] = useState(findStep);
  const isRequesting = useAppSelector((state) => state.app.onKyc.isRequesting);
  const page = useRef<ScrollHandle>(null);

  useEffect(() => {
    if (step !== undefined) return;
    // Who signs up with the number of an account has proven that it is his.
    const { regData } = store.getState().app.onBoarding;
    if (regData?.email && regData.token) store.dispatch(setTokenInStore(regData.token));
    replace('splash');
  }, [step]);
  if (step === undefined) return null;

  const toTop = () => page.current?.scrollTo({ y: 0, animated: true });
  const goTo = (next: number) => {
    setStep(next);
    page.current?.scrollTo({ y: 0, animated: false });
  };
  return (
    <View style={styles.screen}>
      <StatusBar backgroundColor={colors.white} barStyle="dark-content" />
      <ZVNavHeader hideLogout={false} logoutWithoutUpdatingZVbackend={step === REGISTRATION} />
      <KeyboardScroll
        ref={(view) => void (page.current = view)}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <ZVActivityIndicator isLoading={isRequesting} />
        <View style={styles.page}>
          <ProgressSteps activeStep={step} topOffset={16} marginBottom={36}>
            <ProgressStep labelValue="Registration" scrollable={false}>
              <RegistrationComplete next={() => goTo(BANK_DETAILS)} />
            </ProgressStep>
            <ProgressStep labelValue="Bank Details" scrollable={false}>
              <NewKycBankDetail next={() => goTo(START_EARNING)} toTop={toTop} />
            </ProgressStep>
            <ProgressStep labelValue="Start Earning" scrollable={false}>
              <StartEarning />
            </ProgressStep>
          </ProgressSteps>
        </View>
      </KeyboardScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { paddingHorizontal: 20, paddingBottom: 24 },
});
