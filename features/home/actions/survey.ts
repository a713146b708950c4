import { request } from '../../../api/request';
import { ruvokApiRouter } from '../../../api/router';
import { actionCompaignLoading, actionSurveyLoading, type Campaign, type Survey } from '../slices/survey';

type Partner = { executive_code: string | undefined };

export const getActiveSurvey = ({ executive_code }: Partner) =>
  request({
    start: 'GET_SURVEY_PROCESS',
    call: () => ruvokApiRouter<Survey>('getSurvey', {}, { executive_code }),
    success: 'GET_SURVEY_SUCCESS',
    isBackground: true,
  });

export const getCampaignSurvey = ({ executive_code }: Partner) =>
  request({
    start: 'GET_CAMPAIGN_PROCESS',
    call: () => ruvokApiRouter<Campaign>('Campaign', {}, { executive_code }),
    success: 'GET_CAMPAIGN_SUCCESS',
    isBackground: true,
  });

/** `param` holds the answers by question, the `survey_id` and `source` 2. */
export const submitSurvey = ({ executive_code, param }: Partner & { param: object }) =>
  request({
    start: actionSurveyLoading(),
    call: () => ruvokApiRouter('submitSurvey', param, { executive_code }),
    success: () => ({ type: 'SUBMIT_SURVEY_SUCCESS' }),
    ignoresReply: true,
  });

/** Reports whether the partner opened the advertised page. */
export const submitCampaign = ({
  executive_code,
  viewStatus,
  image_id,
}: Partner & { viewStatus: boolean; image_id: Campaign['Image_id'] }) =>
  request({
    start: actionCompaignLoading(),
    call: () => ruvokApiRouter('CampaignView', {}, { executive_code, viewStatus, image_id }),
    success: () => ({ type: 'SUBMIT_CAMPAIGN_SUCCESS' }),
    ignoresReply: true,
    isBackground: true,
  });
