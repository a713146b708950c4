/*
 * Holds a fixed catalogue of insurers with their plans and a list of questions to be spoken to,
 * and builds video requests from a picker and a row number. The catalogue is one shared array,
 * which planOf searches on each call, so a change made to a plan in place shows up in later
 * look-ups.
 */
import settings from 'app-settings';

import { daysAgo } from './dates';
import { FILES } from './files';
import type { Pick } from './random';

const logo = (name: string) => `${settings.sites.files}/${name}.svg`;

type Look = { brochure?: string; pos?: boolean; active?: boolean };
/**
 * The kind follows from the number: 101 is odd and gets product_type 1, 102 gets 2. A default
 * fills in only for a missing field, so an empty brochure stays empty.
 */
const makePlan = (
  product_id: number,
  product_name: string,
  { brochure = FILES.policy, pos = false, active = true }: Look = {},
) => ({
  id: product_id,
  product_id,
  product_name,
  product_type: product_id % 2 ? 1 : 2,
  product_brochure: brochure,
  is_pos: pos,
  is_product_active: active,
});

/** An odd number of them. One sells nothing at present, one has no picture. */
export const CATALOGUE = [
  {
    id: 1,
    insurer_logo: logo('jeevan-setu'),
    insurer_plan: [
      makePlan(101, 'Jeevan Setu Suraksha Term', { pos: true }),
      makePlan(102, 'Jeevan Setu Bachat Plus Guaranteed Income and Savings Plan with Return of Premium', {
        pos: true,
      }),
      makePlan(103, 'Jeevan Setu Bal Vikas', { brochure: '' }),
      makePlan(104, 'Jeevan Setu Classic', { active: false }),
    ],
  },
  {
    id: 2,
    insurer_logo: logo('ashray'),
    insurer_plan: [makePlan(201, 'Ashray Nischint Pension'), makePlan(202, 'Ashray Term 99')],
  },
  {
    id: 3,
    insurer_logo: logo('nayi-disha'),
    insurer_plan: [301, 302, 303].map((id) => makePlan(id, `Nayi Disha ${id}`, { active: false })),
  },
  { id: 4, insurer_logo: logo('sanchay'), insurer_plan: [makePlan(401, 'Sanchay Dhan')] },
  { id: 5, insurer_logo: null, insurer_plan: [makePlan(501, 'Kamal Raksha')] },
];

/**
 * Plan ids are numbers, so they are turned into text to match the id given: "101" finds a plan,
 * "0101" gives undefined. Plans that aren't active are found too.
 */
export const planOf = (id: string) =>
  CATALOGUE.flatMap(({ insurer_plan }) => insurer_plan).find((plan) => String(plan.product_id) === id);

/**
 * The times lie three apart, from 1: 1, 4, 7, 10.
 */
export const QUESTIONS = [
  'Please say your full name',
  'Please say your date of birth',
  'Which plan have you chosen, and for how many years?',
  'Do you agree to the premium and the terms of the plan?',
].map((title, index) => ({ title, arriving_time: 3 * index + 1 }));

/** The kinds of document: 1 Aadhaar, 2 PAN, 3 application number. The states: 1 approved, 2 rejected, 3 pending. */
export const makeVideoRequest = (pick: Pick, index: number) => {
  // Runs 1, 2, 3 and starts again. The lists of numbers and remarks below open with an empty entry
  // because these codes count from 1.
  const document_name = (index % 3) + 1;
  // Moves in step with document_name: index 1 gives a PAN number that is rejected, with the remark
  // to match.
  const status = (index % 3) + 1;
  return {
    qc_id: 7100 + index,
    document_detail: {
      created_at: `${daysAgo(index * 3)}T10:15:00+05:30`,
      document_name,
      document_number: ['', `2${pick.digits(11)}`, `ABCPK${pick.digits(4)}F`, `LA${pick.digits(8)}`][
        document_name
      ],
      remarks: ['', 'All details match.', 'The face is not visible in the film, please record again.', ''][
        status
      ],
      status,
      uuid: `video-${index + 1}`,
    },
  };
};
