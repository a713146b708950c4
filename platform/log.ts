/**
 * The app's one way to the console. Give it names of things, never what they hold: no token, password, code,
 * PAN, Aadhaar or bank number, and no body, header or query of a request.
 */
export const log = {
  info: (text: string) => {
    if (__DEV__) console.info(text);
  },
  warn: (text: string, error?: unknown) => console.warn(text, error instanceof Error ? error.message : ''),
};
