import { appUpdate } from '../features/auth/actions/appUpdate';
import { type Ask, type Start, startOfPartner, startOnboarding } from '../features/auth/actions/findStart';
import { doLoginWithPrevToken } from '../features/auth/actions/user';
import { setTokenInStore } from '../features/auth/slices/user';
import { storage } from '../platform/storage';
import { store } from '../store';
import { partner } from '../store/partner';
import { sessionNumber } from '../store/session';
import type { RootRoute } from '../utils/navigation';
import { pause } from '../utils/pause';

/** Holds the start until the partner asks for another try. */
type Retry = () => Promise<void>;

/** The logo stays for 200 ms at least. They count from the app's start, which takes most of them itself. */
const logoShown = pause(200);

/** Repeats a step that the start can't do without. A session that ended meanwhile ends the start too. */
const insist =
  (retry: Retry): Ask =>
  async (step) => {
    const session = sessionNumber();
    for (;;) {
      const reply = await step();
      if (reply !== undefined || session !== sessionNumber()) return reply;
      await retry();
    }
  };

async function chooseByRecords(ask: Ask): Promise<RootRoute | undefined> {
  const { user, onBoarding } = store.getState().app;
  const { regData } = onBoarding;
  const token = user.auth.data?.token;
  const intro = await storage.get('userIntro').catch(() => undefined);
  if (intro !== 'IntroComplete') return 'Intro';
  if (!regData) return 'Auth';
  if (regData.email && token) {
    store.dispatch(setTokenInStore(token));
    const partner = await ask(() => store.dispatch(doLoginWithPrevToken()));
    if (!partner) return undefined;
    return partner.executive && partner.is_non_insurance ? 'App' : 'KycAuth';
  }
  return regData.is_active && !regData.email ? 'KycAuth' : 'Auth';
}

/**
 * Finds where the partner starts: the intro, the sign-in, the onboarding or the signed-in app. Gives nothing when
 * the session ended on the way, since the logout then leads to the sign-in by itself.
 */
export async function chooseStart(retry: Retry) {
  const [start] = await Promise.all([findStart(retry), logoShown]);
  return start;
}

async function findStart(retry: Retry): Promise<Start | 'update' | undefined> {
  // Looked up beside the sign-in, so that a slow line costs one wait less; anew with each other try.
  let isOutdated = store.dispatch(appUpdate());
  const retryBoth = async () => {
    await retry();
    isOutdated = store.dispatch(appUpdate());
  };
  const chosen = await chooseByRecords(insist(retryBoth));
  if (!chosen) return undefined;
  if (await isOutdated) return 'update';

  const ask = insist(retry);
  const known = partner();
  if (known) return store.dispatch(startOfPartner(known, ask));
  return chosen === 'KycAuth' ? store.dispatch(startOnboarding(ask)) : { route: chosen };
}
