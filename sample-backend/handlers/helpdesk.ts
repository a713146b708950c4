/*
 * Keeps the partner's help desk: tickets, claims, endorsements and inspections. Each way of
 * raising a ticket checks its required fields and then goes through raise, which puts the ticket
 * into the one list that the ticket pages and follow-ups read too. The results of requireFields
 * are ignored, so it has to throw in order to stop a handler before anything is stored. Claims and
 * inspections come from lists of their own.
 */
import { fail, type Call, type Handlers } from '../call';
import { now } from '../data/dates';
import {
  ENDORSEMENT_CATEGORIES,
  presentDetail,
  WITHOUT_DOCUMENTS,
  type EndorsementRow,
} from '../data/endorsements';
import { FILES } from '../data/files';
import { has } from '../data/filters';
import { FIXED_POLICY, makeClaim, makeInspection, makeTicket } from '../data/policies';

const ticketRows = (call: Call) => call.rows(makeTicket, { list: 'getOpenRequestList', count: 40 });
/**
 * Returns a handler for the given statuses. The two request lists share no status, so a ticket
 * appears in one of them at a time.
 */
const tickets = (statuses: number[]) => (call: Call) =>
  call.page(ticketRows(call).filter(({ status }) => statuses.includes(status)));

function raise(call: Call, queue: string, title: string) {
  const rows = ticketRows(call);
  // Takes the highest id plus one: after 69_040 comes 69_041. The floor of 69_000 also covers an
  // empty list, where the first ticket gets 69_001.
  const id = Math.max(69_000, ...rows.map((row) => row.id)) + 1;
  const created = now();
  // New tickets go to the front, so they show on the first page.
  rows.unshift({
    id,
    queue,
    title,
    status: 1,
    transaction_date: created,
    created,
    assigned_to: 'Help desk',
    branch: 'Mumbai',
    followups: [{ title: 'Request received', comment: '', date: created, attachments: [] }],
  });
  return id;
}
const raised = (id: number) => ({ id, detail: `Ticket ${id} raised successfully.` });

/**
 * The word 'both', in upper or lower case, lifts the status filter. The search text is looked up
 * in all values of a claim joined by spaces, so it can match any column. This service names the
 * page's fields differently, hence the renaming at the end.
 */
function claims(call: Call) {
  const { claim_status, search_text } = call.params;
  const status = claim_status.toLowerCase() === 'both' ? '' : claim_status;
  const found = call
    .rows(makeClaim, { list: 'listClaim' })
    .filter((claim) => has(claim.claim_status, status) && has(Object.values(claim).join(' '), search_text));
  const { results, current, next } = call.page(found);
  return { current, next_page: next, response: results };
}

export const helpdeskHandlers: Handlers = {
  transactions: {
    getOpenRequestList: tickets([3, 5]),
    getResolvedRequestList: tickets([1, 2, 4, 6]),
  },
  zovimo: {
    createTicket(call) {
      call.requireFields('queue', 'title', 'description');
      return { id: raise(call, call.body.queue, call.body.title) };
    },
    // Only the claims queue needs the policy number and issue types; it uses the policy number as
    // the title and answers with ticket_id. Other queues take the description when there is no
    // title.
    createTickets(call) {
      const { queue, title, description, policy_number } = call.body;
      call.requireFields('queue', 'description', 'partner_code');
      if (queue !== 'claims') return raised(raise(call, queue, title || description));
      call.requireFields('policy_number', 'claims_issue_type', 'claims_sub_issue_type');
      return { ticket_id: raise(call, queue, policy_number) };
    },
    // The brackets are part of the key itself: the body is flat, and 'details[0]category' is one
    // field name.
    createEndorsement(call) {
      call.requireFields('product', 'policy_number', 'details[0]category', 'details[0]sub_category');
      return { id: raise(call, 'endorsement', call.body['details[0]sub_category']) };
    },
    followupAdditional(call) {
      call.requireFields('id', 'documents[0]');
      // The stored id is a number and the sent one a text, so the id is turned into text to
      // compare them.
      const ticket = ticketRows(call).find(({ id }) => String(id) === call.body.id);
      if (!ticket) return fail(404);
      // An answer moves a ticket from status 6 to 2; other statuses stay as they are.
      if (ticket.status === 6) ticket.status = 2;
      ticket.followups.push({
        title: 'Answered by the partner',
        comment: call.body.comment ?? '',
        date: now(),
        attachments: [{ file: FILES.policy }],
      });
      return { id: ticket.id };
    },

    categoryList: () => ENDORSEMENT_CATEGORIES,
    // A policy number that begins with FIXED_POLICY is refused, while a missing one passes. A
    // single row with WITHOUT_DOCUMENTS empties the document list for the whole request.
    endorsementDocumentList({ body }) {
      if (body.policy_number?.startsWith(FIXED_POLICY))
        return fail(400, { detail: ['This policy endorsement cannot be raised'] });
      const rows: EndorsementRow[] = body.endorsement_request;
      const documents = ['Request letter', 'Copy of the registration certificate'];
      return {
        endorsement_response: rows.map(({ sub_category }) => presentDetail(sub_category)),
        documents: rows.some(({ sub_category }) => sub_category === WITHOUT_DOCUMENTS)
          ? []
          : documents.map((name, i) => ({ id: i + 1, name })),
      };
    },

    getInspection: ({ rows, page }) => page(rows(makeInspection)),
    // Names the list 'getInspection' outright, so that it changes the rows which that handler
    // shows. The reply is the whole row with the sent fields merged in.
    updateInspection({ rows, params, body }) {
      const found = rows(makeInspection, { list: 'getInspection' }).find(
        ({ id }) => String(id) === params.inspectionId,
      );
      return found ? Object.assign(found, body) : fail(404);
    },

    // The ratio follows from the counts: 23 of 25 is 92 percent. Digits are grouped the Indian
    // way, so 18_45_000 is 1,845,000.
    getClaim: () => ({
      settlement_ratio: 92,
      total_settled_claims: 23,
      total_claims: 25,
      disbursed_amount: 18_45_000,
      avg_closure_time: 12,
    }),
    listClaim: claims,
    listSearchClaim: claims,
  },
  helpDesk: {
    // Uses the same ticket list and run of ids as the handlers above, with a fixed queue and
    // title.
    createTickets(call) {
      call.requireFields('partner_code', 'product', 'coverage_type');
      return raised(raise(call, 'policy issuance', 'Policy issuance request'));
    },
  },
};
