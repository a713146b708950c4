import { addonsType, getStatusData, getvehicleType, headerTitle } from './labels';

test('labels codes and statuses', () => {
  expect([1, 6, 7, 0, '1'].map(getStatusData)).toEqual([
    'Loan Application Initiated',
    'Loan Disbursed',
    ...Array(3).fill(undefined),
  ]);
  expect([0, 1, '0'].map(getvehicleType)).toEqual(['(Four Wheeler)', '(Two Wheeler)', '(CV)']);
  expect(['Policy Issued', 'Anything'].map(headerTitle)).toEqual(['#3d8c40', '#F28021']);
  const addons = {
    includes_tyre_coverage: true,
    other: true,
    includes_engine_coverage: 1,
    has_nil_depreciation_coverage: true,
  };
  expect(addonsType(addons)).toBe('Tyre, , Nil Depreciation');
});
