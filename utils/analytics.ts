import { logEvent } from '../platform/analytics';
import { log } from '../platform/log';

type EventParams = Record<string, string | null | undefined>;

/** The app's one road to the analytics service. The names stand in `config/events.ts`. */
export class ZVFirebase {
  static shootEvent(name: string, params?: EventParams) {
    // The parameters can hold an e-mail or a number that the partner typed: they stay out of the log.
    log.info(`Logging event ${name} on firebase`);
    // Nobody waits for the service, and its failures concern nobody.
    logEvent(name, params).catch(() => {});
  }
}
