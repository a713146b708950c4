// npm run routes: the screens that are still to be built.
import { appRoutes } from '../config/routes';
import { builtRoutes } from './builtRoutes';

const built = builtRoutes();
const routes = Object.keys(appRoutes);
const missing = routes.filter((name) => !built.includes(name));
console.log(`${missing.length} of ${routes.length} routes have no screen yet:\n${missing.join('\n')}`);
