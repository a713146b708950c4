import { sessionOrigins } from '../config/origins';

const textForm = (value: unknown) =>
  typeof value === 'object' && value !== null ? JSON.stringify(value) : String(value);

/**
 * A value as a text literal of a page's script; a record becomes its JSON text. Every value in a script goes through
 * here, so that none can end its literal, the script or its line.
 */
export const lit = (value: unknown) =>
  JSON.stringify(textForm(value)).replace(
    /[<\u2028\u2029]/g,
    (mark) => `\\u${mark.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

type SessionScript = {
  storage?: 'localStorage' | 'sessionStorage';
  /** What the page is to find in its storage. The first entry holds the token: when it is there already, nothing is done. */
  entries: Record<string, unknown>;
  /** Starts the page again with the session in place. */
  reload?: boolean;
};

/** Hands the partner's session to a page of ours. On any other site the script does nothing. */
export function sessionScript({ storage = 'localStorage', entries, reload }: SessionScript): string {
  const [[guard, token]] = Object.entries(entries);
  return [
    '(() => {',
    `if (![${sessionOrigins.map(lit)}].includes(location.origin)) return;`,
    `if (${storage}.getItem(${lit(guard)}) === ${lit(token)}) return;`,
    ...Object.entries(entries).map(([key, value]) => `${storage}.setItem(${lit(key)}, ${lit(value)});`),
    reload ? 'location.reload();' : '',
    '})();',
  ].join('\n');
}
