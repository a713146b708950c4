import { useEffect, useState } from 'react';

import { useAppDispatch } from '../../store';
import { partner } from '../../store/partner';
import { useAction } from '../../store/listen';
import { late } from '../../utils/screen';
import { getActiveSurvey, getCampaignSurvey } from './actions/survey';
import { PopUp } from './PopUp';

const SurveyPopUp = late(() => import('./popups/SurveyPopUp').then((m) => m.SurveyPopUp));
const CampaignPopUp = late(() => import('./popups/CampaignPopUp').then((m) => m.CampaignPopUp));

/** What may wait for the partner when he comes in: a survey first, then a campaign. */
export function EntryPopUps() {
  const dispatch = useAppDispatch();
  const [isSurveyOpen, setSurveyOpen] = useState(false);
  const [isCampaignOpen, setCampaignOpen] = useState(false);
  useEffect(() => {
    const { executive_code } = partner() ?? {};
    const surveyAnswered = dispatch(getActiveSurvey({ executive_code })).then((survey) =>
      setSurveyOpen(!!survey?.survey_id && !!survey.questions?.length),
    );
    void dispatch(getCampaignSurvey({ executive_code })).then(async (campaign) => {
      await surveyAnswered;
      setCampaignOpen(!!campaign?.Image);
    });
  }, [dispatch]);
  const closeSurvey = () => setSurveyOpen(false);
  const closeCampaign = () => setCampaignOpen(false);
  useAction('SUBMIT_SURVEY_SUCCESS', closeSurvey);
  return (
    <>
      <PopUp isOpen={isSurveyOpen} close={closeSurvey}>
        {(isShown) => <SurveyPopUp show={isShown} hide={closeSurvey} />}
      </PopUp>
      <PopUp isOpen={isCampaignOpen} close={closeCampaign}>
        {(isShown) => <CampaignPopUp show={isShown} hide={closeCampaign} />}
      </PopUp>
    </>
  );
}
