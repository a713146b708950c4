import { text } from './strings';

type Named = { first_name?: string; middle_name?: string | null; last_name?: string | null };

const join = (...names: unknown[]) => names.map(text).filter(Boolean).join(' ');

/** How the app addresses and shows somebody. */
export const fullName = (person: Named | undefined) => join(person?.first_name, person?.last_name);

/** With the middle name, as documents and banks write it. */
export const nameOnRecord = (person: Named | undefined) =>
  join(person?.first_name, person?.middle_name, person?.last_name);

const wordsOf = (name: string) => name.split(/\s+/).filter(Boolean);

/** The last word is the last name; a single one is the first name. */
export function splitName(name: string) {
  const words = wordsOf(name);
  const last_name = words.length > 1 ? words.pop()! : '';
  return { first_name: words.join(' '), last_name };
}

const TITLES = /^(mr|ms|miss|mrs|dr|smt|ca|cs)\.?$/;

/** A name without titles and capitals, by which names from different sources are compared. */
export const cleanName = (name: string) =>
  wordsOf(name.toLowerCase())
    .filter((word) => !TITLES.test(word))
    .join(' ');

/** Whether two names are the same words, in whatever order. */
export const isSameName = (a: string, b: string) => {
  const sorted = (name: string) => cleanName(name).split(' ').sort().join(' ');
  return sorted(a) === sorted(b);
};
