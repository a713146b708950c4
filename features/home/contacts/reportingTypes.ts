/** The kinds of support contacts by the service's `reporting_type`. */
export const ReportingTypeLabels: Readonly<Record<string, string>> = {
  1: 'Partner to Tele-RM Reporting',
  2: 'Partner to Field-RM Reporting',
  3: 'Employee to Employee Reporting',
  4: 'Employee to Health Expert Reporting',
  5: 'Partner to Key Relationship-FRM Reporting',
  6: 'Partner to Activation-FRM Reporting',
  7: 'Partner to Acquisition-FRM Reporting',
  8: 'Partner to Health-FRM Reporting',
  9: 'Partner to Life-FRM Reporting',
  10: 'Partner to Renewal-TRM Reporting',
  11: 'Partner to Employee Reporting',
  12: 'BPSUP to Employee Reporting',
  13: 'Partner to Life-TRM Reporting',
  14: 'Partner to CC TRM Reporting',
  15: 'Partner to CC Health-TRM Reporting',
  16: 'Partner to CC Life-TRM Reporting',
  17: 'Dealer to RM Reporting',
  18: 'Partner to Health-TRM Reporting',
  19: 'Partner to Insurer-FLS Reporting',
  20: 'Partner to Motor Health Life FRM Hybrid',
  21: 'Partner to Motor Life FRM Hybrid',
  22: 'Partner to Motor Health FRM Hybrid',
  23: 'Partner to Health Life FRM Hybrid',
  26: 'Tele Health',
  null: 'Partner to Partner Reporting',
};

/** Those who advise on several lines at once have a picture of their own. */
export const isHybrid = (type: unknown) => type === 20 || type === 21 || type === 22;
