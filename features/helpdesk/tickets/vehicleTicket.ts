import type { Check } from '../../../components/kit/validation';
import type { PickedFile } from '../../../platform/pickers';
import { TicketQueue } from '../actions/tickets';

export const blankTicket = {
  /** The make model. */
  name: '',
  vehicleNum: '',
  year: '',
  /** The no-claim bonus of the previous year. */
  ncb: '',
  /** A claim was made in the previous year. */
  claim: false,
  idv: '',
  insurer: '',
  city: '',
  title: '',
  desc: '',
};
export type VehicleTicket = typeof blankTicket;
type Entry = keyof VehicleTicket;
type Files = Record<string, PickedFile | undefined>;
type Entries = { ticket: VehicleTicket; files: Files };

const empty =
  (entry: Entry): Check<Entries>[0] =>
  ({ ticket }) =>
    !ticket[entry];
const withoutPhoto: Check<Entries> = [
  ({ files }) => !Object.keys(files).length,
  'Please select atleast one photo',
];

/** What one of the two forms about a motor vehicle has of its own. */
export type VehicleForm = {
  /** What it asks for, from top to bottom. */
  fields: (Entry | 'files')[];
  showsNcbAfterClaim?: boolean;
  /** Fetches the cities as it opens, and not each time that their list does. */
  fetchesCitiesAtOnce?: boolean;
  example: string;
  descriptionHeader?: string;
  /** In the order in which the partner hears of them. */
  checks: Check<Entries>[];
  /** The fields of its photos. */
  slots: string[];
  bodyOf: (ticket: VehicleTicket, partner_code: string | undefined, files: Files) => object;
};

export const quotationForm: VehicleForm = {
  fields: ['idv', 'claim', 'year', 'ncb', 'vehicleNum', 'city', 'desc', 'name', 'files'],
  showsNcbAfterClaim: true,
  fetchesCitiesAtOnce: true,
  example: 'e.g. Screenshot of any payment proof, RC copy etc.',
  checks: [
    [empty('name'), 'Please enter subType Model'],
    [empty('vehicleNum'), 'Please enter vehicle number'],
    [empty('year'), 'Please enter manufacturing year'],
    [empty('ncb'), 'Please select ncb'],
    [empty('idv'), 'Please enter vehicle idv'],
    [empty('city'), 'Please select city'],
    [empty('desc'), 'Please enter description'],
    withoutPhoto,
  ],
  slots: ['rc_q', 'previous_year_policy_q', 'other_q'],
  bodyOf: (ticket, partner_code, files) => ({
    variant_q: ticket.name,
    rto_q: ticket.city,
    ncb_q: ticket.ncb,
    vehicle_no_q: ticket.vehicleNum.toUpperCase(),
    manufacturing_year_q: ticket.year,
    vehicle_idv_q: ticket.idv,
    partner_code,
    description: ticket.desc,
    claim_previous_year_q: ticket.claim,
    queue: TicketQueue.QUOTATION,
    rc_q: files.rc_q,
    previous_year_policy_q: files.previous_year_policy_q,
    other_q: files.other_q,
  }),
};

export const inspectionForm: VehicleForm = {
  fields: ['year', 'claim', 'ncb', 'vehicleNum', 'name', 'insurer', 'city', 'files', 'title', 'desc'],
  example: 'e.g. Screenshot of payment proof, RC copy etc.',
  descriptionHeader: 'Write a short description explaining your issue',
  checks: [
    [empty('name'), 'Please select vehicle Model'],
    [empty('year'), 'Please enter manufacturing year'],
    [empty('vehicleNum'), 'Please enter registration number'],
    [empty('ncb'), 'Please select previous NCB'],
    [empty('insurer'), 'Please select insurer name'],
    [empty('city'), 'Please select city'],
    withoutPhoto,
    [empty('desc'), 'Please enter remarks'],
  ],
  slots: ['rc_i', 'other_i'],
  bodyOf: (ticket, partner_code, files) => ({
    variant_i: ticket.name,
    rto_i: ticket.city,
    ncb_i: ticket.ncb,
    vehicle_no_i: ticket.vehicleNum.toUpperCase(),
    manufacturing_year_i: ticket.year,
    insurer_i: ticket.insurer,
    partner_code,
    description: ticket.desc,
    claim_previous_year_i: ticket.claim,
    queue: TicketQueue.INSPECTION,
    rc_i: files.rc_i,
    other_i: files.other_i,
    title: ticket.title || undefined,
  }),
};
