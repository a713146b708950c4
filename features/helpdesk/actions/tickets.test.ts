import { backend } from '../../../sample-backend/inProcess';
import { store, type Thunk } from '../../../store';
import {
  submitInspection as submitClaim,
  submitInwarding,
  submitPolicyRequestV3,
} from '../../requests/actions/submit';
import { acceptanceBody, type Payment, policyRequestBody } from '../../requests/direct-payment/payment';
import * as direct from '../../requests/direct-payment/policyRequest';
import * as inwarding from '../../requests/inwarding/inwardedPolicy';
import { issuanceBody } from '../../requests/older-issuance/issuance';
import {
  directPaymentPhoto,
  followupReplyBody,
  quotationPhoto,
  slotReplyBody,
} from '../../requests/timeline/followupReply';
import { claimTicketBody, OPERATIONAL, subTypesOf } from '../claims/claimTicket';
import { begin, endorsementBody, typed, withDetails } from '../endorsements/endorsement';
import { supportTicketBody } from '../tickets/supportTicket';
import { ticketReplyBody } from '../tickets/ticketReply';
import { blankTicket, inspectionForm, quotationForm } from '../tickets/vehicleTicket';
import * as claims from './claims';
import * as inspections from './inspection';
import * as tickets from './tickets';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../platform/formFile', () => ({
  toFormFile: ({ name, type }: { name: string; type: string }) => new File(['photo'], name, { type }),
}));

const { control, signIn } = backend;
const slice = () => store.getState().app.helpdesk;

let partner_code: string;
beforeEach(() => {
  control.reset();
  const session = signIn();
  partner_code = session.user.executive_code!;
  store.dispatch({ type: 'user:loginSuccess', payload: { data: session } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token: session.token } });
  store.dispatch(tickets.resetHelpdeskState());
});

const photo = (name: string) => ({ uri: `file:///${name}`, name, type: 'image/jpeg' });
const sent = (name: string) => ({ name, size: 5 });

const car = {
  ...blankTicket,
  name: 'Suvaris Samay',
  vehicleNum: 'mh12ab1234',
  year: '2023',
  ncb: '20%',
  city: 'Pune',
  desc: 'Please be quick',
};

/** The first request of the sample partner waits for documents. */
const request = {
  id: 70_000,
  ticket_id: 'PI70000',
  policy_issuance_status: 6,
  policy_issuance_sub_status: 1,
};
const replyFields: [string, unknown][] = [
  ['comment', 'Here'],
  ['is_partner', 'true'],
  ['is_additional_demand', 'true'],
  ['ticket_id', 'PI70000'],
  ['ticket_status', '6'],
  ['ticket_sub_status', '1'],
];

const insurer = { id: 2, insurer_name: 'Sagar Suraksha' };
const payment: Payment = {
  mode: 1,
  customer: {
    email: 'asha@example.in',
    phone: '9000000002',
    nomineeName: 'Ravi',
    nomineeAge: '',
    nomineeRelationship: '',
  },
  files: { pan: photo('pan.jpg'), aadhaar: photo('aadhaar.jpg') },
  others: [photo('b.jpg'), photo('a.jpg')],
};

type Submit = (body: object) => Thunk<Promise<unknown>>;
type Body = [about: string, submit: Submit, body: object, fields: [name: string, value: unknown][]];
/** Each form of the help desk and of the offline requests adds the body that it makes. */
const bodies: Body[] = [
  [
    'a support ticket, with the fault that was shown between two photos',
    tickets.submitTicket,
    supportTicketBody(
      tickets.TicketQueue.PAYOUT,
      { title: 'June', description: 'Payout missing' },
      { email: 'partner@example.in', mobile: '9000000001' },
      { file2: photo('b.jpg'), file1: photo('a.jpg') },
      1,
    ),
    [
      ['queue', 'payout'],
      ['title', 'June'],
      ['description', 'Payout missing'],
      ['submitter_email', 'partner@example.in'],
      ['submitter_phoneno', '9000000001'],
      ['product', 'ZV Partner'],
      ['loadingLocal', 'false'],
      ['file2', sent('b.jpg')],
      ['validate', 'false'],
      ['file1', sent('a.jpg')],
    ],
  ],
  [
    'a new nominee without his relation, in the order of the service',
    tickets.submitEndorsementTicket,
    endorsementBody(
      { selectedEndorsement: 'cv', policyNumber: '12/34' },
      withDetails(
        {
          ...begin('Nominee', 'Nominee Change'),
          values: { 'Nominee Age': typed('41'), 'Nominee Name': typed('Asha') },
        },
        {
          endorsement_response: [{}, {}, {}],
          documents: [
            { id: 9, name: 'Letter' },
            { id: 5, name: 'Card' },
          ],
        },
      ),
      { 1: photo('b.jpg'), 0: photo('a.jpg') },
    ),
    [
      ['product', 'cv'],
      ['policy_number', '12/34'],
      ['details[0]category', 'Nominee'],
      ['details[0]sub_category', 'Nominee Name'],
      ['details[0]value', 'Asha'],
      ['details[1]category', 'Nominee'],
      ['details[1]sub_category', 'Nominee Relation'],
      ['details[1]value', ''],
      ['details[2]category', 'Nominee'],
      ['details[2]sub_category', 'Nominee Age'],
      ['details[2]value', '41'],
      ['documents[0]file', sent('a.jpg')],
      ['documents[0]type', 'Letter'],
      ['documents[1]file', sent('b.jpg')],
      ['documents[1]type', 'Card'],
    ],
  ],
  [
    'a request for a quotation, with the photos in their order',
    tickets.submitQuote,
    quotationForm.bodyOf({ ...car, idv: '450000' }, 'ZV1', {
      other_q: photo('b.jpg'),
      rc_q: photo('a.jpg'),
    }),
    [
      ['variant_q', 'Suvaris Samay'],
      ['rto_q', 'Pune'],
      ['ncb_q', '20%'],
      ['vehicle_no_q', 'MH12AB1234'],
      ['manufacturing_year_q', '2023'],
      ['vehicle_idv_q', '450000'],
      ['partner_code', 'ZV1'],
      ['description', 'Please be quick'],
      ['claim_previous_year_q', 'false'],
      ['queue', 'quotation'],
      ['rc_q', sent('a.jpg')],
      ['other_q', sent('b.jpg')],
    ],
  ],
  [
    'a matter about an inspection, with the subject at its end',
    tickets.submitInspection,
    inspectionForm.bodyOf(
      { ...car, claim: true, ncb: '0%', insurer: 'Himadri General', title: 'No link' },
      'ZV1',
      { other_i: photo('a.jpg') },
    ),
    [
      ['variant_i', 'Suvaris Samay'],
      ['rto_i', 'Pune'],
      ['ncb_i', '0%'],
      ['vehicle_no_i', 'MH12AB1234'],
      ['manufacturing_year_i', '2023'],
      ['insurer_i', 'Himadri General'],
      ['partner_code', 'ZV1'],
      ['description', 'Please be quick'],
      ['claim_previous_year_i', 'true'],
      ['queue', 'inspection'],
      ['other_i', sent('a.jpg')],
      ['title', 'No link'],
    ],
  ],
  [
    'an answer without a comment',
    tickets.submitFollowupAdditional,
    ticketReplyBody(69_000, photo('a.jpg'), ''),
    [
      ['id', '69000'],
      ['documents[0]', sent('a.jpg')],
    ],
  ],
  [
    "a request for a lorry's policy, without what was typed for a new vehicle",
    tickets.submitPolicyRequest,
    issuanceBody(
      {
        ...{ productId: 2, commercialVehicleClassId: 2, coverageTypeId: 1, insurerId: 7, businessId: 3 },
        ...{ engineNum: 'EN123', vehicleNum: 'MH12AB1234', grossPremium: '12500', paymentModeId: 1 },
        ...{ emailId: 'a@b.in', phoneNo: '9000000001', nomineeName: '', nomineeAge: '40', desc: 'Soon' },
      },
      'ZV1',
      { file1: photo('b.jpg'), file0: photo('a.jpg') },
    ),
    [
      ['coverage_type', '1'],
      ['partner_code', 'ZV1'],
      ['product', '2'],
      ['insurer', '7'],
      ['gross_premium', '12500'],
      ['payment_mode', '1'],
      ['customer_email_id', 'a@b.in'],
      ['contact_number', '9000000001'],
      ['business_type', '3'],
      ['ticket_source', '2'],
      ['commercial_vehicle_class', '2'],
      ['file0', sent('a.jpg')],
      ['registration_number', 'MH12AB1234'],
      ['file1', sent('b.jpg')],
      ['nominee_age', '40'],
      ['remarks', 'Soon'],
    ],
  ],
  [
    'a matter about a claim, with its photos in the order of their places',
    submitClaim,
    claimTicketBody(
      { policy_number: '12/34', lob: 'Private Car' },
      { type: OPERATIONAL, subType: subTypesOf(OPERATIONAL)[5], description: 'No order yet' },
      'P1',
      { file3: photo('c.jpg'), files1: photo('a.jpg') },
    ),
    [
      ['title', '12/34'],
      ['description', 'No order yet'],
      ['product', 'Private Car'],
      ['queue', 'claims'],
      ['partner_code', 'P1'],
      ['claims_issue_type', '1'],
      ['policy_number', '12/34'],
      ['claims_sub_issue_type', '6'],
      ['files1', sent('a.jpg')],
      ['file3', sent('c.jpg')],
    ],
  ],
  [
    'an answer on a request for quotations',
    tickets.submitTicketFollowup,
    followupReplyBody(request, 'Here', [photo('b.jpg'), photo('a.jpg')], quotationPhoto),
    [...replyFields, ['file0', sent('b.jpg')], ['file1', sent('a.jpg')]],
  ],
  [
    'an answer on a request that is paid directly',
    tickets.submitTicketFollowup,
    followupReplyBody(request, 'Here', [photo('b.jpg'), photo('a.jpg')], directPaymentPhoto),
    [
      ...replyFields,
      ['direct_payment_documents.0.document_file', sent('b.jpg')],
      ['direct_payment_documents.0.document_type', '10'],
      ['direct_payment_documents.1.document_file', sent('a.jpg')],
      ['direct_payment_documents.1.document_type', '10'],
    ],
  ],
  [
    'an answer from the list of all requests, with a photo alone',
    tickets.submitTicketFollowup,
    slotReplyBody(request, '', { file3: photo('a.jpg') }),
    [
      ['comment', ''],
      ['ticket_status', '6'],
      ['ticket_sub_status', '1'],
      ['is_additional_demand', 'true'],
      ['is_partner', 'true'],
      ['ticket_id', 'PI70000'],
      ['file3', sent('a.jpg')],
    ],
  ],
  [
    'a lorry that is paid by cheque, its documents counted on from the first step to the second',
    submitPolicyRequestV3,
    policyRequestBody(
      direct.requestFields(
        {
          ...direct.blank,
          ...{ productType: 'GCV', proposerType: 0, businessType: 'Renewal', coverageType: 'Comprehensive' },
          ...{ registrationNumber: 'mh12AB1234', preferedInsurer: insurer, additionalRequirment: 'CNG' },
          ...{ shortTermPolicy: true, shortTermStartDate: '01/02/2027', shortTermEndDate: '01/05/2027' },
        },
        ['https://files/notice.pdf', undefined, photo('rc.jpg')],
        false,
      ),
      { ...payment, mode: 2, files: { ...payment.files, cheque: photo('cheque.jpg') } },
      'P1',
    ),
    [
      ['product', '2'],
      ['commercial_vehicle_class', '2'],
      ['proposer_type', '0'],
      ['business_type', '2'],
      ['coverage_type', '1'],
      ['insurer', '2'],
      ['registration_number', 'mh12AB1234'],
      ['remarks', 'CNG'],
      ['is_short_term_policy', 'true'],
      ['short_term_start_date', '01-02-2027'],
      ['short_term_end_date', '01-05-2027'],
      ['direct_payment_documents.0.document_type', '10'],
      ['direct_payment_documents.0.document_file', 'https://files/notice.pdf'],
      ['direct_payment_documents.1.document_type', '10'],
      ['direct_payment_documents.1.document_file', sent('rc.jpg')],
      ['has_claim_in_prev_year', 'false'],
      ['customer_email_id', 'asha@example.in'],
      ['contact_number', '9000000002'],
      ['partner_code', 'P1'],
      ['ticket_source', '2'],
      ['payment_mode', '2'],
      ['nominee_name', 'Ravi'],
      ['direct_payment_documents.2.document_type', '8'],
      ['direct_payment_documents.2.document_file', sent('aadhaar.jpg')],
      ['direct_payment_documents.3.document_type', '7'],
      ['direct_payment_documents.3.document_file', sent('pan.jpg')],
      ['direct_payment_documents.4.document_type', '9'],
      ['direct_payment_documents.4.document_file', sent('cheque.jpg')],
    ],
  ],
  [
    'an accepted quote that is paid by link, with further documents',
    tickets.submitTicketFollowup,
    acceptanceBody(
      {
        ...{ ticket_id: 'PI70000', policy_issuance_status: 7, policy_issuance_sub_status: 2 },
        insurancePreference: { insurer_name: 'Sagar Suraksha', premium_amount: 5400 },
      },
      payment,
    ),
    [
      ['customer_email_id', 'asha@example.in'],
      ['contact_number', '9000000002'],
      ['nominee_name', 'Ravi'],
      ['nominee_age', ''],
      ['nominee_relationship', ''],
      ['is_partner', 'true'],
      ['quotation_documents.0.document_file', sent('aadhaar.jpg')],
      ['quotation_documents.0.document_type', '8'],
      ['quotation_documents.1.document_file', sent('pan.jpg')],
      ['quotation_documents.1.document_type', '7'],
      ['quotation_documents.2.document_file', sent('b.jpg')],
      ['quotation_documents.2.document_type', '10'],
      ['quotation_documents.3.document_file', sent('a.jpg')],
      ['quotation_documents.3.document_type', '10'],
      [
        'insurer_preferences',
        '[{"insurer_name":"Sagar Suraksha","premium_amount":5400,"payment_mode":1,"confirm_quote":true}]',
      ],
      ['is_additional_demand', 'true'],
      ['ticket_id', 'PI70000'],
      ['ticket_status', '7'],
      ['ticket_sub_status', '2'],
    ],
  ],
  [
    'a school bus whose policy was issued elsewhere and paid by cheque',
    submitInwarding,
    inwarding.inwardingBody(
      {
        ...{ product: 'School Bus', policyNumber: 'AB1234', insurer, paymentMode: 'Cheque/DD' },
        ...{ chequeNumber: '123', chequeDate: '05/03/2024', micrCode: 'M1' },
      },
      {
        confirmation: photo('d.jpg'),
        permit: photo('c.jpg'),
        cheque: photo('b.jpg'),
        policy: photo('a.pdf'),
      },
      'P1',
    ),
    [
      ['executive_code', 'P1'],
      ['product_type', '1'],
      ['policy_number', 'AB1234'],
      ['payment_detail.referenceid', 'AB1234'],
      ['insurer', '2'],
      ['is_direct_inwarded', 'true'],
      ['payment_detail.payment_instrument', '1'],
      ['source_type', '3'],
      ['documents.0.document_type', '1'],
      ['documents.0.document', sent('a.pdf')],
      ['payment_detail.cheque_number', '123'],
      ['payment_detail.cheque_date', '2024-03-05'],
      ['documents.1.document_type', '6'],
      ['documents.1.document', sent('b.jpg')],
      ['payment_detail.cheque_micr_code', 'M1'],
      ['documents.2.document_type', '4'],
      ['documents.2.document', sent('c.jpg')],
      ['documents.3.document_type', '16'],
      ['documents.3.document', sent('d.jpg')],
    ],
  ],
  [
    'a car whose policy was issued elsewhere and paid by card, without what belongs to a cheque',
    submitInwarding,
    inwarding.inwardingBody(
      {
        ...inwarding.blank,
        product: 'Private Car',
        policyNumber: 'AB1',
        insurer,
        paymentMode: 'Card/Net Banking',
      },
      { policy: photo('a.pdf'), confirmation: photo('d.jpg') },
      'P1',
    ),
    [
      ['executive_code', 'P1'],
      ['product_type', '5'],
      ['policy_number', 'AB1'],
      ['payment_detail.referenceid', 'AB1'],
      ['insurer', '2'],
      ['is_direct_inwarded', 'true'],
      ['payment_detail.payment_instrument', '0'],
      ['source_type', '3'],
      ['documents.0.document_type', '1'],
      ['documents.0.document', sent('a.pdf')],
      ['documents.1.document_type', '16'],
      ['documents.1.document', sent('d.jpg')],
    ],
  ],
];

test.each(bodies)('%s goes out field by field', async (_, submit, body, fields) => {
  expect(await store.dispatch(submit(body))).toBeDefined();
  expect(control.calls.at(-1)!.form).toEqual(fields);
});

const message = expect.stringMatching(/ticket raised successfully\.Your ticket id is \d+$/);
const detail = expect.any(String);
const policy = { product: 'motor', policy_number: '12/34' };
type Family = [submit: Submit, body: object, success: string, failure: string | null, data: object];
const families: Family[] = [
  [
    tickets.submitTicket,
    { queue: 'others', title: 'A', description: 'B' },
    'helpdesk:submitTicketSuccess',
    'helpdesk:submitTicketError',
    { message },
  ],
  [
    tickets.submitEndorsementTicket,
    { ...policy, details: [{ category: 'Nominee', sub_category: 'Relation', value: '' }] },
    'endorseSuccess',
    null,
    { id: expect.any(Number) },
  ],
  [tickets.submitQuote, { queue: 'quotation', description: 'B' }, 'quoteSuccess', null, { detail }],
  [
    tickets.submitInspection,
    { queue: 'inspection', description: 'B' },
    'inspectionSuccess',
    null,
    { detail },
  ],
  [tickets.submitPolicyRequest, { product: 1, coverage_type: 1 }, 'POLICY_TICKETS_SUCCESS', null, { detail }],
];

test.each(families)('%# a ticket is kept, a failure too', async (submit, body, success, failure, data) => {
  const form = { partner_code, ...body };
  control.fail('*', 400, { detail: ['Not now'] });
  expect(await store.dispatch(submit(form))).toBeUndefined();
  expect(slice()).toMatchObject({ type: failure, error: 'Not now', loading: false });
  await store.dispatch(submit(form));
  expect(slice()).toMatchObject({ type: success, data, loading: false });
  expect(store.getState().common.message).toBeNull();
});

test('any good answer means that a ticket stands', async () => {
  control.next('createTicket', { status: 200, body: '' });
  const form = { queue: 'others', title: 'A', description: 'B' };
  expect(await store.dispatch(tickets.submitTicket(form))).toBeDefined();
  expect(slice().type).toBe('helpdesk:submitTicketSuccess');
});

test('claims are counted, listed and searched', async () => {
  expect(await store.dispatch(claims.getClaim())).toMatchObject({
    total_claims: slice().claimData.total_claims,
  });
  expect(slice().claimData.total_claims).toBeGreaterThan(0);
  await store.dispatch(claims.getClaimStatusList('both', 2));
  expect(slice().data).toMatchObject({ current: 2 });
  await store.dispatch(claims.getSearchList('both', 2, 'CL & 7'));
  expect(control.calls.at(-1)!.params).toMatchObject({ page_no: '2', search_text: 'CL & 7' });
  control.next('listSearchClaim', { status: 200, body: { response: 'none' } });
  await store.dispatch(claims.getSearchList('both', 1, 'x'));
  expect(slice().searchClaim).toEqual([]);
});

test('self-inspections come page by page, and one can be changed', async () => {
  const page = await store.dispatch(inspections.getInspectionList(2));
  const { results, current } = store.getState().app.inspection;
  expect([results, current]).toEqual([page!.results, 2]);
  const { id } = results![0] as { id: number };
  await store.dispatch(inspections.updateInspection(id, { status: 'Booked' }));
  expect(store.getState().app.inspection.updatedInspection).toMatchObject({ id, status: 'Booked' });
});
