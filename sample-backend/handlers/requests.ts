/*
 * Handles requests for policies and quotations: listing them, raising new ones and adding
 * follow-ups, plus the vehicle data that fills their forms. `requestRows` gives the one list
 * behind these steps, and both raising and following up change it in place, so the next listing
 * shows the result. Handlers that write check the required fields and the numbering of documents
 * first, so a refused call leaves no trace. The vehicle answers keep no state; digits in the
 * number sent choose the case.
 */
import { fail, type Call, type Handlers } from '../call';
import { daysAgo, now } from '../data/dates';
import { FILES } from '../data/files';
import { makeFollowup, makeIssuance } from '../data/policies';
import { CITIES, INSURERS } from '../data/random';

/**
 * `raise` and `followupTickets` change what this returns, so it has to be the kept array and not a
 * copy.
 */
const requestRows = (call: Call) => call.rows(makeIssuance, { list: 'getPolicyOpenList', count: 40 });

function requests(call: Call) {
  // Both filters arrive as text, "true" or "false", so the stored booleans are compared as text. A
  // filter that is missing or empty lets every row through.
  const { is_quotation_queue, request_status } = call.params;
  const { results, current, total_pages } = call.page(
    requestRows(call).filter(
      (row) =>
        (!is_quotation_queue || String(row.is_quotation) === is_quotation_queue) &&
        (!request_status || String(row.is_resolved) === request_status),
    ),
  );
  return { page: current, total_page: total_pages, data: results };
}

function raise(call: Call) {
  const rows = requestRows(call);
  const { body } = call;
  // One above the highest id so far and never below 70001, which is also the first id if there are
  // no rows.
  const id = Math.max(70_000, ...rows.map((row) => row.id)) + 1;
  // Only the number of documents matters: each uploaded one is listed below with the same sample
  // file.
  const documents = Object.keys(body).filter((name) => name.endsWith('.document_file'));
  // Form fields are text, so a flag is true only if it reads "true", and numbers are converted one
  // by one. Names with dots, such as "policy_issuance_extended.ncb", are plain keys of the body
  // and not nested objects.
  const isQuotation = body.is_quotation_ticket === 'true';
  rows.unshift({
    id,
    ticket_id: `PI${id}`,
    queue: isQuotation ? 'quotation' : 'policy issuance',
    title: 'Suvaris Samay VXI',
    transaction_date: now(),
    created: now(),
    branch: CITIES[0],
    assigned_to: '',
    product: Number(body.product),
    commercial_vehicle_class: Number(body.commercial_vehicle_class ?? 0),
    business_type: Number(body.business_type),
    coverage_type: Number(body.coverage_type),
    chassis_number: body.chassis_number ?? '',
    registration_number: body.registration_number ?? '',
    registration_date: body.registration_date ?? '',
    previous_policy_available: body.previous_policy_available === 'true',
    has_claim_in_prev_year: body.has_claim_in_prev_year === 'true',
    policy_issuance_extended: {
      policy_issuance_motor_vehicle_name: 'Suvaris Samay VXI',
      policy_issuance_cv_vehicle_name: 'Bhima Trucks Urja Plus',
      previous_policy_expiry_date: body['policy_issuance_extended.previous_policy_expiry_date'] ?? '',
      ncb: Number(body['policy_issuance_extended.ncb'] ?? 0),
      vehicle_idv: Number(body['policy_issuance_extended.vehicle_idv'] ?? 0),
      has_nil_depreciation_coverage:
        body['policy_issuance_extended.has_nil_depreciation_coverage'] === 'true',
      includes_tyre_coverage: body['policy_issuance_extended.includes_tyre_coverage'] === 'true',
    },
    insurer_preferences: [],
    insurer_name: [INSURERS[Number(body.insurer) - 1] ?? ''],
    remarks: body.remarks ?? '',
    payment_mode: Number(body.payment_mode),
    customer_email_id: body.customer_email_id ?? '',
    contact_number: body.contact_number ?? '',
    nominee_name: body.nominee_name ?? '',
    nominee_age: body.nominee_age ?? '',
    nominee_relationship: body.nominee_relationship ?? '',
    quotation_documents: documents.map(() => ({ ticket_document_file: FILES.policy })),
    policy_issuance_status: 1,
    policy_issuance_sub_status: 1,
    is_resolved: false,
    is_quotation: isQuotation,
    followups: [makeFollowup('Quotation Request Created', now())],
  });
  return id;
}

/** Refuses documents that aren't counted from 0 without a gap; `file` is the last part of their fields' names. */
function requireWhole({ body }: Call, file: string) {
  // The number is the last part but one of the name: "documents.0.document" gives 0. Numbers 0, 1
  // pass, while 0, 2 is refused because 2 stands at place 1. Fields sent out of order are refused
  // as well, and a body without documents passes.
  const numbers = Object.keys(body)
    .filter((name) => name.endsWith(`.${file}`))
    .map((name) => Number(name.split('.').at(-2)));
  if (numbers.some((number, place) => number !== place))
    throw fail(400, { detail: ['Documents are missing between others'] });
}

/** A policy that is answered without an entry. */
const NOT_TAKEN = 'NOENTRY';

/**
 * The order sets the numbers that `vehicleClass` gives out, Ambulance being 1, so new classes
 * belong at the end.
 */
const SPECIAL_CLASSES = ['Ambulance', 'Tractor', 'School Bus', 'Crane', 'Cement Mixer'];

/** What the last digit of a registration number brings; any other gives a car with all its details. */
const REGISTER: Record<string, object> = {
  1: { previous_policy_exp_date: 'NA', previous_year_ncb: '' },
  2: { is_claimed: true, previous_year_ncb: 0 },
  3: { previous_policy_exp_date: '31/02/2026' },
  4: { previous_policy_exp_date: daysAgo(-20).split('-').reverse().join('-') },
  5: { zv_mmv_id: 999 },
};

export const requestHandlers: Handlers = {
  transactions: { getPolicyOpenList: requests, getPolicyHelpDeskList: requests },
  zovimo: {
    createTicketsV2(call) {
      call.requireFields('partner_code', 'product', 'business_type', 'coverage_type');
      // Both checks must come before `raise`, which adds the request to the list at once.
      requireWhole(call, 'document_file');
      return `Ticket ${raise(call)} created`;
    },
    followupTickets(call) {
      call.requireFields('ticket_id', 'ticket_status', 'ticket_sub_status', 'is_partner');
      requireWhole(call, 'document_file');
      // Matches the full ticket id with its letters, such as "PI70001", not the plain number.
      const found = requestRows(call).find(({ ticket_id }) => ticket_id === call.body.ticket_id);
      if (!found) return fail(404);
      // The follow-up goes to the end of the request's own list and the status moves from the 1 it
      // was raised with to 2. The request stays unresolved or resolved as it was.
      found.followups.push({
        ...makeFollowup('In - Progress with Processing Team', now()),
        comment: call.body.comment ?? '',
      });
      found.policy_issuance_status = 2;
      found.policy_issuance_sub_status = 1;
      return { id: found.id };
    },
    createInwardingTicketV2(call) {
      // Naming document 0 as required means that at least one document has to come; `requireWhole`
      // alone would accept none.
      call.requireFields('executive_code', 'policy_number', 'insurer', 'documents.0.document');
      requireWhole(call, 'document');
      return call.body.policy_number === NOT_TAKEN ? {} : { entry_obj_id: 73_001 };
    },
    vehicleClass: () => ({
      vehicle_class: Object.fromEntries(SPECIAL_CLASSES.map((name, i) => [name, i + 1])),
    }),
    getCVPrefill({ params }) {
      // The remainder spreads ids over the classes 1 to 3. Id 7 gives 7 % 3 + 1 = 2, so coverage 3
      // and a renewal notice; id 8 gives class 3, the one with a category. The registration number
      // takes the last four digits, filled up with ones: 7 becomes "MH12CX1117".
      const vehicle_class = (Number(params.cvRenewalId) % 3) + 1;
      return {
        vehicle_class,
        // Commercial vehicles have no such coverage, but old records say so.
        coverage_type: vehicle_class === 2 ? 3 : 1,
        registration_number: `MH12CX${params.cvRenewalId.slice(-4).padStart(4, '1')}`,
        registration_date: '2019-06-14',
        previous_policy_expiry_date: daysAgo(-20),
        category: vehicle_class === 3 ? SPECIAL_CLASSES[0] : '',
        mmv_id: 300,
        mmv_full_name: 'Bhima Trucks Alto Vega',
        seating_capacity: 7,
        gross_vehicle_weight: 4000,
        previous_insurer_id: 2,
        previous_insurer_name: 'Sagar Suraksha',
        pyp_document: FILES.policy,
        renewal_notice_document: vehicle_class === 2 ? FILES.policy : '',
      };
    },
  },
  orvel: {
    // The entry from `REGISTER` is spread last so that it replaces the usual values. A number such
    // as "MH12AB1234" ends in 4 and gets the date with dashes; for a digit without an entry
    // nothing is replaced.
    getVaahanDetails: ({ params }) => ({
      previous_policy_exp_date: daysAgo(-20).split('-').reverse().join('/'),
      is_claimed: false,
      previous_year_ncb: 20,
      zv_mmv_id: 101,
      registration_day: 14,
      registration_month: 6,
      registration_year: 2019,
      ...REGISTER[params.vhan_no.slice(-1)],
    }),
    // 999 is the id that a registration number ending in 5 brings. Any other id is sent back with
    // the same car.
    getVehicleSearch: ({ params }) =>
      params.zv_mmv_id === '999'
        ? { message: 'No vehicle found' }
        : [
            {
              zv_mmv_id: Number(params.zv_mmv_id),
              zv_make_name: 'Suvaris',
              zv_model_name: 'Prithvi',
              zv_variant_name: 'VXI',
              fuel: 'Petrol',
              cubic_capacity: 1197,
            },
          ],
  },
};
