import {
  getAddOnsCVValues,
  getAddOnsPVValues,
  getCoverageTypeNameByValue,
  getImageTypeList,
  getProductNameByValue,
} from './tables';

test.each([
  ['New', 'GCV', [3, 6, 10]],
  ['Renewal', '', [1, 14, 2, 6, 10]],
  ['Rollover', 'PCV', [1, 2, 6, 11, 4, 12, 10]],
  ['Break-In', 'PCV', [2, 6, 1, 11, 4, 12, 13, 10]],
  ['Break-In', 'Private Car', [2, 6, 1, 13, 10]],
  ['renewal', 'PCV', []],
  ['', 'GCV', []],
])('documents of "%s" for "%s"', (businessType, product, codes) =>
  expect(getImageTypeList(businessType, product).map(({ value }) => value)).toEqual(codes),
);

test('codes of a service have names, unknown ones none', () => {
  expect([1, 2, 3, undefined, 7].map(getProductNameByValue)).toEqual([
    ...['PCV', 'GCV', 'MISC-D'],
    'Private Car',
    '',
  ]);
  expect([1, 3, 4].map(getCoverageTypeNameByValue)).toEqual(['Comprehensive', 'SAOD', undefined]);
});

test('add-ons become flags; those of another product add none', () => {
  expect(getAddOnsPVValues(['Tyre', 'Nil Depreciation', 'IMT 23'])).toEqual({
    'policy_issuance_extended.has_nil_depreciation_coverage': true,
    'policy_issuance_extended.includes_tyre_coverage': true,
  });
  expect(getAddOnsCVValues(['Tyre'])).toEqual({});
});
