import type { Thunk } from '../../../store';
import type { RootRoute } from '../../../utils/navigation';
import { GetBankDetails } from '../../account/actions/profile';
import { hasBankDetails } from '../../account/slices/profile';
import type { ProfileUser } from '../slices/user';
import { getQuestionnair } from './questionnair';

export type Start = { route: RootRoute; params?: object };

/** Runs a request that the way depends on. The splash screen offers another try after a failure. */
export type Ask = <Reply>(step: () => Promise<Reply | undefined>) => Promise<Reply | undefined>;
const once: Ask = (step) => step();

const isCertified = ({ pos_certified, pos_life_certified, is_non_insurance }: ProfileUser) =>
  pos_certified !== '0' || pos_life_certified === true || is_non_insurance === true;

/** The onboarding. It begins with a questionnaire if there is one, but for who has yet to register his e-mail. */
export const startOnboarding =
  (ask = once): Thunk<Promise<Start | undefined>> =>
  async (dispatch, getState) => {
    if (!getState().app.onBoarding.regData?.email) return { route: 'KycAuth', params: {} };
    const reply = await ask(() => dispatch(getQuestionnair()));
    return reply && { route: 'KycAuth', params: reply.questions ? { screen: 'Questionnair' } : {} };
  };

/** Where a signed-in partner begins. Gives nothing when that can't be found out. */
export const startOfPartner =
  (partner: ProfileUser, ask = once): Thunk<Promise<Start | undefined>> =>
  async (dispatch) => {
    if (isCertified(partner)) return { route: 'App' };
    const bank = await ask(() => dispatch(GetBankDetails(partner.executive)));
    if (!bank) return undefined;
    return hasBankDetails(bank) ? { route: 'App' } : dispatch(startOnboarding(ask));
  };
