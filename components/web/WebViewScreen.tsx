import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { isSecureAddress } from '../../config/origins';
import { Spinner } from '../../platform/Spinner';
import { downloadFile } from '../../services/downloads';
import { replace } from '../../utils/navigation';
import { EmbeddedPage, USER_AGENT } from './EmbeddedPage';

export type WebViewParams = {
  url?: string;
  /** In the bar above the page. */
  title?: string;
  /** "POST" sends `body` as JSON with `headers`; anything else just opens the page. */
  method?: string;
  body?: object;
  headers?: Record<string, string>;
  /** Hands the partner's session to our own pages (see `services/webJourneys.ts`). */
  injectJs?: string;
  /** Keeps a pull from loading the page anew, and with it the partner's entries from getting lost. */
  disableReload?: boolean;
  /** Every way back leads to the home tab. */
  onBackToHome?: boolean;
};

const isDownload = (address: unknown): address is string =>
  typeof address === 'string' && isSecureAddress(address);

/** A journey's page orders a download by a record whose first key says which. Anything else is not for us. */
function followOrder(text: string) {
  const kind = /^{"(downloadQuotes|pdf)/.exec(text)?.[1];
  if (!kind) return;
  let order;
  try {
    order = JSON.parse(text)[kind];
  } catch {
    return;
  }
  if (kind === 'downloadQuotes' && isDownload(order)) void downloadFile(order);
  if (kind === 'pdf' && Array.isArray(order) && isDownload(order[0]))
    void downloadFile(
      order[0],
      false,
      'POST',
      { 'content-type': 'application/json' },
      { data: order[1] },
      true,
    );
}

/** Shows web pages inside the app, above all the journeys in which the partner sells. */
export function WebViewScreen(props: { url?: string }) {
  const params = useRoute().params as WebViewParams | undefined;
  const { url = props.url, method, body, headers, injectJs, disableReload, onBackToHome } = params ?? {};
  const isPost = method === 'POST';
  const [isLeaving, setLeaving] = useState(false);
  useEffect(() => {
    if (!isLeaving) return;
    // The spinner shows first: leaving takes all open screens down.
    const timer = setTimeout(() => replace('App'), 0);
    return () => clearTimeout(timer);
  }, [isLeaving]);

  return (
    <View style={styles.screen}>
      <EmbeddedPage
        key={url}
        url={url}
        post={isPost ? { body: body && JSON.stringify(body) } : undefined}
        headers={isPost ? headers : undefined}
        injectJs={injectJs}
        userAgent={USER_AGENT}
        pullToReload={!disableReload}
        headerButton={onBackToHome ? 'home' : 'arrow-back'}
        isLastStep={() => !!onBackToHome}
        onLeave={onBackToHome ? () => setLeaving(true) : undefined}
        onMessage={followOrder}
      />
      {isLeaving && <Spinner size="large" color={colors.primary} style={styles.leaving} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  leaving: { position: 'absolute', top: 100, alignSelf: 'center' },
});
