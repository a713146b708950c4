export const escapeRegExp = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/**
 * Fills each "{key}" of a template, whatever the case of its letters. A placeholder without a parameter stays.
 * Addresses of requests are filled by `getRequestUrl`, which also encodes the values.
 */
export function stringFormat(template: string, params?: unknown): string {
  if (typeof params !== 'object' || params === null) return template;
  return Object.entries(params).reduce((text, [key, value]) => {
    const placeholder = new RegExp(`\\{${escapeRegExp(key)}\\}`, 'gi');
    return text.replace(placeholder, () => String(value ?? (value === null ? 'null' : '')));
  }, template);
}

/** What an answer gave, as a text to show or to edit. A record or a list has none. */
export const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** Raises the first character and leaves the rest; what is no text comes back as it is. */
export const toTitleCase = <Value>(value: Value): Value | string =>
  typeof value === 'string' ? value.charAt(0).toUpperCase() + value.slice(1) : value;

export const capitalizeFirst = toTitleCase;

/** The value's text in printable ASCII, or false when there is none. */
export const removeNonAscii = (value: unknown): string | false =>
  value === undefined || value === null || value === '' ? false : String(value).replace(/[^ -~]/g, '');
