import { Linking } from 'react-native';

import { stringFormat } from './strings';

/** Links may come from the server: one that could start something else on the phone is not opened. */
const OPENABLE = /^(https?|tel|mailto|sms|geo|maps):/i;

/** Opens a web page, dialer, mail, message or map outside the app. When the phone can't, nothing happens. */
export async function openURL(link: string): Promise<void> {
  try {
    if (OPENABLE.test(link) && (await Linking.canOpenURL(link))) await Linking.openURL(link);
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
