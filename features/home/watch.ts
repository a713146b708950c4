import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';

import { useAppDispatch, useAppSelector } from '../../store';
import { hideModal, navigateFromHomeClear, showModal } from '../../store/common/plain';
import { navigate } from '../../utils/navigation';
import { isIOS } from '../../utils/platform';
import type { ConsentStatus } from './slices/feature';
import { useTurn } from '../../components/turn';

/** Opens what another screen has left for the home tab to open, on top of a tapped notification. */
export function useDeferredJump() {
  const dispatch = useAppDispatch();
  const isNotificationTapped = useAppSelector((state) => state.common.isNotificationClicked);
  const { screenName, param } = useAppSelector((state) => state.common.navigateTo);
  useEffect(() => {
    if (!screenName || isNotificationTapped) return;
    // A moment later the navigators around the home tab are ready too.
    const timer = setTimeout(() => {
      dispatch(navigateFromHomeClear());
      navigate(screenName, param ?? undefined);
    });
    return () => clearTimeout(timer);
  }, [dispatch, isNotificationTapped, param, screenName]);
}

const CONSENT = 'POSCONSENT';

/** The second entry decides: the partner's agreement to the terms. */
const isConsentMissing = (status?: ConsentStatus) =>
  !!status?.consent_details && !status.consent_details[1]?.is_accepted;

/**
 * Asks for the partner's consent for as long as it is missing: with each answer of the server and each return to the
 * home tab, half a second later and never over another dialog. A consent that arrives meanwhile closes the question.
 */
export function useConsentCheck() {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => state.app.feature.fetch_user_consent.data);
  const openDialog = useAppSelector(({ common: { modal } }) => (modal.props.show ? modal.type : null));
  const isFocused = useIsFocused();
  const occasion = useMemo(() => ({ status, isFocused }), [status, isFocused]);
  const [asked, setAsked] = useState<object>();
  // The dialog itself asks the server again: that answer is no reason to open it once more.
  if (openDialog === CONSENT && asked !== occasion) setAsked(occasion);
  const isDue = !isIOS && isFocused && !openDialog && isConsentMissing(status) && asked !== occasion;
  const isItsTurn = useTurn(isDue || openDialog === CONSENT);
  const isAnswered = openDialog === CONSENT && !!status?.consent_details?.[1]?.is_accepted;
  useEffect(() => {
    if (isAnswered) dispatch(hideModal(CONSENT, { show: false }));
  }, [dispatch, isAnswered]);
  useEffect(() => {
    if (!isDue || !isItsTurn) return;
    const timer = setTimeout(() => dispatch(showModal(CONSENT, { show: true })), 500);
    return () => clearTimeout(timer);
  }, [dispatch, isDue, isItsTurn]);
}
