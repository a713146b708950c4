import { useCallback, useState } from 'react';

import { Events } from '../../config/events';
import { useAppDispatch } from '../../store';
import { ZVFirebase } from '../../utils/analytics';
import { navigate } from '../../utils/navigation';
import { cvPrefillProcess } from '../requests/actions/vehicles';
import {
  getCVRenewals,
  getHealthRenewals,
  getPrivateCarRenewals,
  getTwoWheelerRenewals,
  type RenewalEmailRequest,
  sendEmail,
  sendHealthEmail,
} from './actions/renewal';
import { CVPopup } from './CVPopup';
import { DueMissedRenewalList, type RenewalLine } from './DueMissedRenewalList';
import { linkOf } from './links';
import { CVCard, HealthCard, MotorCard } from './renewalCards';
import type { CVRenewalItem, HealthRenewalRow, MotorRenewalRow } from './slices/renewal';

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

const commercialVehicle: RenewalLine<CVRenewalItem> = {
  product: 'CV',
  fetch: getCVRenewals,
  Card: CVCard,
  toMail: linkMail('CV'),
  hasVehicle: true,
  policyTypes: [
    ['All Policies', 'CO,OD,TP'],
    ['Comprehensive', 'CO'],
    ['SATP', 'TP'],
  ],
  emptyCategory: 'Commercial vehicle',
};
const health: RenewalLine<HealthRenewalRow> = {
  product: 'HEALTH',
  fetch: getHealthRenewals,
  Card: HealthCard,
  toMail: (row, executives) => sendHealthEmail(executives, row),
  policyTypes: [
    ['All Policies', 'topup,base'],
    ['Health Top Up', 'topup'],
    ['Health Base', 'base'],
  ],
  dateFormat: 'DD/MM/YYYY',
  missedDays: 30,
  emptyCategory: 'Health Insurance',
};

export const TwoWheelerDueRenewalsScreen = () => <DueMissedRenewalList line={twoWheeler} />;
export const PrivateCarDueRenewalsScreen = () => <DueMissedRenewalList line={privateCar} />;
export const HealthDueRenewalsScreen = () => <DueMissedRenewalList line={health} />;

/** Commercial vehicles are renewed online only by a short link; the others go to the offline requests. */
export function CVDueRenewalsScreen() {
  const dispatch = useAppDispatch();
  const [popupData, setPopupData] = useState<CVRenewalItem>();

  const renew = useCallback((row: CVRenewalItem, isDue: boolean) => {
    if (!isDue) navigate('OfflineRaiseRequest', { prefill: row });
    else if (row.bitly_link) navigate('WebView', { title: 'Renewal', url: row.bitly_link });
    else setPopupData(row);
  }, []);
  const closePopup = () => setPopupData(undefined);
  // A second tap on the closing pop-up finds no row any more.
  function askForQuotation() {
    if (!popupData) return;
    closePopup();
    ZVFirebase.shootEvent(Events.OFFLINE_POLICY_RAIS_EREQUEST);
    navigate('OfflineRaiseRequest', { prefill: popupData });
  }
  function askForPolicy() {
    if (!popupData) return;
    closePopup();
    // Else the request screen would take the details of an earlier renewal for those of this one.
    dispatch(cvPrefillProcess());
    ZVFirebase.shootEvent(Events.OFFLINE_RENWAL_POLICY_INSURANCE);
    navigate('PolicyIssuance', { prefill: popupData });
  }

  return (
    <>
      <DueMissedRenewalList line={commercialVehicle} onRenewNow={renew} />
      <CVPopup
        isPopUpOpen={!!popupData}
        closePopup={closePopup}
        onFirstPress={askForQuotation}
        onSecondPress={askForPolicy}
      />
    </>
  );
}
