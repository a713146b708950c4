/*
 * Makes the rows of the sample lists: policies, orders, cards, loans, claims, tickets and requests
 * to the back office. Most makers take a picker for the varied values and a row number for what
 * must be in order, so ids fall and dates go back as the number grows. Some first take a list or a
 * name and return such a maker. Certain row numbers are reserved for special cases, such as a
 * missing file, so those turn up at a known place whatever is picked.
 */
import { daysAgo } from './dates';
import { FILES } from './files';
import { CITIES, INSURERS, LIFE_INSURERS, type Pick } from './random';

/** Newest first: each row lies some days behind the one before. */
const dayOf = (index: number) => daysAgo(index * 5);
/**
 * The last word is the last name and everything before it the first: "Asha Rani Patil" gives "Asha
 * Rani" and "Patil". A single word becomes the last name and leaves the first one empty.
 */
const splitName = (name: string) => {
  // The words are reversed here, so at this point first_name holds the last word; the return puts
  // it under last_name.
  const [first_name, ...rest] = name.split(' ').reverse();
  return { first_name: rest.reverse().join(' '), last_name: first_name };
};

/** A policy as the newer lists have it; `insurers` are picked by id, from 1. */
const makePolicy = (insurers: string[]) => (pick: Pick, index: number) => {
  // Ids count from 1 and the array from 0, so id 1 names insurers[0].
  const insurer_id = pick.int(1, insurers.length);
  // The total adds 18% to this and is rounded: 10,000 gives 11,800.
  const net_premium = pick.int(900, 90_000);
  return {
    id: 81_000 - index,
    insurer_id,
    insurer_short_name: insurers[insurer_id - 1],
    policy_number: `${pick.digits(4)}/${pick.digits(index % 3 ? 8 : 12)}`,
    transaction_date: dayOf(index),
    payment_status: pick.chance(0.85) ? 'success' : 'payment_deducted',
    business_type: pick.one(['NEW', 'RENEWAL', 'ROLLOVER']),
    customer_name: pick.name(),
    total_premium: Math.round(net_premium * 1.18),
    net_premium,
    policy_document: FILES.policy,
  };
};

/**
 * Takes the coverage first and returns the maker of rows. The coverage is compared as text, so it
 * must be "1" and not the number.
 */
export const makeMotorPolicy = (coverage: string) => (pick: Pick, index: number) => {
  // Kept in a variable because the own-damage part is worked out from its net premium: 40%, so
  // 10,000 gives 4,000.
  const policy = makePolicy(INSURERS)(pick, index);
  return {
    ...policy,
    vehicle_number: pick.vehicleNumber(),
    // A cover for third parties alone has no part for own damage.
    total_odpremium: coverage === '1' ? 0 : Math.round(policy.net_premium * 0.4),
    instapay_status: pick.chance(0.5) ? 'PENDING' : 'DONE',
  };
};

/**
 * The spread comes first so that the business types of health, with PORTABLE in place of ROLLOVER,
 * replace those of makePolicy. The sums run from 3,00,000 to 10,00,00,000.
 */
export const makeHealthPolicy = (pick: Pick, index: number) => ({
  ...makePolicy(INSURERS)(pick, index),
  business_type: pick.one(['NEW', 'RENEWAL', 'PORTABLE']),
  sum_insured: pick.one([3, 5, 10, 50, 1_000]) * 1_00_000,
});

/**
 * Builds on makePolicy with the life insurers, so insurer_id counts within that list and can't be
 * looked up in INSURERS.
 */
export const makeLifePolicy = (pick: Pick, index: number) => {
  // status_id is read from this record's payment status, so the filter and the shown status agree:
  // success gives 1, payment_deducted gives 4.
  const policy = makePolicy(LIFE_INSURERS)(pick, index);
  return {
    ...policy,
    business_type: pick.one(['NEW', 'RENEWAL', 'SUB_NEW_BUSSINESS']),
    /** Life policies are filtered by a number for their status. */
    status_id: policy.payment_status === 'success' ? 1 : 4,
    sum_insured: pick.one([25, 50, 100, 500]) * 1_00_000,
  };
};

/**
 * Some orders get no documents, which gives an empty list and not null.
 */
const documents = (pick: Pick) => (pick.chance(0.8) ? ['Policy', 'Welcome letter'] : []);

/**
 * An order runs for 364 days from its start. Row 0 starts today and ends 364 days ahead; row 73
 * started 365 days ago and is the first that has expired.
 */
export const makeHealthOrder = (pick: Pick, index: number) => {
  // Used twice: as written in the plan's name and in small letters as its code.
  const plan = pick.one(['Gold', 'Silver', 'Wellness']);
  // Decides the plan type as well: one adult gives 1, the other two choices give 2.
  const members = pick.one(['1adult', '2adult', '2child']);
  return {
    transaction_id: `ZVH${61_000 - index}`,
    plan_type: members === '1adult' ? 1 : 2,
    plan_name: `Zovimo Health ${plan}`,
    plan: plan.toLowerCase(),
    members,
    coverage: pick.one(['2lac', '5lac']),
    age: pick.int(21, 79),
    amount: pick.int(2_999, 24_999),
    customer_name: pick.name(),
    customer_gender: pick.one(['Male', 'Female']),
    customer_email: `customer${index}@example.in`,
    customer_phone_no: pick.mobile(),
    valid_from: dayOf(index),
    expired_on: daysAgo(index * 5 - 364),
    policies_details: documents(pick).map((DOC_NAME) => ({ DOC_NAME, DOC_LINK: FILES.policy })),
  };
};

/**
 * SUCCESS stands three times in the list of statuses so that it is picked more often than the
 * others. The dates follow the same 364 days as in makeHealthOrder.
 */
export const makeLifeOrder = (pick: Pick, index: number) => ({
  id: 62_000 - index,
  policy_no: `ZVL${pick.digits(8)}`,
  status: pick.one(['SUCCESS', 'SUCCESS', 'SUCCESS', 'PAYMENT_DEDUCTED', 'CANCELLED', 'REJECTED']),
  plan: {
    name: pick.one(['ZV Velmora Gold', 'ZV Velmora Platinum', 'ZV Wellness Platinum', 'ZV Wellness Gold']),
  },
  customer: {
    name: pick.name(),
    gender: pick.one(['Male', 'Female']),
    email: `customer${index}@example.in`,
    mobile_no: pick.mobile(),
  },
  transaction_date: dayOf(index),
  expiry_date: daysAgo(index * 5 - 364),
  policydocuments: documents(pick).map((document_type) => ({ document_type, document: FILES.policy })),
});

/**
 * Shared by cards, loans and auto loans, so one lender's name is spelled alike in all three.
 */
export const LENDERS = ['Sahyadri Sahakari Bank', 'Ganga Gramin Bank', 'Malabar Capital', 'Deccan Finance'];

export const makeCard = (pick: Pick, index: number) => ({
  id: 63_000 - index,
  card_name: pick.one(['Travel Plus', 'Fuel Saver', 'Platinum Rewards']),
  customer_name: pick.name(),
  issued_date: dayOf(index),
  bank_name: pick.one(LENDERS),
  lead_id: `CC${pick.digits(6)}`,
});

/**
 * Amounts are whole thousands, from 50,000 to 50,00,000.
 */
export const makeLoan = (pick: Pick, index: number) => ({
  id: 64_000 - index,
  selected_lender: pick.one(LENDERS),
  name: pick.name(),
  loan_disbursed_date: dayOf(index),
  loan_amount_disbursed: pick.int(50, 5_000) * 1_000,
  lead_id: `PL${pick.digits(6)}`,
});

/**
 * The lead is created four rows' worth of days, that is 20, before the loan is paid out, so the
 * two dates are in order on every row.
 */
export const makeAutoLoan = (pick: Pick, index: number) => ({
  _id: `AL${pick.digits(6)}`,
  id: 65_000 - index,
  customer: { ...splitName(pick.name()), mobile_no: pick.mobile() },
  created_at: dayOf(index + 4),
  vehicle_mmv: `${pick.one(['Suvaris Samay', 'Garuda Prithvi', 'Nakshatra Urja Plus'])} ${pick.one(['LX', 'VXI', 'ZDI Automatic'])}`,
  bank_name: pick.one(LENDERS),
  lead_status: pick.int(1, 5),
  lead_sub_status: pick.int(1, 4),
  next_lead_status: pick.int(2, 6),
  loan_disbursed_at: dayOf(index),
  loan_amount: pick.int(2, 45) * 1_00_000,
});

export const makeCkyc = (pick: Pick, index: number) => {
  // Decides both the status and the link, so only a pending row has an address to go to. The hours
  // and minutes of verified_raise_time start at 10 to have two digits without padding.
  const isOpen = pick.chance(0.6);
  return {
    id: 66_000 - index,
    insurer_name: pick.one(INSURERS),
    insured_name: pick.name(),
    ckyc_status: isOpen ? 'Pending' : 'Verified',
    product: pick.one(['Private Car', 'Two Wheeler', 'Commercial Vehicle']),
    payment_id: pick.digits(8),
    chassis_no: `MA3${pick.digits(14)}`,
    registrationno: pick.vehicleNumber(),
    urn_no: pick.digits(12),
    verified_raise_date: dayOf(index),
    verified_raise_time: `${pick.int(10, 18)}:${pick.int(10, 59)}`,
    insurer_tat: `${pick.int(0, 4)} days ${pick.int(1, 23)} hrs`,
    action: isOpen ? FILES.verification : '',
  };
};

/**
 * These rows lie two days apart and not five, so more of them fall into a short window of dates.
 */
export const makeRecovery = (pick: Pick, index: number) => ({
  id: 67_000 - index,
  reg_no: pick.vehicleNumber(),
  policyno: `${pick.digits(4)}/${pick.digits(8)}`,
  customer_name: pick.name(),
  customer_mobile_no: pick.mobile(),
  discrepancy_category: pick.one([9, 4]),
  date: daysAgo(index * 2),
});

/**
 * Looked up by vehicle class: 0 is a private car, 1 a two-wheeler. Classes from 2 up find nothing
 * here and become "Commercial Vehicle".
 */
const LOBS = ['Private Car', 'Two Wheeler'];
/** In a number of the older lists: the insurer takes no change of this policy. */
export const FIXED_POLICY = '0000/';

/** The older lists know some insurers by key words, whatever the case. The third row names none. */
const OLD_INSURERS = ['digit', 'HDFC', '', 'tata'];
/**
 * The first four rows have fixed insurers and later ones a picked one. It must be ?? and not ||,
 * or the empty name of the third row would be replaced.
 */
const oldInsurer = (pick: Pick, index: number) => {
  // Picked even where it goes unused, so each row makes the same calls to the picker here.
  const other = pick.one(INSURERS);
  return OLD_INSURERS[index] ?? other;
};

/** A policy as the older lists have it; each line reads its own part of the record. */
export const makeOldPolicy = (list: string) => (pick: Pick, index: number) => {
  // One name serves three places in the record, which spell its fields differently: first_name,
  // proposer_fname and firstname.
  const name = splitName(pick.name());
  // Both the payment amount and the premium payable, so the two lines show the same sum. Own
  // damage is 40% of it.
  const total = pick.int(900, 90_000);
  const insurer = oldInsurer(pick, index);
  // Not every copy has arrived yet.
  const policy_document = index === 2 ? null : FILES.policy;
  // Picked once and kept, since the customer appears under premium and under proposal and must be
  // the same person.
  const mobile = pick.mobile();
  const email = `customer${index}@example.in`;
  // The fifth row gets the prefix of FIXED_POLICY. The others start with 1000 to 9999, so none of
  // them can be taken for such a policy by chance.
  const number = `${index === 4 ? FIXED_POLICY : `${pick.int(1000, 9999)}/`}${pick.digits(8)}`;
  // Every row of "cvtransaction" is a commercial vehicle, some of "tpTransaction" are, and in any
  // other list none is.
  const is_cv = list === 'cvtransaction' || (list === 'tpTransaction' && pick.chance(0.3));
  // The ranges don't overlap: 2 to 4 are commercial, 0 and 1 are the two entries of LOBS. That
  // keeps lob in line with is_cv.
  const vehicle_class = is_cv ? pick.int(2, 4) : pick.int(0, 1);
  return {
    id: 68_000 - index,
    insurer,
    policy_number: number,
    policy_no: number,
    payment_date: `${dayOf(index)}T11:20:00`,
    payment_amount: total,
    policy_document,
    is_cv,
    lob: LOBS[vehicle_class] ?? 'Commercial Vehicle',
    premium: {
      customer: { ...name, mobile, email },
      vehicle: { name: is_cv ? 'Bhima Trucks Urja Plus' : 'Suvaris Samay VXI', vehicle_class },
      premium_payable: total,
      odpremium: Math.round(total * 0.4),
      insurer_name: insurer,
      proposer_fname: name.first_name,
      proposer_lname: name.last_name,
      sum_insured: pick.one([3, 5, 10]) * 1_00_000,
    },
    proposal: {
      policy_number: number,
      policy_document,
      customer: { firstname: name.first_name, lastname: name.last_name, mobileno: mobile, email },
    },
  };
};

/**
 * The first three insurers are fixed and the third is empty on purpose, which ?? lets through. The
 * second row has no application number. Both papers are on every row.
 */
export const makeOldLifePolicy = (pick: Pick, index: number) => ({
  id: 73_000 - index,
  // The first one hands out certificates in the place of policies.
  insurer_name: ['Future Generali', 'hdfc', ''][index] ?? pick.one(LIFE_INSURERS),
  application_no: index === 1 ? null : `${pick.int(1000, 9999)}/${pick.digits(8)}`,
  payment_date: `${dayOf(index)}T11:20:00`,
  customer_name: pick.name(),
  sum_assured: pick.one([25, 50, 100]) * 1_00_000,
  premium: pick.int(900, 90_000),
  policy_document: FILES.policy,
  coi: FILES.certificate,
});

/**
 * Some vehicles have no registration number yet; that is an empty text and not null.
 */
export const makeProposal = (pick: Pick, index: number) => ({
  id: 71_000 - index,
  insurer: pick.one(INSURERS),
  payment_date: `${dayOf(index)}T11:20:00`,
  customer: { ...splitName(pick.name()), email: `customer${index}@example.in` },
  vehicle: { short_name: 'Suvaris Samay' },
  premium_payable: pick.int(900, 90_000),
  registrationno: pick.chance(0.8) ? pick.vehicleNumber() : '',
});

/** The newest one waits for the partner. */
export const makeTicket = (pick: Pick, index: number) => {
  // Index 0 is falsy, so the newest ticket has status 6 for certain; the others may have any from
  // 1 to 6.
  const status = index ? pick.int(1, 6) : 6;
  return {
    id: 69_000 - index,
    queue: pick.one(['endorsement', 'payout issue', 'policy not issued']),
    title: pick.one(['Wrong spelling of the name', 'Payout missing', 'Policy copy not received']),
    status,
    transaction_date: `${dayOf(index + 2)}T10:00:00`,
    created: `${dayOf(index)}T12:30:00`,
    assigned_to: pick.name(),
    branch: pick.one(CITIES),
    followups: [
      { title: 'Request received', comment: '', date: `${dayOf(index)}T12:30:00`, attachments: [] },
      {
        title: 'Under review',
        comment: 'The insurer has been asked for a corrected copy.',
        date: `${dayOf(index)}T16:05:00`,
        attachments: [{ file: FILES.policy }],
      },
    ],
  };
};

/**
 * Without files the list of attachments is empty. Each call makes its own arrays, so adding a link
 * to one follow-up leaves the others alone.
 */
export const makeFollowup = (followup_title: string, date: string, ...files: string[]) => ({
  date,
  followup_title,
  title: followup_title,
  comment: '',
  payment_links: [] as string[],
  attached_attachments: files.map((file) => ({ file })),
});

/**
 * The default comes before the spread, so only the quote that sets decline_quote itself is
 * declined. All requests for quotations share this one array.
 */
const QUOTES = [
  { insurer_name: 'Sagar Suraksha', insurer_quote_id: 'Q-3101', premium_amount: 14_250 },
  {
    insurer_name: 'Himadri General',
    insurer_quote_id: 'Q-3102',
    premium_amount: 15_900,
    decline_quote: true,
  },
  { insurer_name: 'Kaveri Insurance', insurer_quote_id: '', premium_amount: 16_400 },
].map((quote) => ({ decline_quote: false, ...quote, attached_quote_copy: FILES.policy }));

/**
 * Without news a request shows only that it was created. With links, its last follow-up also gets
 * a payment link.
 */
type Course = [
  status: number,
  subStatus: number,
  news?: string,
  details?: { comment?: string; links?: true },
];
/** How far the requests have come, in turn. The first page holds none that is done with. */
const COURSES: Course[] = [
  [6, 1, 'Additional Demand', { comment: 'Please send a clear copy of the registration.' }],
  [6, 1, 'Additional Demand', { comment: 'Please send the last policy.' }],
  [7, 2, 'Quotation Received', { comment: 'Three insurers have answered.' }],
  [6, 3, 'Payment Link Received', { comment: `Pay your premium here: ${FILES.voucher}`, links: true }],
  [6, 3, 'Additional Demand'],
  [1, 1],
  [7, 2, 'Reminder Mail Send'],
  [2, 1, 'In - Progress with Processing Team'],
  [1, 1],
  [6, 1, 'Additional Demand'],
  [5, 1, 'Policy Issued'],
  [5, 1, 'Policy Issued'],
  [5, 1, 'Policy Issued'],
  [5, 1, 'Policy Issued'],
];

/** A request to the back office; those for quotations and those that are paid directly take turns. */
export const makeIssuance = (pick: Pick, index: number) => {
  // After the 14 courses the row numbers start over: 14 has the course of 0. The empty default for
  // the details is needed, as most courses have none and unpacking undefined would throw.
  const [status, subStatus, news, { comment = '', links } = {}] = COURSES[index % COURSES.length];
  // Even rows are quotations. The number of courses is even too, so a given course falls to the
  // same kind in every round.
  const is_quotation = index % 2 === 0;
  // A new vehicle has a chassis number and no registration number, an old one the reverse. Row 1
  // is new for certain, so the list has at least one from its second row on.
  const isNew = index === 1 || pick.chance(0.2);
  // In the first round these are rows 10 to 13. Only 12 and 13 leave less than 2 when divided by
  // 4, so they have the policy attached and 10 and 11 don't.
  const is_resolved = status === 5;
  // All follow-ups carry this same time, so their order in the array is what tells which came
  // last.
  const created = `${dayOf(index)}T12:30:00`;
  // Not every policy's file is there yet.
  const files = is_resolved && index % 4 < 2 ? [FILES.policy] : [];
  // The fifth row has no extended part at all, so readers must allow for null there. Rows 1, 4, 7
  // and so on have no quotation documents.
  return {
    id: 70_000 - index,
    ticket_id: `PI${70_000 - index}`,
    queue: is_quotation ? 'quotation' : 'policy issuance',
    title: 'Suvaris Samay VXI',
    transaction_date: `${dayOf(index + 1)}T10:00:00`,
    created,
    branch: pick.one(CITIES),
    assigned_to: pick.name(),
    product: pick.int(1, 2),
    commercial_vehicle_class: pick.int(1, 3),
    business_type: isNew ? 1 : pick.int(2, 4),
    coverage_type: pick.int(1, 3),
    chassis_number: isNew ? `MA3${pick.digits(14)}` : '',
    registration_number: isNew ? '' : pick.vehicleNumber(),
    registration_date: isNew ? daysAgo(3) : '2019-06-14',
    previous_policy_available: !isNew,
    has_claim_in_prev_year: false,
    policy_issuance_extended:
      index === 4
        ? null
        : {
            policy_issuance_motor_vehicle_name: 'Suvaris Samay VXI',
            policy_issuance_cv_vehicle_name: 'Bhima Trucks Urja Plus',
            previous_policy_expiry_date: daysAgo(-20),
            ncb: 25,
            vehicle_idv: pick.int(2, 12) * 1_00_000,
            has_nil_depreciation_coverage: true,
            includes_tyre_coverage: index % 3 === 0,
          },
    insurer_preferences: is_quotation ? QUOTES : [],
    insurer_name: [pick.one(INSURERS)],
    remarks: index % 3 ? '' : 'The car runs on gas.',
    payment_mode: pick.int(1, 2),
    customer_email_id: `customer${index}@example.in`,
    contact_number: pick.mobile(),
    nominee_name: pick.name(),
    nominee_age: String(pick.int(20, 70)),
    nominee_relationship: pick.one(['Wife', 'Husband', 'Son', 'Daughter']),
    quotation_documents: index % 3 === 1 ? [] : [{ ticket_document_file: FILES.policy }],
    policy_issuance_status: status,
    policy_issuance_sub_status: subStatus,
    is_resolved,
    is_quotation,
    followups: [
      makeFollowup('Quotation Request Created', created),
      ...(news
        ? [
            makeFollowup('Quotation Request Assigned', created),
            { ...makeFollowup(news, created, ...files), comment, payment_links: links ? [FILES.policy] : [] },
          ]
        : []),
    ],
  };
};

/**
 * Has no id; claim_no falls with the row number and tells the claims apart. Amounts run from 5,000
 * to 4,00,000.
 */
export const makeClaim = (pick: Pick, index: number) => ({
  claim_no: `CL${72_000 - index}`,
  policy_no: `${pick.digits(4)}/${pick.digits(8)}`,
  claim_status: pick.one(['Open', 'Closed']),
  claim_registered_date: dayOf(index),
  insurer_name: pick.one(INSURERS),
  insured_customer_name: pick.name(),
  claim_amount: pick.int(5, 400) * 1_000,
  product_name: pick.one(['Private Car', 'Two Wheeler', 'Health']),
});

/**
 * The registration number sits inside proposal, while the customer's name is split and stands
 * beside it.
 */
export const makeInspection = (pick: Pick, index: number) => ({
  id: 74_000 - index,
  status: pick.one(['Pending', 'Approved', 'Rejected']),
  created: `${dayOf(index)}T12:30:00`,
  proposal: { registrationno: pick.vehicleNumber() },
  customer: splitName(pick.name()),
});
