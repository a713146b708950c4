/** Kinds of data in the record of a policy. */
const [NUMBER, TEXT, DATE, CHOICE] = [1, 2, 3, 4];

/** What can be changed in a policy: its kind of data and what stands there now. */
const DETAILS: Record<string, [dataType: number, present: string]> = {
  'Change in Contact Numbers': [TEXT, '9000012345'],
  'Correction in Email Id': [TEXT, 'customer@example.in'],
  'Change in Address': [TEXT, '4 Lake Road, Pune'],
  'Nominee Name': [TEXT, 'Sunita Sharma'],
  'Nominee Relation': [TEXT, 'Spouse'],
  'Nominee Age': [NUMBER, '41'],
  'Registration Number': [TEXT, 'MH12AB1234'],
  'Correction in Engine Number': [TEXT, 'K10BN1234567'],
  'Correction in Chassis Number': [TEXT, 'MA3EWDE1S00123456'],
  'Deletion of Financier': [TEXT, 'Deccan Vehicle Finance'],
  'Deletion of CNG': [TEXT, 'CNG kit'],
  'NCB Transfer': [TEXT, '20%'],
  'Correction in Customer Name': [TEXT, 'Rohit Sharma'],
  'Correction in Seating Capacity': [NUMBER, '5'],
  'Date of Birth': [DATE, '1984-03-15'],
  'Policy Start Date': [DATE, '2025-04-01'],
  'Policy End date': [DATE, '2026-03-31'],
  'Previous Policy End date': [DATE, '2025-03-31'],
  'Registration Date': [DATE, '2019-06-14'],
  'Correction in Manufacturing Year': [CHOICE, '2019'],
  'Correction in RTO Details': [CHOICE, 'Pune - MH12'],
  'Correction in Financier': [CHOICE, 'Ganga Gramin Bank'],
  'Correction in NCB': [CHOICE, '20%'],
  'Change Make-Model-Variant': [CHOICE, 'Suvaris Samay VXI'],
  'Correction in Fuel Type': [CHOICE, 'Petrol'],
};

/** One change that a partner asks for. */
export type EndorsementRow = { category: string; sub_category: string };

export const presentDetail = (name: string) => {
  const [data_type, existing_detail] = DETAILS[name] ?? [TEXT, ''];
  return { existing_detail, data_type };
};

/** The types of endorsement with their sub-types. */
export const ENDORSEMENT_CATEGORIES = [
  {
    category: 'Communication Detail',
    sub_category: ['Phone Number Email Change', 'Nominee Change', 'Change in Address', 'Date of Birth'],
  },
  {
    category: 'Vehicle Detail',
    sub_category: [
      'Registration Engine Chassis Number',
      'Engine Chassis Number',
      'Change Make-Model-Variant',
      'Correction in Manufacturing Year',
      'Correction in RTO Details',
      'Correction in Seating Capacity',
      'Correction in Fuel Type',
      'Registration Date',
      'Deletion of CNG',
    ],
  },
  {
    category: 'Policy Detail',
    sub_category: [
      'Correction in Customer Name',
      'Correction in Financier',
      'Deletion of Financier',
      'Correction in NCB',
      'NCB Transfer',
      'Policy Start Date',
      'Policy End date',
      'Previous Policy End date',
    ],
  },
];

/** The one change for which no document is asked. */
export const WITHOUT_DOCUMENTS = 'Change in Address';
