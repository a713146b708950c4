import type { PickedFile } from '../../../platform/pickers';

type Id = number | string;

/** What the first step asks for; texts that were never touched are missing. */
export type IssuanceRequest = {
  productId?: Id;
  commercialVehicleClassId?: Id;
  coverageTypeId?: Id;
  insurerId?: Id;
  businessId?: Id;
  engineNum?: string;
  ChassisNum?: string;
  vehicleNum?: string;
  grossPremium?: string;
  paymentModeId?: Id;
  emailId?: string;
  phoneNo?: string;
  nomineeName?: string;
  nomineeAge?: string;
  nomineeRelationShip?: string;
  desc?: string;
};

export const isCommercial = ({ productId }: IssuanceRequest) => productId === 2;
export const isNewVehicle = ({ businessId }: IssuanceRequest) => businessId === 1;

/** Whether the first step is done. */
export const isComplete = (entries: IssuanceRequest) =>
  [
    entries.productId,
    entries.insurerId,
    entries.businessId,
    entries.grossPremium,
    entries.paymentModeId,
    entries.emailId,
    entries.phoneNo,
    entries.coverageTypeId,
    isNewVehicle(entries) ? entries.engineNum || entries.ChassisNum : entries.vehicleNum,
    !isCommercial(entries) || entries.commercialVehicleClassId,
  ].every(Boolean);

export const SLOTS = ['file0', 'file1', 'file2'];

/** What goes out, in this order. Empty entries about the nominee stay behind, and so do those of hidden fields. */
export const issuanceBody = (
  entries: IssuanceRequest,
  partner_code: string | undefined,
  { file0, file1, file2 }: Record<string, PickedFile | undefined>,
) => ({
  coverage_type: entries.coverageTypeId,
  partner_code,
  product: entries.productId,
  insurer: entries.insurerId,
  gross_premium: Number(entries.grossPremium),
  payment_mode: entries.paymentModeId,
  customer_email_id: entries.emailId,
  contact_number: Number(entries.phoneNo),
  business_type: entries.businessId,
  ticket_source: 2,
  commercial_vehicle_class: isCommercial(entries) ? entries.commercialVehicleClassId : 0,
  file0,
  ...(isNewVehicle(entries)
    ? { engine_number: entries.engineNum ?? '', chassis_number: entries.ChassisNum ?? '' }
    : { registration_number: entries.vehicleNum }),
  file1,
  file2,
  nominee_name: entries.nomineeName || undefined,
  nominee_age: entries.nomineeAge || undefined,
  nominee_relationship: entries.nomineeRelationShip || undefined,
  remarks: entries.desc || undefined,
});
