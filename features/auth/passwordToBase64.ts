/** As the sign-in service expects a password: one byte a character, or UTF-8 where that can't be. */
export const passwordToBase64 = (password: string) =>
  btoa(/^[\0-\xff]*$/.test(password) ? password : String.fromCharCode(...new TextEncoder().encode(password)));
