import { useEffect } from 'react';
import { StatusBar } from 'react-native';

import { loadListCode } from '../components/list/PagedList';
import { GetAmsUserDetails } from '../features/account/actions/ams';
import { GetBankDetails, GetUserDetails } from '../features/account/actions/profile';
import { executiveReset } from '../features/auth/slices/user';
import { fetchUserConsentStatus, partnerRerewal, POS_DOCUMENTS } from '../features/home/actions/feature';
import { removeOldFiles } from '../platform/files';
import { fetchNotification } from '../services/common';
import { updateDeviceInfoOnBackend } from '../services/device';
import { useTappedNotification } from '../services/notifications';
import { useAppDispatch } from '../store';
import { partner } from '../store/partner';
import { DrawerNavigator } from './DrawerNavigator';
import { notifications, transactions } from './rooms';

/** The partner opens these most. With their code here he waits for the rows only; a failure shows when he opens one. */
const loadLists = () =>
  Promise.all([transactions.load(), notifications.load(), loadListCode()]).catch(() => {});

/** The first signed-in screen: it fetches what many screens share, and stays under all that open on top of it. */
export function HomeScreen() {
  const dispatch = useAppDispatch();
  useTappedNotification();
  useEffect(() => {
    const { executive, executive_code } = partner() ?? {};
    const answers = [
      dispatch(fetchUserConsentStatus(POS_DOCUMENTS)),
      dispatch(GetUserDetails()),
      dispatch(GetAmsUserDetails()),
      dispatch(GetBankDetails(executive)),
      dispatch(fetchNotification({ isBackground: true })),
      dispatch(partnerRerewal(executive_code)),
    ];
    dispatch(executiveReset());
    void Promise.all(answers).then(loadLists);
    void updateDeviceInfoOnBackend(true);
    removeOldFiles();
  }, [dispatch]);
  return (
    <>
      <StatusBar backgroundColor="#FFF" barStyle="dark-content" />
      <DrawerNavigator />
    </>
  );
}
