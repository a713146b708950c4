import { fail, type Call, type Handlers } from '../call';
import { daysAgo } from '../data/dates';
import { isOneOf } from '../data/filters';
import type { Pick } from '../data/random';

const STATUSES = ['open', 'connected', 'not connected', 'closed', 'cancelled'];
const REMARKS = ['Interested', 'Call later', 'Documents awaited', 'Bought elsewhere'];
const REASONS = ['Customer is not available', 'Wrong number', 'Already insured'];

const makeCase = (pick: Pick, index: number) => {
  const case_id = 31_000 - index;
  // The first ones lie ahead.
  const date = daysAgo(Math.floor(index / 3) - 1);
  const call_count = index === 1 ? 0 : pick.int(1, 3);
  return {
    case_id,
    date: `${date}T${pick.int(10, 18)}:${pick.int(10, 59)}:00`,
    status: index === 4 ? 'closed' : pick.one(STATUSES),
    customer_name: pick.name(),
    partner_name: pick.name(),
    remark: pick.one(REMARKS),
    product_code: pick.int(1, 6),
    call_count,
    call_details: Array.from({ length: call_count }, (_, call) => ({
      call_sid: `${case_id}-${call_count - call}`,
      start_time: `${daysAgo(Math.floor(index / 3) + call + 1)}T12:15:00`,
      notes: call ? [] : ['Asked for a cheaper plan.'],
    })),
  };
};

const casesOf = (call: Call) => call.rows(makeCase, { list: 'caselist' });

function findCase(call: Call) {
  const found = casesOf(call).find(({ case_id }) => case_id === call.body.case_id);
  if (!found) throw fail(404, { detail: ['No such case.'] });
  return found;
}

export const advisorHandlers: Handlers = {
  advisor: {
    caselist(call) {
      const { partner_code, date, status } = call.params;
      if (partner_code !== call.partner.user.unique_code) return fail(403, { detail: ['Not your cases.'] });
      const { results, total_pages } = call.page(
        casesOf(call).filter((row) => row.date.startsWith(date) && isOneOf(row.status, status)),
      );
      return { data: results, total_pages };
    },
    optionlist: () => ({
      data: {
        Status: { list: STATUSES },
        'Add Remarks': { list: REMARKS },
        'Cancel Call': { list: REASONS },
      },
    }),
    updateRemark(call) {
      findCase(call).remark = call.body.remark;
      return { message: 'Remark updated successfully' };
    },
    updateNotes(call) {
      const { call_sid, notes } = call.body;
      const about = findCase(call).call_details.find((held) => held.call_sid === call_sid);
      about?.notes.push(notes);
      return { message: 'Notes updated successfully' };
    },
    callBack(call) {
      findCase(call);
      return { message: 'Connecting you with the' };
    },
  },
};
