import { useEffect } from 'react';
import { StatusBar } from 'react-native';

import { GetAmsUserDetails } from '../features/account/actions/ams';
import { GetBankDetails, GetUserDetails } from '../features/account/actions/profile';
import { executiveReset } from '../features/auth/slices/user';
import { fetchUserConsentStatus, partnerRerewal, POS_DOCUMENTS } from '../features/home/actions/feature';
import { fetchNotification } from '../services/common';
import { updateDeviceInfoOnBackend } from '../services/device';
import { useTappedNotification } from '../services/notifications';
import { store, useAppDispatch } from '../store';
import { DrawerNavigator } from './DrawerNavigator';

/** The first signed-in screen: it fetches what many screens share, and stays under all that open on top of it. */
export function HomeScreen() {
  const dispatch = useAppDispatch();
  useTappedNotification();
  useEffect(() => {
    const { executive, executive_code } = store.getState().app.user.auth.data?.user ?? {};
    void dispatch(fetchUserConsentStatus(POS_DOCUMENTS));
    void dispatch(GetUserDetails());
    void dispatch(GetAmsUserDetails());
    void dispatch(GetBankDetails(executive));
    void dispatch(fetchNotification({ isBackground: true }));
    void dispatch(partnerRerewal(executive_code));
    dispatch(executiveReset());
    void updateDeviceInfoOnBackend(true);
  }, [dispatch]);
  return (
    <>
      <StatusBar backgroundColor="#FFF" barStyle="dark-content" />
      <DrawerNavigator />
    </>
  );
}
