import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';

import { appConfig } from '../../config/appConfig';
import { colors } from '../../config/colors';
import { isMessagePage, isSessionPage, originOf, sessionOrigins } from '../../config/origins';
import { alert } from '../../platform/alert';
import { onBackButton } from '../../platform/backButton';
import { Spinner } from '../../platform/Spinner';
import { WebPage, type WebPageHandle, type WebPageProps } from '../../platform/WebPage';
import { downloadFile, isSentAsPdf } from '../../services/downloads';
import { useAppSelector } from '../../store';
import { isForApps } from '../../utils/links';
import { useOwnScreen } from '../../utils/navigation';
import { cameraScript, ownerScript } from '../../utils/script';
import { text } from '../../utils/strings';
import { webHostOpened } from '../../utils/webHosts';
import { HeaderButton } from '../header/HeaderButton';
import { RetryNote } from '../kit/RetryNote';

/** Some journeys serve only browsers that they know by name. */
export const USER_AGENT = 'Version/1.0 Safari/605.1.15';

const fitToScreen = `{
  const meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no';
  document.head.append(meta);
}`;

const IN_PLACE = /^(https?:|about:blank$)/i;

/** The plain link inside one that is written for Android's browsers: `intent://pay?pa=…#Intent;scheme=upi;…;end`. */
const plainLink = (url: string) =>
  url.replace(/^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+);.*$/i, (_all, rest, scheme) => `${scheme}:${rest}`);

const refuse = () => alert('Link cannot be opened.');

/** Whether an address opens in the page. The phone's own apps take some of the others. */
function mayOpen(url: string) {
  if (IN_PLACE.test(url)) return true;
  const link = plainLink(url);
  if (isForApps(link))
    Linking.openURL(link).catch((error: Error) => alert(`Failed to open Link: ${error.message}`));
  else refuse();
  return false;
}

type Props = Pick<WebPageProps, 'headers' | 'firstScript' | 'userAgent' | 'pullToReload' | 'onNavigate'> & {
  url?: string;
  /** Makes the first request a POST, which only our own sites get. */
  post?: { body?: string };
  /** Hands the partner's session over: a script of `sessionScript`. It runs in the pages of our own sites only. */
  injectJs?: string;
  /** An order of a page that may give some. "home" is followed here. */
  onMessage?: (text: string) => void;
  /** Puts this button in the place of the header's own, which leaves the screen at once. */
  headerButton?: 'arrow-back' | 'home';
  /** On such a page, back leaves the screen instead of going back a page. */
  isLastStep?: (url: string) => boolean;
  /** Leaves the screen in a way of its own when the partner goes back. */
  onLeave?: () => void;
  spinnerColor?: string;
};

/** A web page that fills a screen: what all our web hosts share, above all who gets the session and who may speak. */
export function EmbeddedPage(props: Props) {
  const { post, injectJs, onMessage, headerButton, isLastStep, onLeave, spinnerColor, firstScript, ...rest } =
    props;
  const url = text(props.url).trim();
  const canStart = IN_PLACE.test(url) && (!post || isSessionPage(url));
  const navigation = useNavigation();
  const page = useRef<WebPageHandle>(null);
  const [firstPage, setFirstPage] = useState('');
  const shownUrl = useRef(url);
  const [turnsPages, setTurnsPages] = useState(false); // what back does now, instead of leaving

  // Each site is looked through once: a later page may find what one before it has left there for it.
  const [checked, setChecked] = useState<string[]>([]);
  const token = useAppSelector((state) => state.app.user.auth.data?.token);
  const forgetOthers = ownerScript(
    token,
    sessionOrigins.filter((origin) => !checked.includes(origin)),
  );

  const { close, isOpen } = useOwnScreen();
  const goBack = useEffectEvent(() => {
    if (turnsPages) page.current?.goBack();
    else if (onLeave) onLeave();
    else close();
  });

  useEffect(webHostOpened, []);
  const refuseStart = useEffectEvent(() => {
    if (mayOpen(url)) refuse();
    close();
  });
  useEffect(() => {
    if (!canStart) refuseStart();
  }, [canStart]);

  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? onBackButton(() => goBack()) : undefined), [isFocused]);
  useLayoutEffect(() => {
    if (!headerButton) return;
    const label = headerButton === 'home' ? 'Home' : 'Go back';
    navigation.setOptions({
      headerLeft: ({ tintColor }: { tintColor?: string }) => (
        <View style={styles.headerButton}>
          <HeaderButton
            icon={headerButton}
            label={label}
            color={tintColor}
            size={headerButton === 'home' ? 30 : 24}
            onPress={() => goBack()}
          />
        </View>
      ),
    });
  }, [navigation, headerButton]);

  // An iPhone's swipe would leave the screen at once, and with it all that was filled in.
  const maySwipeAway = !turnsPages && !onLeave;
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: maySwipeAway }), [navigation, maySwipeAway]);

  const [isPdf, setPdf] = useState(false);
  /**
   * An iPhone opens a document as a page, and can't show each one. A PDF it can, also one that the server would have
   * saved: the page then begins anew and shows it. Once there is a page, a stranger's saves nothing.
   */
  const saveInstead = async (file: string) => {
    if (file !== shownUrl.current) return; // of a frame in the page
    const canShow = !post && (await isSentAsPdf(file)); // beginning anew would post twice
    if (!isOpen()) return;
    if (canShow) return setPdf(true);
    close();
    void downloadFile(file);
  };

  if (!canStart) return null;
  return (
    <WebPage
      {...rest}
      key={String(isPdf)}
      ref={page}
      url={url}
      method={post && 'POST'}
      body={post?.body}
      firstScript={[cameraScript, forgetOthers, firstScript].join('\n')}
      mayOpen={mayOpen}
      swipesBack={turnsPages}
      takesPhotos={!!injectJs}
      onDownload={injectJs ? (file) => void downloadFile(file) : firstPage || isPdf ? undefined : saveInstead}
      debug={appConfig.debug}
      spinner={
        <View style={styles.spinner}>
          <Spinner size="large" color={spinnerColor ?? colors.primary} />
        </View>
      }
      failure={(retry) => (
        <View style={styles.spinner}>
          <RetryNote
            text="This page did not load."
            onPress={() => {
              // Android has called it loaded all the same, though its site could not be looked through.
              if (isSessionPage(shownUrl.current)) setChecked(checked.slice(0, -1));
              retry();
            }}
          />
        </View>
      )}
      onLoad={(loaded) => {
        if (!firstPage) setFirstPage(loaded);
        page.current?.run(fitToScreen);
        // Android may have run the first script too late, or not in this page.
        page.current?.run(cameraScript);
        if (!isSessionPage(loaded)) return;
        page.current?.run(forgetOthers);
        setChecked([...checked, originOf(loaded)!]);
        if (injectJs) page.current?.run(injectJs);
      }}
      onMessage={(text, speaker) => {
        if (!isMessagePage(speaker, firstPage)) return;
        if (text === 'home') close();
        else onMessage?.(text);
      }}
      onNavigate={(state) => {
        shownUrl.current = state.url;
        setTurnsPages(state.canGoBack && !isLastStep?.(state.url));
        props.onNavigate?.(state);
      }}
    />
  );
}

const styles = StyleSheet.create({
  headerButton: { marginHorizontal: 4 }, // as the navigator's own
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
