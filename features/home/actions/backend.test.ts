import { backend } from '../../../sample-backend/inProcess';
import { store, type Thunk } from '../../../store';
import { GetAmsUserDetails } from '../../account/actions/ams';
import {
  GetBankDetails,
  GetUserDetails,
  poyalty_program,
  searchCity,
  searchPincode,
} from '../../account/actions/profile';
import { performReset } from '../../auth/actions/password';
import { getQuestionnair } from '../../auth/actions/questionnair';
import { userLogin } from '../../auth/actions/signIn';
import { getUserDetailsAfterLogin } from '../../auth/actions/user';
import { getBarGraphData } from '../../renewals/actions/renewalAll';
import { getContestDetails } from '../../rewards/actions/contest';
import { getLoyaltyStatus } from '../../rewards/actions/loyalty';
import { fetchUserConsentStatus, getConsentContract, partnerRerewal } from './feature';
import { updateInstaPay } from './instapay';
import {
  getAddsCarousal,
  getCarousal,
  getSales,
  getZVAutoLoansSales,
  getZVCardCount,
  getZVLoan,
  getZVSales,
} from './sales';
import { getActiveSurvey, getCampaignSurvey } from './survey';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const DATES = ['01/06/2025', '30/06/2025'] as const;

async function unanswered(steps: Record<string, Thunk<Promise<unknown>>>) {
  const names = [];
  for (const [name, step] of Object.entries(steps)) if (!(await store.dispatch(step))) names.push(name);
  return names;
}

test('a partner signs in, and the start and the home tab get every answer', async () => {
  const { db } = backend;
  const { user } = db.find('certified')!;
  const signIn = await store.dispatch(userLogin(user.email!, btoa(db.secrets.password)));
  expect(await store.dispatch(getUserDetailsAfterLogin(signIn!))).toMatchObject({
    executive: user.executive,
  });

  const code = user.executive_code;
  const partner = { executive_code: code };
  const documents = { consent_doc: [2, 1] };
  const steps: Record<string, Thunk<Promise<unknown>>> = {
    GetUserDetails: GetUserDetails(),
    GetBankDetails: GetBankDetails(user.executive),
    GetAmsUserDetails: GetAmsUserDetails(),
    getQuestionnair: getQuestionnair(),
    fetchUserConsentStatus: fetchUserConsentStatus(documents),
    getConsentContract: getConsentContract(documents),
    partnerRerewal: partnerRerewal(code),
    getSales: getSales(...DATES),
    getZVSales: getZVSales(...DATES),
    getZVCardCount: getZVCardCount(...DATES),
    getZVLoan: getZVLoan('06/01/2025', '06/30/2025'),
    getZVAutoLoansSales: getZVAutoLoansSales('2025-06-01', '2025-06-30', code),
    getCarousal: getCarousal(),
    getAddsCarousal: getAddsCarousal(),
    getActiveSurvey: getActiveSurvey(partner),
    getCampaignSurvey: getCampaignSurvey(partner),
    updateInstaPay: updateInstaPay(true),
    poyalty_program: poyalty_program(user.unique_code),
    searchCity: searchCity('Del'),
    searchPincode: searchPincode('1100'),
    performReset: performReset(db.secrets.password, 'New@12345'),
  };
  expect(await unanswered(steps)).toEqual([]);
  expect(await store.dispatch(performReset('wrong', 'New@12345'))).toBeUndefined();
});

test('the home tab of a new partner, of whom no service knows anything yet, has no failures', async () => {
  backend.control.fail('*', 204, '', Infinity);
  const steps = {
    GetBankDetails: GetBankDetails(7),
    getSales: getSales(...DATES),
    getZVSales: getZVSales(...DATES),
    getZVCardCount: getZVCardCount(...DATES),
    getZVLoan: getZVLoan('06/01/2025', '06/30/2025'),
    getZVAutoLoansSales: getZVAutoLoansSales('2025-06-01', '2025-06-30'),
    getBarGraphData: getBarGraphData(),
    getContestDetails: getContestDetails('SP10001', 0),
    getLoyaltyStatus: getLoyaltyStatus(),
  };
  expect(await unanswered(steps)).toEqual([]);
});
