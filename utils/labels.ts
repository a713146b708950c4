/** Labels of the codes 1, 2, 3 and so on. Any other code has none, a number written as text included. */
export const labels =
  (...texts: string[]) =>
  (code: unknown) =>
    texts.find((_, index) => index + 1 === code);

/** Loan status. */
export const getStatusData = labels(
  'Loan Application Initiated',
  'Documentation Uploading',
  'Documents Sent To Bank',
  'Quotation Received from Bank',
  'Original Sanction Letter Generated',
  'Loan Disbursed',
);
/** Loan sub-status. */
export const getSubStatusData = labels(
  'In Progress',
  'Completed',
  'Rejected By Customer',
  'Rejected By Bank',
);
export const businessType = labels('New Business', 'Renewal', 'Rollover', 'Break-in');
export const coverageType = labels('Comprehensive', 'Third Party', 'SAOD', 'SATP');
/** Class of a commercial vehicle. */
export const CommercialType = labels('PCV', 'GCV', 'MIS_D');
/** What a customer asked the advisors about. */
export const queryType = labels(
  'Four Wheeler ',
  'Two Wheeler ',
  'Health ',
  'Life ',
  'Travel ',
  'Commercial Vehicle',
);

export const getvehicleType = (vehicleClass: unknown) =>
  vehicleClass === 0 ? '(Four Wheeler)' : vehicleClass === 1 ? '(Two Wheeler)' : '(CV)';

export const attachedTitle = (status: unknown) =>
  status === 'Payment Link Received' ? 'Attach reference id document' : 'Attach any supporting document';

const ADDONS = new Map([
  ['has_nil_depreciation_coverage', 'Nil Depreciation'],
  ['includes_consumables_coverage', 'Consumable'],
  ['includes_engine_coverage', 'Engine'],
  ['includes_tyre_coverage', 'Tyre'],
  ['includes_imt_23_extension', 'IMT 23'],
  ['has_geographical_extension_coverage', 'Geographical Extension'],
]);

/** The add-ons of a policy that are set to true. */
export const addonsType = (addons: object) =>
  Object.entries(addons)
    .filter(([, isIncluded]) => isIncluded === true)
    .map(([name]) => ADDONS.get(name) ?? '')
    .join(', ');

const STATUS_COLORS = new Map([
  ['Policy Issued', '#3d8c40'],
  ['Payment Link Received', '#52B355'],
  ['Payment Request Rejected', '#52B355'],
  ['Additional Demand', '#dc3545'],
  ['Payment Request Expired', '#dc3545'],
  ['Quotation Received', '#dc3545'],
  ['Quotation Request Expired', '#dc3545'],
  ['Quotation Request Rejected', '#dc3545'],
]);

/** Colour of an offline request's status; orange while it is being worked on. */
export const headerTitle = (status: string) => STATUS_COLORS.get(status) ?? '#F28021';
