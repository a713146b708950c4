import { store } from '../store';

/** Whether a certified partner is signed in. */
export function isAuthenticated(): boolean {
  const { onBoarding, user } = store.getState().app;
  const registration = onBoarding.regData;
  const session = user.auth.data;
  if (!registration?.is_active || registration.email === null || !session?.token || !session.user)
    return false;
  const { pos_certified, pos_life_certified, is_non_insurance } = session.user;
  return pos_certified !== '0' || !!pos_life_certified || is_non_insurance != null;
}
