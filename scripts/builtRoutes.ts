import { readFileSync } from 'node:fs';

/** The routes that have a screen. They are read from the text: the screens themselves load only inside the app. */
export const builtRoutes = () =>
  [...readFileSync('app/screens.ts', 'utf8').matchAll(/^ {2}(\w+)[:,]/gm)].map(([, name]) => name);
