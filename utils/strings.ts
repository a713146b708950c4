/**
 * Fills each "{key}" of a template, whatever the case of its letters. A placeholder without a parameter stays.
 * Addresses of requests are filled by `getRequestUrl`, which also encodes the values.
 */
export function stringFormat(template: string, params?: unknown): string {
  if (typeof params !== 'object' || params === null) return template;
  return Object.entries(params).reduce((text, [key, value]) => {
    const placeholder = new RegExp(`\\{${key.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}\\}`, 'gi');
    return text.replace(placeholder, () => String(value ?? (value === null ? 'null' : '')));
  }, template);
}
