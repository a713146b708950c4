import { store, useAppSelector } from './index';

/** Who is signed in. */
export const partner = () => store.getState().app.user.auth.data?.user;
export const usePartner = () => useAppSelector(({ app }) => app.user.auth.data?.user);
export const usePartnerCode = () => useAppSelector(({ app }) => app.user.auth.data?.user?.executive_code);
