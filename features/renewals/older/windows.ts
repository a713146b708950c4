import { calculateDate, dateformat } from '../../../utils/dates';

/** The first and last due date: days of the calendar, or terms counted from today, such as "-30D". */
export type RenewalWindow = { name: string; start: string | Date; end: string | Date };

export const CUSTOM_DATE = 'Custom Date';

type Days = { around: [start: string, end: string]; ahead: number[]; past: number[] };

/** The first one is where the list begins, and holds all others. */
const presets = ({ around: [start, end], ahead, past }: Days): RenewalWindow[] => [
  { name: 'AllTime', start, end },
  ...ahead.map((days) => ({ name: `In ${days} days`, start: '0', end: `+${days}D` })),
  { name: 'Today', start: '0', end: '0' },
  ...past.map((days) => ({ name: `Past ${days} day`, start: `-${days}D`, end: '0' })),
];

const AHEAD = [45, 30, 20, 15, 7, 2, 1];
const PAST = [1, 2, 3, 7, 15, 20, 30];

export const RenewalWindowPresets = {
  general: presets({ around: ['-30D', '+45D'], ahead: AHEAD, past: PAST }),
  life: presets({ around: ['-6y', '+90D'], ahead: [90, 60, ...AHEAD], past: [...PAST, 60, 90] }),
};

export const dayOf = (end: string | Date) => (typeof end === 'string' ? calculateDate(end) : end);
export const writeWindow = ({ start, end }: RenewalWindow) =>
  [start, end].map((side) => dateformat(dayOf(side), 'yyyy-MM-dd'));
