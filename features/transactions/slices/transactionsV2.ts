import { type Change, tableReducer } from '../../../store/reducer';
import type { PolicyIssuanceTicketPage } from '../../requests/slices/records';
import type {
  AutoLoanPage,
  CardLeadPage,
  CkycCase,
  CountedPage,
  HealthOrderPage,
  HealthPlanSummary,
  HelpdeskTicket,
  Insurer,
  LifeInsurer,
  LifeOrder,
  LifePlanSummary,
  LoanLead,
  NextPage,
  Policy,
  RecoveryCase,
} from './rows';

/** The request lists are emptied whenever one of them is asked for. */
type RequestList<Page> = Page | never[] | null;

/** The last page of each list, as the server sent it. A screen keeps the rows that it shows itself. */
type TransactionsState = {
  type: string | null;
  /** One flag for all lists of sold business, another for the lists of requests. */
  loading: boolean;
  isRequesting: boolean;
  twoWheelerDetails: NextPage<Policy> | null;
  privateCarDetails: NextPage<Policy> | null;
  cvDetails: NextPage<Policy> | null;
  healthDetails: CountedPage<Policy> | null;
  lifeDetails: NextPage<Policy> | null;
  zvhealthDetails: HealthOrderPage | null;
  zvhealthCards: HealthPlanSummary[] | null;
  zvlifeDetails: CountedPage<LifeOrder> | null;
  zvlifeCards: LifePlanSummary | null;
  zvhAutoLoanDetails: AutoLoanPage | null;
  zvAutoLoanDisbursal: AutoLoanPage | null;
  cardDetails: CardLeadPage | null;
  cardLenders: string[] | null;
  zvloan: CountedPage<LoanLead> | null;
  loanLenders: string[] | null;
  twoWheelerInsurerDetails: Insurer[] | null;
  privateCarInsurerDetails: Insurer[] | null;
  cvInsurerDetails: Insurer[] | null;
  healthInsurerDetails: Insurer[] | null;
  lifeInsurerDetails: LifeInsurer[] | null;
  openRequestDetails: RequestList<CountedPage<HelpdeskTicket>>;
  openResolvedDetails: RequestList<CountedPage<HelpdeskTicket>>;
  policyOpenData: RequestList<PolicyIssuanceTicketPage>;
  ckycMotorData: RequestList<NextPage<CkycCase>>;
  PYPData: RecoveryCase[] | null;
};

const initial: TransactionsState = {
  type: null,
  loading: false,
  isRequesting: false,
  twoWheelerDetails: null,
  privateCarDetails: null,
  cvDetails: null,
  healthDetails: null,
  lifeDetails: null,
  zvhealthDetails: null,
  zvhealthCards: null,
  zvlifeDetails: null,
  zvlifeCards: null,
  zvhAutoLoanDetails: null,
  zvAutoLoanDisbursal: null,
  cardDetails: null,
  cardLenders: null,
  zvloan: null,
  loanLenders: null,
  twoWheelerInsurerDetails: null,
  privateCarInsurerDetails: null,
  cvInsurerDetails: null,
  healthInsurerDetails: null,
  lifeInsurerDetails: null,
  openRequestDetails: null,
  openResolvedDetails: null,
  policyOpenData: null,
  ckycMotorData: null,
  PYPData: null,
};

type Field = Exclude<keyof TransactionsState, 'type' | 'loading' | 'isRequesting'>;
const keep =
  (field: Field, flags: Partial<TransactionsState> = {}): Change<TransactionsState> =>
  (_, reply) => ({ [field]: reply, ...flags });
const keepPage = (field: Field) => keep(field, { loading: false });
const keepRequests = (field: Field) => keep(field, { isRequesting: false });

const idle = { loading: false, isRequesting: false };
const requestsIdle = { isRequesting: false };
const requestsAsked: Partial<TransactionsState> = {
  isRequesting: true,
  openResolvedDetails: [],
  openRequestDetails: [],
  policyOpenData: [],
  ckycMotorData: [],
  PYPData: [],
};

export const transactionsV2Reducer = tableReducer<TransactionsState>(
  initial,
  {
    TRANSACTION_LOADING: { loading: true },
    CLEAR_TRANSACTION_V2: idle,
    TRANSACTION_LOADING_CLOSE: idle,

    GET_TWO_WHEELER_TRANSACTION_SUCCESS: keepPage('twoWheelerDetails'),
    CLEAR_PRIVATECAR_TRANSACTION: { privateCarDetails: null },
    GET_PRIVATE_CAR_TRANSACTION_SUCCESS: keepPage('privateCarDetails'),
    CLEAR_CV_TRANSACTIONS: { cvDetails: null },
    GET_CV_TRANSACTION_SUCCESS: keepPage('cvDetails'),
    GET_HEALTH_TRANSACTION_SUCCESS: keepPage('healthDetails'),
    GET_LIFE_TRANSACTION_SUCCESS: keepPage('lifeDetails'),
    GET_ZVHEALTH_TRANSACTION_SUCCESS: keepPage('zvhealthDetails'),
    GET_ZVLIFE_TRANSACTION_SUCCESS: keepPage('zvlifeDetails'),
    GET_ZVHAUTO_LEADS_SUCCESS: keepPage('zvhAutoLoanDetails'),
    GET_ZVLOAN_DISBURSAL__SUCCESS: keepPage('zvAutoLoanDisbursal'),
    GET_CREDIT_CARD_TRANSACTION_SUCCESS: keepPage('cardDetails'),
    GET_ZVLOAN_TRANSACTION_SUCCESS: keepPage('zvloan'),

    GET_ZVHEALTH_CARDS_SUCCESS: keep('zvhealthCards'),
    GET_ZVLIFE_CARDS_SUCCESS: keep('zvlifeCards'),
    GET_TWO_WHEELER_INSURER_LIST_SUCCESS: keep('twoWheelerInsurerDetails'),
    GET_PRIVATE_CAR_INSURER_LIST_SUCCESS: keep('privateCarInsurerDetails'),
    GET_CV_INSURER_LIST_SUCCESS: keep('cvInsurerDetails'),
    GET_HEALTH_INSURER_LIST_SUCCESS: keep('healthInsurerDetails'),
    GET_LIFE_INSURER_LIST_SUCCESS: keep('lifeInsurerDetails'),
    GET_CREDIT_CARD_LENDERS_SUCCESS: keep('cardLenders'),
    GET_LOAN_LENDERS_SUCCESS: keep('loanLenders'),

    GET_OPEN_REQUEST_PENDING: requestsAsked,
    GET_RESOLVED_REQUEST_PENDING: requestsAsked,
    GET_POLICY_OPEN_PENDING: requestsAsked,
    GET_CKYC_MOTOR_PENDING: requestsAsked,
    GET_PYP_PENDING: requestsAsked,
    GET_OPEN_REQUEST_FAIL: requestsIdle,
    GET_RESOLVED_REQUEST_FAIL: requestsIdle,
    GET_POLICY_OPEN_FAIL: requestsIdle,
    GET_CKYC_MOTOR_FAIL: requestsIdle,
    GET_PYP_FAIL: requestsIdle,
    GET_OPEN_REQUEST_SUCCESS: keepRequests('openRequestDetails'),
    GET_RESOLVED_REQUEST_SUCCESS: keepRequests('openResolvedDetails'),
    GET_POLICY_OPEN_SUCCESS: keepRequests('policyOpenData'),
    GET_CKYC_MOTOR_SUCCESS: keepRequests('ckycMotorData'),
    GET_PYP_SUCCESS: keepRequests('PYPData'),
  },
  // The list of closed requests, which another slice keeps, begins with GET_POLICY_OPEN_PENDING too.
  { GET_POLICY_CLOSE_SUCCESS: requestsIdle },
);
