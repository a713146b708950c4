import { readDay } from '../../../utils/dates';
import type { CvRenewalPrefill, VahanRecord, VehicleSearchReply } from '../slices/records';
import { coveragesOf, getCoverageTypeNameByValue, getProductNameByValue, NCB_LIST } from '../tables';
import type { MakeModel, Quotation } from './quotation';

// What services know of a vehicle, as entries of the form. What its fields don't offer stays empty, for the partner
// to fill: he couldn't see it otherwise, and it would go out all the same.

const day = (text?: string) => readDay(text)?.format('DD/MM/YYYY') ?? '';
const offered = (list: { name: string }[], name?: string) =>
  list.some((entry) => entry.name === name) ? name! : '';

const previousPolicy = (expiry?: string) =>
  expiry && expiry !== 'NA' ? { previous_policy: 'Yes', previous_policyDate: day(expiry) } : {};

export function fromRegister(car: VahanRecord): Partial<Quotation> {
  const isClaimed = String(car.is_claimed) === 'true';
  return {
    ...previousPolicy(car.previous_policy_exp_date),
    previous_claim: isClaimed ? 'Yes' : 'No',
    ncbPer: isClaimed ? '' : offered(NCB_LIST, `${car.previous_year_ncb}%`),
    registrationDate: day([car.registration_day, car.registration_month, car.registration_year].join('/')),
  };
}

/** The car that the register named; nothing when the service doesn't know it. */
export function fromVehicles(reply: VehicleSearchReply): MakeModel | undefined {
  const [car] = Array.isArray(reply) ? reply : [];
  if (!car?.zv_mmv_id) return undefined;
  return {
    id: car.zv_mmv_id,
    name: [car.zv_make_name, car.zv_model_name, car.zv_variant_name].filter(Boolean).join(' '),
    fuel_type: car.fuel,
    cc: car.cubic_capacity,
  };
}

export function fromRenewal(renewal: CvRenewalPrefill): Partial<Quotation> {
  const productType = getProductNameByValue(Number(renewal.vehicle_class));
  const { mmv_id, mmv_full_name, previous_insurer_id } = renewal;
  return {
    productType,
    coverageType: offered(
      coveragesOf(productType),
      getCoverageTypeNameByValue(Number(renewal.coverage_type)),
    ),
    vehicleNum: renewal.registration_number ?? '',
    registrationDate: day(renewal.registration_date),
    ...previousPolicy(renewal.previous_policy_expiry_date),
    previous_claim: 'No',
    modelName: mmv_id && mmv_full_name ? { id: mmv_id, name: mmv_full_name } : undefined,
    seatingCapacity: productType === 'PCV' ? String(renewal.seating_capacity ?? '') : '',
    gvw: productType === 'GCV' ? String(renewal.gross_vehicle_weight ?? '') : '',
    insuranceCompany: previous_insurer_id ? [previous_insurer_id] : [],
  };
}
