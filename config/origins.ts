import settings from 'app-settings';

import { staticUrl } from './staticUrl';

/** Scheme, host and port of a web address. Any other address has none. */
export function originOf(address: string): string | undefined {
  try {
    const { protocol, origin } = new URL(address);
    return /^https?:$/.test(protocol) ? origin : undefined;
  } catch {
    return undefined;
  }
}

/** Nobody on the way can read or change what goes to such an address and comes from it. */
export const isSecureAddress = (address: string) =>
  /^(https:|http:\/\/localhost(:|$))/.test(originOf(address) ?? '');

const payment = originOf(staticUrl.PAYMENT_URL);

/**
 * The sites that get the partner's session: those of the app's journeys, and the ones that they lead on to, which
 * stand in the settings. Never the payment gateway.
 */
export const sessionOrigins: readonly string[] = [
  ...new Set(
    [
      staticUrl.ORVEL_MOTOR_INSURANCE,
      staticUrl.ORVEL_HEALTH_INSURANCE,
      staticUrl.HEALTH_NEW_VIZIDUDA,
      staticUrl.LIFE_INSURANCE,
      staticUrl.LIFE_SAVING,
      staticUrl.TRIVONA_URL,
      staticUrl.TRIVONA_URL_Cards,
      staticUrl.LIFE_URL_Cards,
      staticUrl.ZVLoan,
      staticUrl.Auto_Loan,
      staticUrl.Zv_Health_Renewal,
      staticUrl.MARKETING_MANAGER,
      ...staticUrl.ZV_GRID.split('?next='), // the sign-in page and the page behind it
      ...(settings.extraSessionOrigins as string[]),
    ]
      .filter(isSecureAddress)
      .map((address) => originOf(address)!)
      .filter((origin) => origin !== payment),
  ),
];

export const isSessionPage = (address: string) => sessionOrigins.includes(originOf(address) ?? '');

/** Whether a page may give the app orders: one of ours, or one of the site that this web host was opened for. */
export const isMessagePage = (address: string, firstPage: string) =>
  isSessionPage(address) || (!!originOf(address) && originOf(address) === originOf(firstPage));
