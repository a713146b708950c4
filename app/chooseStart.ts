import { GetBankDetails } from '../features/account/actions/profile';
import { appUpdate } from '../features/auth/actions/appUpdate';
import { getQuestionnair } from '../features/auth/actions/questionnair';
import { doLoginWithPrevToken } from '../features/auth/actions/user';
import { setTokenInStore, type ProfileUser } from '../features/auth/slices/user';
import { storage } from '../platform/storage';
import { store } from '../store';
import type { RootRoute } from '../utils/navigation';
import { pause } from '../utils/pause';

export type Start = { route: RootRoute; params?: object } | 'update';

/** Holds the start until the partner asks for another try. */
type Retry = () => Promise<void>;

/** Repeats a step that the start can't do without. A session that ended meanwhile ends the start too. */
async function insist<Reply>(
  step: () => Promise<Reply | undefined>,
  retry: Retry,
): Promise<Reply | undefined> {
  for (;;) {
    const reply = await step();
    if (reply !== undefined || !store.getState().app.user.auth.data) return reply;
    await retry();
  }
}

const isCertified = ({ pos_certified, pos_life_certified, is_non_insurance }: ProfileUser) =>
  pos_certified !== '0' || pos_life_certified === true || is_non_insurance === true;

async function chooseByRecords(retry: Retry): Promise<RootRoute | undefined> {
  const { user, onBoarding } = store.getState().app;
  const { regData } = onBoarding;
  const token = user.auth.data?.token;
  const intro = await storage.get('userIntro').catch(() => undefined);
  await pause(200);
  if (intro !== 'IntroComplete') return 'Intro';
  if (!regData) return 'Auth';
  if (regData.email && token) {
    store.dispatch(setTokenInStore(token));
    const partner = await insist(() => store.dispatch(doLoginWithPrevToken()), retry);
    if (!partner) return undefined;
    return partner.executive && partner.is_non_insurance ? 'App' : 'KycAuth';
  }
  return regData.is_active && regData.email === null ? 'KycAuth' : 'Auth';
}

async function chooseOnboarding(retry: Retry): Promise<Start | undefined> {
  const reply = await questionnaire(retry);
  if (!reply) return undefined;
  const hasEmail = Boolean(store.getState().app.onBoarding.regData?.email);
  return { route: 'KycAuth', params: reply.questions && hasEmail ? { screen: 'Questionnair' } : {} };
}

async function questionnaire(retry: Retry) {
  for (;;) {
    const before = store.getState().app.onBoarding.regData;
    const reply = await store.dispatch(getQuestionnair());
    if (reply || store.getState().app.onBoarding.regData !== before) return reply;
    await retry();
  }
}

/**
 * Finds where the partner starts: the intro, the sign-in, the onboarding or the signed-in app. Gives nothing when
 * the session ended on the way, since the logout then leads to the sign-in by itself.
 */
export async function chooseStart(retry: Retry): Promise<Start | undefined> {
  const chosen = await chooseByRecords(retry);
  if (!chosen) return undefined;
  if (await store.dispatch(appUpdate())) return 'update';

  const partner = store.getState().app.user.auth.data?.user;
  if (!partner) return chosen === 'KycAuth' ? chooseOnboarding(retry) : { route: chosen };
  if (isCertified(partner)) return { route: 'App' };

  const bank = await insist(() => store.dispatch(GetBankDetails(partner.executive)), retry);
  if (!bank) return undefined;
  const isComplete = bank.pan_number && bank.ac_number && bank.ac_ifsc_code;
  return isComplete ? { route: 'App' } : chooseOnboarding(retry);
}
