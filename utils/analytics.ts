import { logEvent } from '../platform/analytics';
import { log } from '../platform/log';
import { stringFormat } from './strings';

type EventParams = Record<string, string | null | undefined>;

/** Some events carry the e-mail or the mobile number that the partner typed: these stay out of the log. */
const hidePersonal = (key: string, value: unknown) =>
  /^user(Email|Mobile)$|^phoneNo$/.test(key) || (typeof value === 'string' && /@|\d{10}/.test(value))
    ? '***'
    : value;

/** The app's one road to the analytics service. The names stand in `config/events.ts`. */
export class ZVFirebase {
  static shootEvent(name: string, params?: EventParams) {
    log.info(
      stringFormat('Logging event {name} on firebase with params {params}', {
        name,
        params: JSON.stringify(params, hidePersonal) ?? '',
      }),
    );
    // Nobody waits for the service, and its failures concern nobody.
    logEvent(name, params).catch(() => {});
  }
}
