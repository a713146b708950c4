import { readRows } from '../../utils/rows';

/** A notification as the server lists it. A text or list that it doesn't have may be empty or missing. */
export type NotificationItem = {
  id: number | string;
  timestamp: string;
  unread?: boolean;
  verb?: string;
  description?: string | null;
  /** The product that it is about: it names the screen to open. */
  product_tag?: string | null;
  product_tag_icon?: string | null;
  is_offers?: boolean;
  offer_url?: string | null;
  carousel?: { image: string; is_clickable?: boolean; click_action?: string | null }[] | null;
  is_video?: boolean;
  video_link?: string | null;
  image?: string | null;
  /** Moves in the place of `image`. */
  gif?: string | null;
  /** A page to open inside the app. */
  onclick_action?: string | null;
};
/** The notifications of one calendar day, newest first. */
export type NotificationGroup = { date: string; data: NotificationItem[] };

/** A push message kept on the phone. */
export type LocalNotificationRecord = {
  id: number | string;
  timestamp: number | string;
  read?: boolean;
  verb?: string;
  description?: string;
  carousel?: unknown[];
  gif?: string;
  image?: string;
  is_offers: boolean;
  is_video: boolean;
  offer_url?: string;
  onclick_action: string | null;
  product_tag?: string;
  video_link?: string;
  is_persistent: boolean;
};

const instant = ({ timestamp }: NotificationItem) => new Date(timestamp).getTime() || 0;
const day = ({ timestamp }: NotificationItem) => new Date(timestamp).toDateString();

/** Groups the server's notifications by day, newest first. Of two with one id, the later one holds. */
export function filterNotification(answer: unknown): NotificationGroup[] {
  const items = readRows<NotificationItem>(answer);
  const byId = new Map(items.map((item) => [item.id ?? item, item]));
  const newestFirst = [...byId.values()].sort((a, b) => instant(b) - instant(a));
  const groups: NotificationGroup[] = [];
  for (const item of newestFirst) {
    const open = groups.at(-1);
    if (open && day(open.data[0]) === day(item)) open.data.push(item);
    else groups.push({ date: item.timestamp, data: [item] });
  }
  return groups;
}
