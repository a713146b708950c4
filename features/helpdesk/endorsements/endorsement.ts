import type { TextInputProps } from 'react-native';

import type { Check } from '../../../components/kit/validation';
import type { PickedFile } from '../../../platform/pickers';
import { readRows } from '../../../utils/rows';
import { mobile, noBlanks } from '../../../utils/typing';
import { Validators } from '../../../utils/validators';

/** The policy that is to be changed. */
export type EndorsedPolicy = { selectedEndorsement: 'motor' | 'cv'; policyNumber: string };

export const EndorsementDataType = { INTEGER: 1, STRING: 2, DATE: 3, SELECT: 4 } as const;

/** A new value as the partner sees it, and as it goes out: an entry picked from a list goes out as its id. */
export type NewValue = { shown: string; sent: string | number };
export const typed = (text: string): NewValue => ({ shown: text, sent: text });

/** What the service says of the details that are to be changed. */
type Details = {
  /** The present values by the names of the details. */
  present: Record<string, string | undefined>;
  dataType: number;
  /** The names of the documents that it asks for. */
  documents: string[];
};

export type Endorsement = {
  /** Type and sub-type. */
  category: string;
  subCategory: string;
  /** By the names of the details. */
  values: Record<string, NewValue | undefined>;
  /** Missing until they have come. */
  details?: Details;
};

/** One detail of a policy. */
export type Detail = {
  /** What the service calls it. */
  name: string;
  label: string;
  /** Leaves out of a typed text what can't belong to it. */
  clean?: (text: string) => string;
  input?: Pick<TextInputProps, 'keyboardType' | 'autoCapitalize'>;
  /** Picked from the list of relations, and may stay empty. */
  isRelation?: boolean;
  /** In the order in which the partner hears of them. */
  checks?: Check<string>[];
};

const isBlank = (text: string) => !text.trim();

const phone: Detail = {
  name: 'Change in Contact Numbers',
  label: 'Phone Number',
  clean: mobile,
  input: { keyboardType: 'numeric' },
  checks: [
    [isBlank, 'Please enter mobile number'],
    [(text) => !Validators.mobileValidator(text), 'Please enter valid  mobile number'],
  ],
};
const email: Detail = {
  name: 'Correction in Email Id',
  label: 'Email',
  clean: noBlanks,
  input: { keyboardType: 'email-address' },
  checks: [
    [isBlank, 'Please enter email id'],
    [(text) => !Validators.emailValidator(text), 'Please enter valid email id'],
  ],
};
const age: Detail = {
  name: 'Nominee Age',
  label: 'Nominee Age',
  checks: [[isBlank, 'Please enter age']],
};
const nominee: Detail = {
  name: 'Nominee Name',
  label: 'Nominee Name',
  checks: [
    [(text) => !Validators.isAlphaBet(text), 'Only alphabet allowed in name'],
    [isBlank, 'Please enter nominee name'],
  ],
};
const relation: Detail = { name: 'Nominee Relation', label: 'Nominee Relationship', isRelation: true };
/** A number of the vehicle, in capitals and without signs. */
const vehicleNumber = (name: string, label: string, missing: string): Detail => ({
  name,
  label,
  clean: (text) => text.toUpperCase().replace(/[^0-9A-Z]/g, ''),
  input: { autoCapitalize: 'characters' },
  checks: [[isBlank, missing]],
});
const registration = vehicleNumber(
  'Registration Number',
  'Registration Number',
  'Please enter registration number',
);
const engine = vehicleNumber('Correction in Engine Number', 'Engine Number', 'Please enter engine number');
const chassis = vehicleNumber(
  'Correction in Chassis Number',
  'Chassis Number',
  'Please enter chassis number',
);

type Group = {
  /** In the order of the form. */
  shown: Detail[];
  /** In the order of the service, where it is another one. */
  sent?: Detail[];
  /** The type under which the service finds the present values of all but the first. */
  category: string;
};

/** The sub-types that change several details at once. */
const groups: Record<string, Group | undefined> = {
  'Phone Number Email Change': { shown: [phone, email], category: 'Communication Detail' },
  'Nominee Change': {
    shown: [age, nominee, relation],
    sent: [nominee, relation, age],
    category: 'Communication Detail',
  },
  'Registration Engine Chassis Number': {
    shown: [registration, engine, chassis],
    category: 'Vehicle Detail',
  },
  'Engine Chassis Number': { shown: [engine, chassis], category: 'Vehicle Detail' },
};

/** The several details of a sub-type; nothing for one that changes a single detail. */
export const groupOf = (subCategory: string) => groups[subCategory]?.shown;

const single = (name: string): Detail => ({
  name,
  label: 'New Value',
  checks: [[isBlank, 'Please enter new value']],
});
const shownDetails = (subCategory: string) => groupOf(subCategory) ?? [single(subCategory)];
const sentDetails = (subCategory: string) => groups[subCategory]?.sent ?? shownDetails(subCategory);

/** Nothing takes the place of what these take away. */
export const WITHOUT_VALUE = ['Deletion of Financier', 'Deletion of CNG', 'NCB Transfer'];

/** An endorsement of which only type and sub-type are chosen. */
export const begin = (category = '', subCategory = ''): Endorsement => ({
  category,
  subCategory,
  values: WITHOUT_VALUE.includes(subCategory) ? { [subCategory]: typed('N/A') } : {},
});

/** What the button waits for. */
export const isFilled = ({ subCategory, values }: Endorsement) =>
  shownDetails(subCategory).every(({ name, isRelation }) => isRelation || values[name]?.shown);

const choices: Check<Endorsement>[] = [
  [({ category }) => !category, 'Please enter category'],
  [({ subCategory }) => !subCategory, 'Please enter sub category'],
];

/** In the order in which the partner hears of them. */
export const checksOf = (subCategory: string) => [
  ...choices,
  ...shownDetails(subCategory).flatMap(({ name, checks = [] }) =>
    checks.map(([isWrong, message]): Check<Endorsement> => [
      ({ values }) => isWrong(values[name]?.shown ?? ''),
      message,
    ]),
  ),
];

/** Asks for the present values of what is to be changed, and for the documents that it takes. */
export function detailsRequest(
  { selectedEndorsement, policyNumber }: EndorsedPolicy,
  { category, subCategory }: Endorsement,
  partner_code?: string,
) {
  const policy = { policy_number: policyNumber, product: selectedEndorsement };
  const group = groups[subCategory];
  if (!group) return { endorsement_request: [{ category, sub_category: subCategory }], ...policy };
  const endorsement_request = sentDetails(subCategory).map(({ name }, i) => ({
    category: i ? group.category : category,
    sub_category: name,
    value: '',
    existing_value: '',
  }));
  return { endorsement_request, ...policy, partner_code };
}

type DetailRow = { existing_detail?: string | number | null; data_type?: number | string } | null;

/** Adds what the service says. An answer with no rows, or with more than there can be, says nothing. */
export function withDetails(endorsement: Endorsement, reply: unknown): Endorsement {
  const { endorsement_response, documents } = reply as Record<string, unknown>;
  const answered: DetailRow[] = Array.isArray(endorsement_response) ? endorsement_response : [];
  const rows = answered.length > 3 ? [] : answered;
  const names = sentDetails(endorsement.subCategory).map(({ name }) => name);
  const dataType = Number(rows[0]?.data_type ?? EndorsementDataType.INTEGER);
  const isPicked = dataType === EndorsementDataType.DATE || dataType === EndorsementDataType.SELECT;
  return {
    ...endorsement,
    // What was typed before the details came is no day and no entry of a list.
    values:
      isPicked && !groupOf(endorsement.subCategory)
        ? begin(endorsement.category, endorsement.subCategory).values
        : endorsement.values,
    details: {
      present: Object.fromEntries(names.map((name, i) => [name, String(rows[i]?.existing_detail ?? '')])),
      dataType,
      documents: rows.length
        ? readRows<{ name?: string }>(documents).map(({ name }) => String(name ?? ''))
        : [],
    },
  };
}

/** What goes out, in this order. The files stand by the places of their documents. */
export const endorsementBody = (
  { selectedEndorsement, policyNumber }: EndorsedPolicy,
  { category, subCategory, values, details }: Endorsement,
  files: Record<string, PickedFile | undefined>,
) => ({
  product: selectedEndorsement,
  policy_number: policyNumber,
  details: sentDetails(subCategory).map(({ name }) => ({
    category,
    sub_category: name,
    value: values[name]?.sent ?? '',
  })),
  documents: details?.documents.map((type, i) => ({ file: files[i], type })) ?? [],
});
