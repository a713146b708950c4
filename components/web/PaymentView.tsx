import { useRoute } from '@react-navigation/native';

import { staticUrl } from '../../config/staticUrl';
import type { Session } from '../../features/auth/slices/user';
import { useAppSelector } from '../../store';
import { sessionScript } from '../../utils/script';
import { stringFormat } from '../../utils/strings';
import { EmbeddedPage } from './EmbeddedPage';

type Section = { url: string; entries: Record<string, unknown> };

/** The section of the financial-products site behind a title, and what it wants to know of the partner. */
function findSection(title: string, { token, user }: Partial<Session>): Section {
  const partner = { token, is_partner_portal: 'true', is_app_user: 'true' };
  switch (title) {
    case 'ZV Cards':
      return { url: staticUrl.TRIVONA_URL_Cards, entries: { zv_token: token } };
    case 'ZV Velmora':
      return { url: staticUrl.LIFE_URL_Cards, entries: partner };
    case 'ZV Loans':
      return { url: staticUrl.ZVLoan, entries: { zv_token: token, username: user?.first_name } };
    case 'ZV Kestro': {
      // The token of the second product line is none of this site's business.
      const userInfo = { ...user, tp_tokens: undefined };
      const entries = { token, ta_token: token, ta_pos_code: user?.executive_code, userInfo };
      return { url: staticUrl.Auto_Loan, entries };
    }
    default: {
      const planType = encodeURIComponent(title.split(' ')[2] ?? '');
      return { url: stringFormat(staticUrl.TRIVONA_URL, { planType }), entries: partner };
    }
  }
}

/** Payments are not to be repeated: from the gateway's page, back leaves the site. */
const isGateway = (url: string) => url.includes(staticUrl.PAYMENT_URL);

/** The financial-products site; the title picks its section. */
export function PaymentView() {
  const { title = '' } = (useRoute().params ?? {}) as { title?: string };
  const session = useAppSelector((state) => state.app.user.auth.data);
  const { url, entries } = findSection(title, session ?? {});
  return (
    <EmbeddedPage
      key={title}
      url={url}
      injectJs={sessionScript({ entries, reload: true })}
      firstScript="window.isNativeApp = true;"
      isLastStep={isGateway}
      spinnerColor="#009b88"
    />
  );
}
