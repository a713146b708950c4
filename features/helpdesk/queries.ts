import { type QueryTile, tileColors } from '../../components/cards/QueryTiles';
import { Events } from '../../config/events';
import { TicketQueue } from './actions/tickets';

const { orange, blue, green, violet, red } = tileColors;

/** What a partner can come to the help desk with. */
export const queries: QueryTile[] = [
  {
    title: 'Claims',
    text: 'View status of raised claims',
    icon: 'fact-check',
    ...blue,
    event: Events.HELPDESK_CLAIMS,
    screen: 'ClaimScreen',
  },
  {
    title: 'Endorsement',
    text: 'Raise a request to make changes in the policy Issued',
    icon: 'edit-note',
    ...green,
    event: Events.HELPDESK_ENDORSEMENT,
    screen: 'EndorsementCategory',
  },
  {
    title: 'Policy Not Issued',
    text: 'Payment deducted but policy not issued',
    icon: 'report-problem',
    ...red,
    event: Events.HELPDESK_POLICY_NOT_ISSUSED,
    screen: 'RecentProposals',
    data: { queue: TicketQueue.PAYMENT_DEDUCTED, title: 'Policy Not Issued' },
  },
  {
    title: 'Payout Issue',
    text: 'Issues concerned with payout',
    icon: 'currency-rupee',
    ...orange,
    event: Events.HELPDESK_PAYOUT_ISSUE,
    screen: 'SubmitTicket',
    data: { queue: TicketQueue.PAYOUT, title: 'Payout Issue' },
  },
  {
    title: 'App/Portal Issue',
    text: 'App/Portal not working properly',
    icon: 'phonelink-setup',
    ...violet,
    event: Events.HELPDESK_APP_PORTAL_ISSUE,
    screen: 'SubmitTicket',
    data: { queue: TicketQueue.APP_PORTAL, title: 'App/Portal Issue' },
  },
  {
    title: 'Quotation',
    text: 'Raise request for premium quotes',
    icon: 'request-quote',
    ...blue,
    event: Events.HELPDESK_QUOTATION,
    screen: 'QuotationScreen',
    data: { title: 'Quotation' },
  },
  {
    title: 'Inspection',
    text: 'Issued related with self inspection',
    icon: 'search',
    ...green,
    event: Events.HELPDESK_INSPECTION,
    screen: 'RaiseInspectionTicket',
    data: { queue: TicketQueue.PAYOUT, title: 'Inspection' },
  },
  {
    title: 'Others',
    text: 'Query about any other problem',
    icon: 'help-outline',
    ...orange,
    event: Events.HELPDESK_OTHERS,
    screen: 'SubmitTicket',
    data: { queue: TicketQueue.OTHERS, title: 'Others' },
  },
  {
    title: 'Policy Issuance Request',
    icon: 'description',
    ...violet,
    event: Events.HELPDESK_POLICY_ISSUANCE_REQUEST,
    screen: 'OfflineMain',
    data: { queue: TicketQueue.PAYOUT, title: 'Policy Issuance Request' },
  },
  {
    title: 'Open Request',
    icon: 'folder-open',
    ...red,
    event: Events.HELPDESK_OPEN_REQUEST,
    screen: 'OpenRequestMain',
    data: { queue: TicketQueue.OTHERS, title: 'Open Request' },
  },
];
