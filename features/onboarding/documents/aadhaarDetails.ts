import { readDay } from '../../../utils/dates';
import { fullName } from '../../../utils/names';
import { text } from '../../../utils/strings';
import type { ProfileUser } from '../../auth/slices/user';
import type { AadhaarKycReply } from '../slices/kyc';

export const GENDERS = [
  { label: 'Male', value: '1' },
  { label: 'Female', value: '2' },
];

export type AadhaarDetails = {
  number: string;
  name: string;
  /** DD/MM/YYYY, as it is shown. */
  dob: string;
  gender: string | undefined;
  address: string;
};

const shownDay = (day?: string | null) => readDay(day)?.format('DD/MM/YYYY') ?? '';

/** A record without an Aadhaar number tells nothing about the card. */
export function aadhaarDetailsOf(partner: ProfileUser | null): AadhaarDetails {
  const profile = partner?.userprofile;
  if (!profile?.aadhar_number) return { number: '', name: '', dob: '', gender: undefined, address: '' };
  return {
    number: text(profile.aadhar_number),
    name: fullName(partner ?? undefined),
    dob: shownDay(profile.dob),
    gender: text(profile.gender) || undefined,
    address: text(profile.primary_address?.address_line1),
  };
}

/** What the Aadhaar service says about the holder of the number. */
export const verifiedDetails = (number: string, reply: AadhaarKycReply): AadhaarDetails => ({
  number,
  name: text(reply.name),
  dob: shownDay(reply.dob),
  gender: new Map([
    ['M', '1'],
    ['F', '2'],
  ]).get(text(reply.gender)),
  address: text(reply.address),
});

export const isComplete = ({ name, dob, gender, address }: AadhaarDetails) =>
  !!name && !!dob && !!gender && !!address;

/** The name stays the one on the partner's record. */
export const aadhaarBody = ({ number, dob, gender, address }: AadhaarDetails) => ({
  userprofile: {
    aadhar_number: number,
    dob: readDay(dob)?.format('YYYY-MM-DD'),
    primary_address: { address_line1: address },
    gender,
  },
});

/** 1234-5678-9012 */
export const inGroups = (number: string) => number.replace(/.{4}/g, '$&-').slice(0, 14);
