import type { SearchListItem } from '../../../config/masterLists';
import { text } from '../../../utils/strings';
import type { UserProfile } from '../../auth/slices/user';

type Choice = { label: string; value: string };
const named = (labels: string[]): Choice[] => labels.map((label) => ({ label, value: label.toUpperCase() }));

const QUALIFICATIONS: Choice[] = ['High School', 'Intermediate', 'Graduation', 'Post Graduation'].map(
  (label, index) => ({ label, value: String(index + 1) }),
);
const BUSINESSES = named([
  'Motor Insurance',
  'Health Insurance',
  'Life Insurance',
  'General Insurance',
  'Non Insurance',
]);
const OCCUPATIONS = named([
  'Insurance Agent',
  'Car Dealer',
  'Dealer',
  'Max Agent',
  'Garage Workshop Owner',
  'Financial Service',
  'Business Owner',
  'Other',
]);

/** What the partner chooses from a list. */
export const CHOICES = [
  {
    field: 'education',
    header: 'Educational Qualification',
    placeholder: 'Select Qualification',
    listData: QUALIFICATIONS,
  },
  {
    field: 'insurance_business',
    header: 'Insurance Business',
    placeholder: 'Select Business',
    listData: BUSINESSES,
  },
  { field: 'occupation', header: 'Main Occupation', placeholder: 'Select Occupation', listData: OCCUPATIONS },
] as const;

export type City = Pick<SearchListItem, 'id'> & Partial<Pick<SearchListItem, 'name'>>;
export type BusinessDetails = {
  education: string;
  insurance_business: string;
  occupation: string;
  city: City | undefined;
  address: string;
};

/** The profile's forms save the same choices in other capitals. A value of its own stays as it is. */
const asChoice = (choices: Choice[], saved: unknown) => {
  const known = text(saved);
  return choices.find(({ value }) => value === known.toUpperCase())?.value ?? known;
};

export function businessDetailsOf(profile: UserProfile | null | undefined): BusinessDetails {
  const { city, address_line1 } = profile?.primary_address ?? {};
  return {
    education: asChoice(QUALIFICATIONS, profile?.education),
    insurance_business: asChoice(BUSINESSES, profile?.insurance_business),
    occupation: asChoice(OCCUPATIONS, profile?.occupation),
    city: city ? { id: city } : undefined,
    address: text(address_line1),
  };
}

export const isComplete = (details: BusinessDetails) => Object.values(details).every(Boolean);

/** A city counts by its number, which comes as a number or a text. */
const textOf = (value: City | string | undefined) => (typeof value === 'object' ? String(value.id) : value);
export const isChanged = (details: BusinessDetails, saved: BusinessDetails) =>
  (Object.keys(saved) as (keyof BusinessDetails)[]).some(
    (field) => textOf(details[field]) !== textOf(saved[field]),
  );

export const businessBody = ({ city, address, ...texts }: BusinessDetails) => ({
  userprofile: { ...texts, primary_address: { address_line1: address, city: city?.id } },
});
