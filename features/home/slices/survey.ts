import { tableReducer } from '../../../store/reducer';

export type SurveyQuestion = {
  id: number | string;
  question_name?: string;
  /** 1 radio buttons, 2 dropdown, 3 number on a slider, 4 check boxes, 5 free text. */
  question_type?: number;
  question_choice?: { choices?: (string | number)[]; range?: [number | string, number | string] } | null;
};
/** An empty record when there is no survey for the partner. */
export type Survey = {
  survey_id?: number | string;
  survey_title?: string;
  is_mandatory?: boolean;
  questions?: SurveyQuestion[];
};
/** `Image` is the picture's address, `View` the page that it advertises. */
export type Campaign = { Image?: string | null; Image_id?: number | string; View?: string | null };

type SurveyState = {
  type: string | null;
  activeSurveys: Survey | null;
  activeCampaign: Campaign | null;
  /** The partner's answer is on its way. */
  loading: boolean;
};

const initial: SurveyState = { type: null, activeSurveys: null, activeCampaign: null, loading: false };

export const surveyReducer = tableReducer<SurveyState>(initial, {
  GET_SURVEY_PROCESS: {},
  GET_SURVEY_SUCCESS: (_, activeSurveys) => ({ activeSurveys }),
  GET_CAMPAIGN_PROCESS: {},
  GET_CAMPAIGN_SUCCESS: (_, activeCampaign) => ({ activeCampaign }),
  SURVEY_LOADING: (_, { loading }) => ({ loading }),
  CAMPAIGN_LOADING: (_, { loading }) => ({ loading }),
  SUBMIT_SURVEY_SUCCESS: { loading: false },
  SUBMIT_CAMPAIGN_SUCCESS: { loading: false },
  SURVEY_FAILED: { loading: false },
  CAMPAIGN_FAILED: { loading: false },
});

export const actionSurveyLoading = () => ({ type: 'SURVEY_LOADING', payload: { loading: true } });
export const actionCompaignLoading = () => ({ type: 'CAMPAIGN_LOADING', payload: { loading: true } });
