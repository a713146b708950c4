import { partner } from '../store/partner';
import { ZVFirebase } from '../utils/analytics';

/** Reports what the signed-in partner does, under his code. The names stand in `config/events.ts`. */
export const reportEvent = (name: string) =>
  ZVFirebase.shootEvent(name, { username: partner()?.executive_code });
