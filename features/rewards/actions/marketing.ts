import { request } from '../../../api/request';
import { marketingApiRouter } from '../../../api/router';
import type { Thunk } from '../../../store';
import { sessionNumber } from '../../../store/session';
import { pause } from '../../../utils/pause';
import type { CollateralItem, MarketingFilters, RenderedPoster } from '../slices/marketing';

/** The body of the calls that the service passes on to another one. */
export type MarketingRequestEnvelope<Body extends object = object> = { body: Body; type: 'POST' };

/** Every reply of the service can be a refusal, with or without a reason. */
type Reply<Data = unknown> = { status?: string; errors?: unknown[]; data?: Data };

const refusalOf =
  (text: string | true = true) =>
  ({ status, errors }: Reply) => {
    if (status !== 'failure') return undefined;
    const reason = Array.isArray(errors) && errors[0];
    return typeof reason === 'string' && reason ? reason : text;
  };

/** The categories, tags and languages to choose posters by. */
export const getListTag = (envelope: MarketingRequestEnvelope) =>
  request({
    start: 'MARKETING_COLLATERALTYPE_PROCESS',
    call: () => marketingApiRouter<Reply<MarketingFilters>>('getListTag', envelope),
    refusal: refusalOf(),
    success: 'MARKETING_COLLATERALTYPE_SUCCESS',
  });

type PosterChoice = Record<'collateralTypeID' | 'tagID' | 'languageID', number | string>;

/** Of several choices only the newest counts. */
export const getCollateralList = (envelope: MarketingRequestEnvelope<PosterChoice>) =>
  request({
    start: 'MARKETING_COLLATERAL_PROCESS',
    call: () => marketingApiRouter<Reply<{ data?: CollateralItem[] }>>('getCollateral', envelope),
    refusal: refusalOf(),
    success: 'MARKETING_COLLATERAL_SUCCESS',
    newestOf: 'posters',
    nullMeans: {},
  });

export const resetCollateralList = () => ({ type: 'MARKETING_COLLATERAL_RESET' });

export const setCategoryIndex =
  (payload: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    const session = sessionNumber();
    dispatch({ type: 'CATEGORY_INDEX_PROCESS' });
    await pause(100);
    if (session === sessionNumber()) dispatch({ type: 'CATEGORY_INDEX_SET', payload });
  };
export const setTabIndex = (payload: number) => ({ type: 'TAB_INDEX_SET', payload });

/** The posters that the partner has put his name on. */
export const personalizeMarketingList = (body: { id?: string; pageNo: number; pageSize: number }) =>
  request({
    start: 'MARKETING_PERSONALIZE_MARKETING_PROCESS',
    call: () => marketingApiRouter<Reply<{ result?: CollateralItem[] }>>('personalizeMarketing', body),
    refusal: refusalOf(),
    success: 'MARKETING_PERSONALIZE_MARKETING_SUCCESS',
    newestOf: 'posters',
    nullMeans: {},
  });

/** Records a poster with the partner's name among his own. */
export const personalizeSaveApi = (body: object) =>
  request({
    start: 'MARKETING_PERSONALIZE_SAVE_PROCESS',
    call: () => marketingApiRouter<Reply>('personalizeMarketingSave', body),
    nullMeans: {},
    refusal: refusalOf(),
    success: 'MARKETING_PERSONALIZE_SAVE_SUCCESS',
  });

type PosterText = {
  name: string;
  phoneNumber: string;
  collateralID: number | string;
  languageID: number | string;
  type: 2;
};
type PosterEnvelope = MarketingRequestEnvelope<PosterText>;

const render = (envelope: PosterEnvelope) =>
  marketingApiRouter<Reply<RenderedPoster>>('saveCollateralDownlaod', envelope);

/** Draws a poster with the partner's name while he edits it. */
export const saveDownload = (envelope: PosterEnvelope) =>
  request({
    start: 'MARKETING_SAVEDOWNLOAD_PROCESS',
    call: () => render(envelope),
    refusal: refusalOf('Please try again after sometime'),
    success: 'MARKETING_SAVEDOWNLOAD_SUCCESS',
  });

/** Draws one of his own posters again, to be saved or shared. */
export const saveEditDownload = (envelope: PosterEnvelope) =>
  request({
    start: 'MARKETING_SAVEDOWNLOAD_PROCESS',
    call: () => render(envelope),
    refusal: refusalOf('Please try after sometime, server not respond '),
    failure: () => ({ type: 'MARKETING_SAVEDOWNLOAD_ERRORPER' }),
    success: 'MARKETING_SAVEDOWNLOAD_SUCCESSPER',
  });

export const shareImage = (envelope: MarketingRequestEnvelope) =>
  request({
    start: 'MARKETING_SHAREIMAGE_PROCESS',
    call: () => marketingApiRouter<Reply>('shareImage', envelope),
    refusal: refusalOf(),
    success: 'MARKETING_SHAREIMAGE_SUCCESS',
  });
