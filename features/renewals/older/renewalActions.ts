import { alert } from '../../../platform/alert';
import { share } from '../../../platform/share';
import { openDocument } from '../../../services/downloads';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';
import { noticeOf } from '../links';
import type { OlderLinks } from '../slices/leads';

type Link = string | null | undefined;
type Events = { quote: string; insurer: string; notice: string };

type Product<Row> = {
  /** Stands above the pages that a row opens, and in the message to the customer. */
  title: string;
  events: Events;
  /** What the partner should know before he leaves for the insurer's page. */
  insurerNote: (row: Row) => string;
  /** Where a row without any other link can be renewed. */
  lastLink?: (row: Row) => Link;
  opensNoticeInViewer?: boolean;
  /** Also counts presses for a notice that hasn't come yet. */
  reportsMissingNotice?: boolean;
};

const tellAdvisor = (message: string) => alert('Dear Advisor', message, [{ text: 'Ok' }]);
const tellNoLink = () =>
  tellAdvisor(
    'Sorry, we don’t have any online link to proceed with renewal. Request you to get in touch with your RM or our customer support team',
  );

/** What the buttons of a row do: the same functions for every row. */
export function renewalActions<Row extends OlderLinks>(product: Product<Row>) {
  const { title, events } = product;
  const open = (url: Link) => navigate('WebView', { title, url, showMenu: true });
  return {
    hasLink: (row: Row) => !!(row.renewal_link || row.bitly_link || product.lastLink?.(row)),

    onPress(row: Row) {
      const lastLink = product.lastLink?.(row);
      if (row.renewal_link) {
        ZVFirebase.shootEvent(events.quote);
        open(row.renewal_link);
      } else if (row.bitly_link) {
        const proceed = () => {
          ZVFirebase.shootEvent(events.insurer);
          open(row.bitly_link);
        };
        alert('Dear Advisor', product.insurerNote(row), [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Continue', onPress: proceed },
        ]);
      } else if (lastLink) open(lastLink);
      else tellNoLink();
    },

    onShare(row: Row) {
      const url = row.renewal_link || row.bitly_link;
      if (!url) return tellNoLink();
      const message = `Use this link to view lowest quotes for ${title} insurance!! \n\n${url}`;
      void share({ message });
    },

    onRenewal(row: Row) {
      const notice = noticeOf(row);
      if (notice || product.reportsMissingNotice) ZVFirebase.shootEvent(events.notice);
      if (notice) openDocument(notice, { title: 'Renewal Notice', inViewer: product.opensNoticeInViewer });
      else tellAdvisor('Sorry, renewal notice for this case is not available with us.');
    },
  };
}
export type RenewalActions<Row extends OlderLinks> = ReturnType<typeof renewalActions<Row>>;
