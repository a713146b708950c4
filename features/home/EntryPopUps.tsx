import { useEffect, useState } from 'react';

import { store, useAppDispatch } from '../../store';
import { screen } from '../../utils/screen';
import { getCampaignSurvey } from './actions/survey';
import { PopUp } from './PopUp';

const CampaignPopUp = screen(() => import('./CampaignPopUp').then((m) => m.CampaignPopUp));

/** What may wait for the partner when he comes in: a survey first, then a campaign. */
export function EntryPopUps() {
  const dispatch = useAppDispatch();
  const [isCampaignOpen, setCampaignOpen] = useState(false);
  useEffect(() => {
    const { executive_code } = store.getState().app.user.auth.data?.user ?? {};
    void dispatch(getCampaignSurvey({ executive_code })).then((campaign) =>
      setCampaignOpen(!!campaign?.Image),
    );
  }, [dispatch]);
  return (
    <>
      <PopUp isOpen={isCampaignOpen}>
        <CampaignPopUp show={isCampaignOpen} hide={() => setCampaignOpen(false)} />
      </PopUp>
    </>
  );
}
