import { findFault } from '../../../components/kit/validation';
import { checks, proposalBody, type Vehicle } from './vehicle';

const lorry: Vehicle = {
  ...{
    categoryName: 'GCV',
    manufacturName: 'Bhima',
    vehicleModel: 'Urja',
    modelVarient: 'Plus',
    regRto: 'Pune',
  },
  ...{ variantId: 3, rtoId: 12, insurerId: 5 },
};
const used: Vehicle = {
  ...lorry,
  ...{ typeBusiness: 'Rollover', purchasingYear: '2020-06-14', manufacturYear: 2019 },
  ...{ previousPolicyDate: '2024-04-01', previousInsurance: 'Ashray', claim: 'No', ncb: '20%' },
};
const common = { customer: { registration_city: 12 }, variant: 3, executive: 9 };
const past = {
  ...{ has_prev_policy: true, is_new: false, purchase_date: '2020-06-14', manufacturing_year: 2019 },
  ...{ previous_insurer: 5, previous_policy_enddate: '2024-04-01' },
};

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 5) }));
afterEach(() => jest.useRealTimers());

test.each<[string, Vehicle, object]>([
  ['a used vehicle', used, { ...past, claim_previousyear: false, previous_yearncb: '20' }],
  ['one with a claim', { ...used, claim: 'Yes' }, { ...past, claim_previousyear: true }],
  [
    'a new one, after a used one was described',
    { ...used, typeBusiness: 'New Vehicle' },
    { has_prev_policy: false, is_new: true, purchase_date: '2024-3-5', manufacturing_year: 2024 },
  ],
])('%s goes out with what the form shows', (_, vehicle, body) => {
  expect(findFault(vehicle, checks)).toBeUndefined();
  expect(proposalBody(vehicle, 9)).toEqual({ ...common, ...body });
});

test.each<[string, Vehicle]>([
  ['Please enter category list', {}],
  ['Please enter type of business', lorry],
  ['Please enter previous policy end date', { ...used, previousPolicyDate: undefined }],
  ['Please enter previous year NCB', { ...used, ncb: undefined }],
])('the first thing that is missing is told: "%s"', (message, vehicle) =>
  expect(findFault(vehicle, checks)).toBe(message),
);
