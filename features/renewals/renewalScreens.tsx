import {
  getPrivateCarRenewals,
  getTwoWheelerRenewals,
  type RenewalEmailRequest,
  sendEmail,
} from './actions/renewal';
import { DueMissedRenewalList, type RenewalLine } from './DueMissedRenewalList';
import { linkOf } from './links';
import { MotorCard } from './renewalCards';
import type { MotorRenewalRow } from './slices/renewal';

/** Mails the link to the customer, where there is a link and an address. */
const linkMail = (product: RenewalEmailRequest['product']) => (row: MotorRenewalRow, executives?: string) => {
  const [emailID, link, { id }] = [row.customer?.email, linkOf(row), row];
  return emailID && link && id ? sendEmail(executives, { emailID, id, link, product }) : undefined;
};

const motor: Pick<RenewalLine<MotorRenewalRow>, 'Card' | 'toMail' | 'hasVehicle' | 'policyTypes'> = {
  Card: MotorCard,
  toMail: linkMail('MOTOR'),
  hasVehicle: true,
  policyTypes: [
    ['All Policies', 'CO,OD,TP'],
    ['Comprehensive', 'CO'],
    ['SAOD', 'OD'],
    ['SATP', 'TP'],
  ],
};

const twoWheeler: RenewalLine<MotorRenewalRow> = {
  ...motor,
  product: '2W',
  fetch: getTwoWheelerRenewals,
  emptyCategory: 'Two Wheeler',
};
const privateCar: RenewalLine<MotorRenewalRow> = {
  ...motor,
  product: '4W',
  fetch: getPrivateCarRenewals,
  emptyCategory: 'Private Car',
};

export const TwoWheelerDueRenewalsScreen = () => <DueMissedRenewalList line={twoWheeler} />;
export const PrivateCarDueRenewalsScreen = () => <DueMissedRenewalList line={privateCar} />;
