/** Drops what a field doesn't hold. The length counts afterwards: a number pasted with blanks keeps its last digits. */
const without =
  (dropped: RegExp) =>
  (text: string, most = Infinity) =>
    text.replace(dropped, '').slice(0, most);

export const digits = without(/\D/g);
export const letters = without(/[^a-z ]/gi);
export const lettersAndDigits = without(/[^\da-z]/gi);
export const noBlanks = without(/\s/g);

/** Whole rupees. The paise of a pasted amount go first: "5,00,000.00" would else become five crore. */
export const rupees = (text: string, most?: number) => digits(text.replace(/(\d)\.\d*/, '$1'), most);

/**
 * A mobile number without the country's code or the 0 with which contacts are often kept. Another country's number
 * keeps its +, so that its first ten digits don't pass for a number of their own.
 */
export function mobile(text: string) {
  const number = text.replace(/[^\d+]/g, '').replace(/^\+91/, '');
  return number.startsWith('+') ? number : digits(number.replace(/^(0*91|0+)(?=\d{10}$)/, ''), 10);
}

/** For a field that also takes something else. */
export const mobileOrText = (text: string) => (/[a-z@]/i.test(text) ? text.trim() : mobile(text));
