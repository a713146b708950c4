/** Drops what a field doesn't hold. The length counts afterwards: a number pasted with blanks keeps its last digits. */
const without = (dropped: RegExp) => (text: string, most: number) => text.replace(dropped, '').slice(0, most);

export const digits = without(/\D/g);
export const letters = without(/[^a-z ]/gi);
export const lettersAndDigits = without(/[^\da-z]/gi);
export const noBlanks = without(/\s/g);

/** A mobile number without the country's code or a leading 0, with which contacts are often kept. */
export const mobile = (text: string) =>
  text
    .replace(/\D/g, '')
    .replace(/^(91|0)(?=\d{10}$)/, '')
    .slice(0, 10);
