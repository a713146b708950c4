/**
 * The password typed at the start of the registration, for the sign-in at its end. It is kept here, since route
 * parameters may be written down.
 */
export const typed = { password: '' };
