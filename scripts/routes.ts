// npm run routes: the screens that are still to be built.
import { readFileSync } from 'node:fs';

import { appRoutes } from '../config/routes';

const table = readFileSync('app/screens.ts', 'utf8');
const missing = Object.keys(appRoutes).filter((name) => !new RegExp(`^  ${name}:`, 'm').test(table));
console.log(
  `${missing.length} of ${Object.keys(appRoutes).length} routes have no screen yet:\n${missing.join('\n')}`,
);
