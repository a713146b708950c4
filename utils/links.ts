import { Linking } from 'react-native';

import { stringFormat } from './strings';

const FOR_APPS = new RegExp(
  `^(${[
    ...['tel', 'mailto', 'maps', 'geo', 'sms', 'whatsapp', 'market', 'itms-apps'],
    // Apps that pay by UPI: `upi` asks for any of them, the others for one.
    ...['upi', 'tez', 'gpay', 'phonepe', 'paytm', 'paytmmp', 'bhim', 'credpay', 'amazonpay', 'mobikwik'],
  ].join('|')}):`,
  'i',
);

/**
 * Whether a link is for one of the phone's own apps. It may come from the server or from a web page: one that could
 * start something else on the phone is not opened.
 */
export const isForApps = (link: string) => FOR_APPS.test(link);

/** Opens a web page, or one of the phone's own apps. When the phone can't, nothing happens. */
export async function openURL(link: string): Promise<void> {
  try {
    if (/^https?:/i.test(link) || isForApps(link)) await Linking.openURL(link);
  } catch {
    // The phone has no app for this link.
  }
}

/** Whether a link leads to a PDF, which no picture viewer can show. */
export const isPdf = (link: string) => /\.pdf$/i.test(link.split('?')[0]);

export const call = (number: string | number) => openURL(`tel:${number}`);

type Email = { email: string; subject?: string; body?: string };

export const composeEmail = ({ email, subject = '', body = '' }: Email) =>
  openURL(
    stringFormat('mailto:{email}?subject={subject}&body={body}', {
      email: encodeURIComponent(email),
      subject: encodeURIComponent(subject),
      body: encodeURIComponent(body),
    }),
  );
