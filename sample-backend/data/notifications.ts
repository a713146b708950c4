/*
 * Keeps the notifications as short rows that name only what is special about them, and turns them
 * into full records on request. Each row carries its age in hours instead of a date, so the list
 * stays equally fresh however long the server runs.
 */
import { FILES } from './files';

/**
 * A field left out here gets its default in makeNotifications.
 */
type Row = {
  verb: string;
  description: string;
  product_tag?: string;
  hoursAgo: number;
  /**
   * Lets a row set further fields of the record, such as image or carousel, but their names and
   * types go unchecked.
   */
  [extra: string]: unknown;
};

/**
 * A slide can be clicked exactly when it has an address to open, so the two fields can't disagree.
 */
const slide = (image: string, click_action = '') => ({ image, is_clickable: !!click_action, click_action });

/** One of each kind that the list can show, over several days. */
const rows: Row[] = [
  {
    verb: '7 policies expire this week',
    description: 'Renew them before a competitor calls your customers.',
    product_tag: 'renewals',
    hoursAgo: 1,
  },
  {
    verb: 'Festive offer on family floater plans from Samudra Cover and Reinsurance Company',
    description: 'Up to 10% off for families of four. Details: http://localhost:4001/site/offers/',
    product_tag: 'health',
    hoursAgo: 2,
    is_offers: true,
    offer_url: 'http://localhost:4001/site/offers/',
    image: FILES.offer,
  },
  {
    verb: 'Three ways to sell more term plans',
    description: 'Watch the two-minute film.',
    product_tag: 'trainings',
    hoursAgo: 3,
    is_video: true,
    video_link: 'http://localhost:4001/site/film/',
    image: FILES.banner,
  },
  {
    verb: 'The monsoon contest is open',
    description: 'See what you can win.',
    product_tag: 'loyalty',
    hoursAgo: 26,
    carousel: [
      slide(FILES.contest, 'http://localhost:4001/site/contest/'),
      slide(FILES.offer),
      slide(FILES.banner),
    ],
  },
  {
    verb: 'Your payout grid has changed',
    description: 'New rates apply from the first of the month.',
    product_tag: 'tallyon',
    hoursAgo: 27,
    image: FILES.banner,
    gif: FILES.contest,
  },
  {
    verb: 'Planned maintenance',
    description: 'Quotes are not available on Sunday from 2 to 4 AM.',
    hoursAgo: 50,
    onclick_action: 'http://localhost:4001/site/maintenance/',
  },
  ...[
    ...['two_wheeler', 'four_wheeler', 'cv', 'life', 'zv_health', 'zv_life', 'zv_cards', 'zv_loans', 'kyc'],
    ...['transaction', 'proposal', 'customer', 'helpdesk', 'scratch_card', 'leads'],
  ].map((product_tag, i) => ({
    verb: `News about ${product_tag.replaceAll('_', ' ')}`,
    description: 'Tap to see it.',
    product_tag,
    hoursAgo: 74 + i * 12,
  })),
];

/**
 * The ids count down from 700 and the first five are unread, so the rows must stand newest first.
 * The row is spread last to win over the defaults; put earlier, its image or tag would be wiped
 * out. hoursAgo is taken out and becomes the timestamp: 26 gives a time 26 hours before the call.
 * The icon goes to rows 0, 3, 6 and so on.
 */
export const makeNotifications = () =>
  rows.map(({ hoursAgo, ...row }, i) => ({
    id: 700 - i,
    unread: i < 5,
    product_tag: '',
    product_tag_icon: i % 3 ? '' : FILES.icon,
    timestamp: new Date(Date.now() - hoursAgo * 3_600_000).toISOString(),
    is_offers: false,
    offer_url: '',
    carousel: [] as unknown[],
    is_video: false,
    video_link: '',
    image: '',
    gif: '',
    onclick_action: '',
    ...row,
  }));
