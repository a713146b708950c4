import { useEffect, useState } from 'react';

import { useSubmit } from '../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../components/kit/ZVActivityIndicator';
import { Events } from '../../config/events';
import { reportEvent } from '../../services/reportEvent';
import { useAppDispatch, useAppSelector } from '../../store';
import { useAction } from '../../store/listen';
import { navigate } from '../../utils/navigation';
import { readRows } from '../../utils/rows';
import { late } from '../../utils/screen';
import { getLoyaltyConsent, getLoyaltyStatus } from '../rewards/actions/loyalty';
import type { ContestPayoutItem } from '../rewards/slices/contest';
import { getAddsCarousal } from './actions/sales';
import { DealsBanner } from './carousel/DealsBanner';
import { TopAdsBanner, TopAdsPlace } from './carousel/TopAdsBanner';
import { makeDeals } from './deals';
import { PopUp } from './PopUp';

const LoyaltyConsent = late(() => import('./popups/LoyaltyConsent').then((m) => m.LoyaltyConsent));

/** The offers at the top, until the partner closes them. Those of an earlier visit stay until new ones are there. */
export const TopAds = () => {
  const dispatch = useAppDispatch();
  const latest = useAppSelector((state) => state.app.sales.addsCarousalData);
  const [shown, setShown] = useState(latest);
  const [isComing, setComing] = useState(true);
  const [isShowBannerAds, setShowBannerAds] = useState(true);
  useEffect(() => void dispatch(getAddsCarousal()).then(() => setComing(false)), [dispatch]);
  if (latest && latest !== shown) setShown(latest);
  if (!shown && isComing) return <TopAdsPlace />;
  return isShowBannerAds && <TopAdsBanner data={shown} hide={() => setShowBannerAds(false)} />;
};

function openLoyalty() {
  navigate('LoyaltyScreen');
  reportEvent(Events.LOYALTY_DEALS_AND_DISCOUNT_HOME);
}

/** The tab's own banners. That of the loyalty programme first asks a partner who hasn't joined it to do so. */
export const Deals = () => {
  const dispatch = useAppDispatch();
  const [contests, setContests] = useState<ContestPayoutItem[]>([]);
  const [isInvited, setInvited] = useState(false);
  useAction('GET_CONTEST_PAYOUTS_SUCCESS', ({ payload }) => setContests(readRows(payload?.contest_payouts)));

  const { submit: enter, isSubmitting: isEntering } = useSubmit(async () => {
    const status = await dispatch(getLoyaltyStatus());
    if (status?.loyality_registration) openLoyalty();
    else if (status) setInvited(true);
  });
  const { submit: join, isSubmitting: isJoining } = useSubmit(async () => {
    reportEvent(Events.LOYALTY_TRIGGER);
    if ((await dispatch(getLoyaltyConsent())) === undefined) return;
    setInvited(false);
    openLoyalty();
  });
  return (
    <>
      <DealsBanner data={makeDeals(enter, contests)} />
      <PopUp isOpen={isInvited} close={() => setInvited(false)}>
        {(isVisible) => (
          <LoyaltyConsent
            isVisible={isVisible}
            isJoining={isJoining}
            onPress={join}
            closeModal={() => {
              setInvited(false);
              reportEvent(Events.LOYALTY_TRIGGER_CANCEL);
            }}
          />
        )}
      </PopUp>
      <ZVActivityIndicator isLoading={isEntering} />
    </>
  );
};
