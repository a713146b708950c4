import './platform/gestures';
import { registerRootComponent } from 'expo';

import { App } from './app/App';
import { registerPushHandlers } from './services/notifications';

registerPushHandlers();
registerRootComponent(App);
