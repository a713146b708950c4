// What the codes of a lead's fields mean. The order is that of the choices in the forms.

const numbered = (...labels: string[]) => labels.map((label, index) => ({ id: index + 1, label }));

export const GENDER_DATA = numbered('Male', 'Female');
export const STATUS_DATA = numbered(
  ...['Met', 'Not Met', 'Rescheduled', 'Drop', 'New', 'Call', 'Partial Meet', 'Not Contactable'],
  ...['Met Followup', 'Met Closed', 'Met Not Intrested', 'Not Met Followup', 'Not Met Not Interested'],
);
export const SOURCE_DATA = numbered('Self Generated', 'ZV Recommended');
export const STATUS_PRODUCT = numbered('SAVING PLAN', 'CHILD PLAN', 'RETIREMENT PLAN', 'ANNUITY PLAN');
/** A lead without one is interested in both. */
export const LINE_OF_BUSINESS = [
  { id: 3, label: 'Health' },
  { id: 5, label: 'Life' },
];
export const ANNUAL_INCOME_RANGE = numbered(
  ...['Less than 2 Lac', '2 Lac to 2.9 Lac', '3 Lac to 4.9 Lac', '5 Lac to 7.9 Lac'],
  ...['8 Lac to 9.9 Lac', '10 Lac to 14.9 Lac', '15 Lac to 24.9 Lac', '25 Lac +'],
);
export const QUALIFICATIONS = numbered('10th', '12th', 'Graduate', 'Post Graduate');
export const OCCUPATIONS = numbered('Salaried', 'Self Employed');
export const PED = [
  { id: 'yes', label: 'Yes' },
  { id: 'no', label: 'No' },
];
export const FAMILY_SIZE = numbered('1', '2', '3', '4');

/** The entry with exactly this id: a text never finds a number. */
export const getObjFromId = <Entry extends { id: unknown }>(id: unknown, list: readonly Entry[]) =>
  list.findLast((entry) => entry.id === id) ?? null;
