import { appConfig } from '../../../config/appConfig';

/** What a policy's code tells: of some policies the whole text, of others three values, by their labels. */
export type PolicyDetails = string | Record<string, string>;

const SEPARATORS = [';', '|', '_'];

/** How the insurers write their codes: words that all occur in one, and at which places the values stand. */
const layouts: [words: string[], registration: number, holder: number, endDate: number][] = [
  [['ClientName', 'ExpDate', 'RegNo'], 6, 1, 3],
  [['Custname', 'RED', 'RegNo'], 6, 1, 3],
  [['CUSTNAME', 'RED', 'REGNO'], 6, 1, 3],
  [['Policy End Date', 'Registration number', 'Insured Name'], 5, 6, 2],
  [['CustName', 'RegNo', 'PolEnddate'], 4, 0, 6],
  [['Reg. No', 'PH Name', 'Validity'], 6, 5, 4],
  [['RegNo', 'CustName', 'RED'], 9, 3, 6],
  [['Vehicle Reg No', 'Name', 'Period'], 5, 2, 3],
  [['RegnNo', 'CustName', 'ToDate'], 4, 3, 2],
  [['Vehicle No', 'Customer Name', 'Policy Period'], 4, 1, 6],
  // This one doesn't name the holder.
  [['Vehicle No', 'Product Name', 'Policy Period'], 0, -1, 2],
];

const valueOf = (piece?: string) => (piece === undefined ? '-' : (piece.split(':')[1] ?? ''));

const table = (registration: string, holder: string, endDate: string): PolicyDetails => ({
  'Registration Number': registration,
  'Policy Holder Name': holder,
  'Policy End Date': endDate,
});

/** Reads the code on a printed motor policy; nothing for one that no policy has. */
export function readPolicy(text: string, rawDomain = appConfig.newIndiaDomain): PolicyDetails | undefined {
  if (rawDomain && text.includes(rawDomain)) return text;
  const separator = SEPARATORS.find((sign) => text.includes(sign));
  if (!separator) return undefined;
  const pieces = text.split(separator);
  const layout = layouts.find(([words]) => words.every((word) => text.includes(word)));
  if (layout) {
    const [, ...places] = layout;
    const [registration, holder, end] = places.map((place): string | undefined => pieces[place]);
    if (end === undefined || end.includes(':'))
      // A time can follow the day; other texts hold a "T" as well.
      return table(valueOf(registration), valueOf(holder), valueOf(end).replace(/(\d)T\d.*/s, '$1'));
  }
  return table('-', pieces[0], pieces[1]);
}
