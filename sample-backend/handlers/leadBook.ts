/*
 * Keeps a partner's leads with their notes, meetings and recommendations. Sample leads come from
 * makeLead, while adding and updating both go through save, which checks for doubles and works out
 * new offers with recommend. Notes and meetings are kept per lead under keys that contain its id.
 * Some sample leads have a recommendation that is partial, null or an empty text, so code that
 * reads it must handle all of these.
 */
import { fail, type Call, type Handlers } from '../call';
import { daysAgo } from '../data/dates';
import { FILES } from '../data/files';
import { has, isOneOf } from '../data/filters';
import { INSURERS, Pick } from '../data/random';
import { remove } from '../data/remove';

/** For a lead with this number the service has nothing to recommend. */
const NOTHING_TO_OFFER = '9800000000';
/** The report of this one is never ready. */
const WITHOUT_REPORT = 'T-0';

/** The app has a mark for most of these names, which the service writes in its own way. */
const HEALTH_INSURERS = [
  'niva bupa ',
  'star health insurance',
  'icici lombard',
  'manipal cigna ',
  INSURERS[0],
];
const LIFE_INSURERS = ['HDFC Life', 'tata aia life', 'bajaj allianz life', 'digit life'];

/**
 * The order matters: the potential filter sends 1 or 2, which picks the first or second entry.
 */
const POTENTIALS = ['Potential', 'High Potential'];
const HEALTH = 3;
const LIFE = 5;

/** What to offer a lead, for the lines that he is interested in. */
function recommend(pick: Pick, id: number, line?: number | string | null) {
  // All premiums derive from this one amount. With 10,000, health runs from 10,000 to 20,000,
  // saving costs 30,000 and pays 5,00,000, and term runs from 10,000 to 17,000.
  const from = pick.int(8, 20) * 1_000;
  return {
    potential: pick.one(POTENTIALS),
    telwa_id: `T-${id}`,
    ...(Number(line) !== LIFE && {
      health: {
        ...{ premium_min: from, premium_max: from * 2, sum_insured: [5_00_000, 10_00_000] },
        ...{ insurer: HEALTH_INSURERS, zv_pellar_lead_status: pick.int(1, 13) },
      },
    }),
    ...(Number(line) !== HEALTH && {
      saving: {
        ...{ plan_name: 'Bachat Plus', premium: from * 3, benefit: from * 50 },
        ...{ insurer: LIFE_INSURERS.slice(0, 1), zv_pellar_lead_status: pick.int(1, 13) },
      },
      term: {
        ...{ premium_min: from, premium_max: from + 7_000, sum_insured: 1_00_00_000 },
        ...{ insurer: LIFE_INSURERS.slice(1), zv_pellar_lead_status: pick.int(1, 13) },
      },
    }),
  };
}

const makeLead = (pick: Pick, index: number) => {
  const id = 41_000 - index;
  const line_of_business = pick.one([HEALTH, LIFE, null]);
  const whole = recommend(pick, id, line_of_business);
  const { potential } = whole;
  // Rows 0 to 4 of every eight take these shapes in turn: complete, without a report, rating only,
  // null and empty text. Rows 5 to 7 are complete again, so index 9 gets the shape without a
  // report.
  const odd = [whole, { potential, telwa_id: WITHOUT_REPORT, health: whole.health }, { potential }, null, ''];
  return {
    id,
    customer_name: index === 2 ? 'A&B Traders' : pick.name(),
    mobile: pick.mobile(),
    gender: pick.int(1, 2),
    dob: `${pick.int(1960, 2004)}-0${pick.int(1, 9)}-1${pick.int(0, 9)}`,
    family_size: index % 4 ? pick.int(1, 4) : String(pick.int(1, 4)),
    pincode: `4${pick.digits(5)}`,
    annual_income: pick.int(1, 8),
    qualification: pick.int(1, 4),
    occupation: pick.int(1, 2),
    ped: index % 3 ? 'Yes' : null,
    is_smoker: pick.chance(0.2),
    line_of_business,
    source: pick.int(1, 2),
    status: pick.int(1, 13),
    recommendation_data: index % 8 < odd.length ? odd[index % 8] : whole,
  };
};
/**
 * A request may leave the line out or send it as text, so the type is wider than what makeLead
 * gives.
 */
type Lead = Omit<ReturnType<typeof makeLead>, 'line_of_business'> & {
  line_of_business?: number | string | null;
};

/**
 * typeof null is 'object' too, hence the ?. after data. An empty text is no object and gives no
 * rating.
 */
const ratingOf = ({ recommendation_data: data }: Lead) =>
  typeof data === 'object' ? data?.potential : undefined;

const leadsOf = (call: Call): Lead[] => call.rows(makeLead, { list: 'getLeads' });

/**
 * Goes out as msg in an ordinary reply, not through fail; a successful save has an empty msg.
 */
const NOT_UNIQUE =
  "{'non_field_errors': [ErrorDetail(string='The fields line_of_business, mobile and partners must make a unique set.', code='invalid')]}";

/** Saves a new lead or changes a known one, and rates it anew. */
function save(call: Call, fields: Partial<Lead>, lead_id?: number) {
  const leads = leadsOf(call);
  const known = leads.find(({ id }) => id === lead_id);
  // A missing lead_id means a new lead, but one that matches no lead is an error and must not
  // create one.
  if (lead_id && !known) return fail(404, { detail: ['Not found.'] });
  // Sample ids count down from 41_000, so the first new lead gets 41_001.
  const id = known?.id ?? Math.max(41_000, ...leads.map((lead) => lead.id)) + 1;
  // Later parts win: sent fields replace stored ones, those replace the defaults, and id comes
  // last so that the fields can't change it.
  const lead = { source: 1, status: 5, ...known, ...fields, id } as Lead;
  // Two leads clash when mobile and line agree, where no line counts as 0. The lead itself is
  // skipped, or no update would pass. This runs before anything is written, so a refused change
  // leaves the stored lead untouched.
  const isTaken = leads.some(
    (other) =>
      other.id !== id &&
      other.mobile === lead.mobile &&
      Number(other.line_of_business) === Number(lead.line_of_business ?? 0),
  );
  if (isTaken) return { msg: NOT_UNIQUE };
  // Turns '3' into 3 and anything empty or unreadable into null. The check for doubles relies on
  // this: an undefined line in a stored lead would become NaN there and equal nothing.
  lead.line_of_business = Number(lead.line_of_business) || null;
  lead.recommendation_data =
    lead.mobile === NOTHING_TO_OFFER ? null : recommend(new Pick(lead.mobile), id, lead.line_of_business);
  // A known lead is changed in place and keeps its position; a new one goes to the top.
  if (known) Object.assign(known, lead);
  else leads.unshift(lead);
  return {
    ...{ id, lead_id: id, msg: '' },
    ...(lead.recommendation_data && { recommendation_data: lead.recommendation_data }),
  };
}

type Note = { notes_content: string; created_at: string };
/**
 * Newest first, which is why setNotes adds at the front.
 */
const notesOf = ({ keep }: Call, lead: string): Note[] =>
  keep(`notes ${lead}`, () => [
    { notes_content: 'Wants the quote on WhatsApp.', created_at: `${daysAgo(1)}T16:40:00` },
    { notes_content: 'Asked about cover for his parents.', created_at: `${daysAgo(1)}T11:05:00` },
    { notes_content: 'Met at the housing society event.', created_at: `${daysAgo(9)}T18:30:00` },
  ]);

type Meeting = { meeting_id: number; leads_id: number; meeting_datetime: string };
/**
 * The lead must be a number, as the search compares ids strictly; getMeetings converts its text
 * for that reason. An unknown lead still gets a meeting, just without name and mobile.
 */
const meetingsOf = (call: Call, lead: number): Meeting[] =>
  call.keep(`meetings ${lead}`, () => {
    const { customer_name, mobile } = leadsOf(call).find(({ id }) => id === lead) ?? {};
    const meeting = { leads_id: lead, customer_name, customer_mobile: mobile };
    return [
      {
        ...{ ...meeting, meeting_id: lead * 10, meeting_datetime: `${daysAgo(12)}T10:30:00` },
        ...{ meeting_type: 2, meeting_address: '14, Tilak Road, Pune', meeting_agenda: 'Health cover' },
      },
    ];
  });

export const leadBookHandlers: Handlers = {
  lead: {
    // When a potential is asked for, leads without a rating drop out.
    getLeads(call) {
      const { search_query, potential, status, source } = call.params;
      return call.page(
        leadsOf(call).filter(
          (lead) =>
            has(`${lead.customer_name} ${lead.mobile}`, search_query) &&
            isOneOf(lead.status, status) &&
            isOneOf(lead.source, source) &&
            (!potential || ratingOf(lead) === POTENTIALS[Number(potential) - 1]),
        ),
      );
    },
    addLead(call) {
      const { lead_id, ...fields } = call.body;
      return save(call, fields, lead_id);
    },
    updateLead: (call) => save(call, call.body.data_to_update, call.body.lead_id),
    // The body is itself the array of ids.
    deleteLeads(call) {
      remove(leadsOf(call), ({ id }) => call.body.includes(id));
      return {};
    },
    // Needs both insurer and line of business; otherwise there are no plans.
    getPlan: ({ params }) =>
      params.insurer && params.lob
        ? ['Suraksha', 'Bachat Plus', 'Nischint'].map((name) => ({ plan_name: `${name} ${params.insurer}` }))
        : [],
    getNotes: (call) => notesOf(call, call.params.leadId),
    setNotes(call) {
      const { partner_lead, notes_content } = call.body;
      notesOf(call, String(partner_lead)).unshift({ notes_content, created_at: new Date().toISOString() });
      return {};
    },
    // The split is made against the present time at each call, so a meeting moves to the past by
    // itself.
    getMeetings(call) {
      const meetings = meetingsOf(call, Number(call.params.leadId));
      const isComing = ({ meeting_datetime }: Meeting) => Date.parse(meeting_datetime) > Date.now();
      return {
        future_meetings: meetings.filter(isComing),
        past_meetings: meetings.filter((meeting) => !isComing(meeting)),
      };
    },
    // A known meeting_id is changed in place. A new meeting borrows what the request leaves out,
    // such as the customer's name, from the first meeting, and its own id comes last so that
    // neither source can replace it.
    meetingSchedule(call) {
      const meetings = meetingsOf(call, call.body.leads_id);
      const known = meetings.find(({ meeting_id }) => meeting_id === call.body.meeting_id);
      if (known) Object.assign(known, call.body);
      else meetings.push({ ...meetings[0], ...call.body, meeting_id: Date.now() });
      return {};
    },
  },
  telwa: {
    // This service knows no partner, only the report.
    downloadRecommendation: ({ params }) =>
      params.telwaId === WITHOUT_REPORT ? {} : { pdf_url: FILES.policy },
  },
  zvpellar: { recommendationNotification: () => ({}) },
};
