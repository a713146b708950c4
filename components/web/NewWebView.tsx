import { useRoute } from '@react-navigation/native';

import { staticUrl } from '../../config/staticUrl';
import { useOwnScreen } from '../../utils/navigation';
import { EmbeddedPage, USER_AGENT } from './EmbeddedPage';

export type HealthWebParams = {
  url?: string;
  title?: string;
  /** "POST" sends `body` as a form. */
  method?: string;
  body?: Record<string, unknown>;
  headers?: Record<string, string>;
  injectJs?: string;
  enableReload?: boolean;
  /** Back leaves the journey at once, without a step through its pages. */
  onBackToHome?: boolean;
};

/** Pages of the partner portal that the app has as screens of its own. */
const OWN_SCREENS: Record<string, string> = {
  [staticUrl.ZV_AUTO_LOAN_REDIRECT]: 'ZVAutoLoan',
  [staticUrl.ZV_AUTO_LOAN_LEAD_REDIRECT]: 'ZVAutoLoanDisbursal',
};

const encodeForm = (fields: Record<string, unknown>) =>
  Object.entries(fields)
    .map((pair) => pair.map((part) => encodeURIComponent(String(part))).join('='))
    .join('&')
    .replaceAll('%20', '+');

/** Opens the journeys that take the partner's session from a form. */
export function NewWebView() {
  const ownScreen = useOwnScreen();
  const params = useRoute().params as HealthWebParams | undefined;
  const { url, method, body, headers, injectJs, enableReload, onBackToHome } = params ?? {};
  return (
    <EmbeddedPage
      key={url}
      url={url}
      post={method === 'POST' ? { body: (body && encodeForm(body)) || undefined } : undefined}
      headers={headers}
      injectJs={injectJs}
      userAgent={USER_AGENT}
      pullToReload={enableReload}
      headerButton="arrow-back"
      isLastStep={() => !!onBackToHome}
      onNavigate={(page) => {
        const screen = OWN_SCREENS[page.url];
        if (screen) ownScreen.replace(screen);
      }}
    />
  );
}
