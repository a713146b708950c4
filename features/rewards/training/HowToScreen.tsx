import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { NoDataFound } from '../../../components/cards/NoDataFound';
import { RetryNote } from '../../../components/kit/RetryNote';
import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { usePager } from '../../../components/list/pager';
import { RowGuard } from '../../../components/list/RowGuard';
import { appConfig } from '../../../config/appConfig';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { Image } from '../../../platform/Image';
import { Spinner } from '../../../platform/Spinner';
import { YouTube } from '../../../platform/YouTube';
import { useAppDispatch } from '../../../store';
import { ZVFirebase } from '../../../utils/analytics';
import { isIOS } from '../../../utils/platform';
import { readRows } from '../../../utils/rows';
import { useAppWindow } from '../../../utils/scale';
import { getVideos, type PlaylistItem, type VideoLanguage } from '../actions/videos';

const { introVideo } = appConfig;

const EVENTS = { en: Events.TRAINING_IN_ENGLISH, hi: Events.TRAINING_IN_HINDI };
const OTHER = {
  en: { language: 'hi', label: 'हिंदी में विडीयो देंखे' },
  hi: { language: 'en', label: 'Watch Videos in English' },
} as const;

type Video = { id?: string; title?: string; picture: string; videoId: string };

const readVideos = (items: unknown) =>
  readRows<PlaylistItem>(items).flatMap(({ id, snippet }): Video[] => {
    const picture = snippet?.thumbnails?.default?.url;
    const videoId = snippet?.resourceId?.videoId;
    return picture && videoId ? [{ id, title: snippet?.title, picture, videoId }] : [];
  });

/** Scrolling back to the player takes a while; a new video before its end makes it jerk. */
const FAR_DOWN = 200;
const WAY_BACK = 1500;

/** Videos that show how things are done in the app, and the player for them. */
export function HowToScreen() {
  const dispatch = useAppDispatch();
  const isPlaying = useIsFocused();
  const { width } = useAppWindow();
  const [language, setLanguage] = useState<VideoLanguage>('en');
  const { pager, rows, running, isEmpty, hasFailed } = usePager<Video, VideoLanguage>(async (wanted) => {
    const reply = await dispatch(getVideos(wanted));
    return reply && { rows: readVideos(reply.items), hasMore: false };
  });
  const [videoId, setVideoId] = useState(introVideo.en);
  const list = useRef<FlatList>(null);
  const offset = useRef(0);
  const coming = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    ZVFirebase.shootEvent(EVENTS[language]);
    void pager.load(language);
    return () => clearTimeout(coming.current);
  }, [pager, language]);

  const switchLanguage = () => {
    setLanguage(OTHER[language].language);
    setVideoId(videoId === introVideo.en ? introVideo.hi : introVideo.en);
  };
  const play = (next: string) => {
    clearTimeout(coming.current);
    const wait = !isIOS && offset.current > FAR_DOWN ? WAY_BACK : 0;
    // A new video at once would break off a browser's soft scrolling, also when the place is read too early.
    list.current?.scrollToOffset({ offset: 0, animated: isIOS || wait > 0 });
    if (wait) coming.current = setTimeout(() => setVideoId(next), wait);
    else setVideoId(next);
  };

  return (
    <View style={styles.screen}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={OTHER[language].label}
        hitSlop={7}
        onPress={switchLanguage}
        style={styles.language}
      >
        <ZVImage name="smart-display" size={20} color="#E02B2B" />
        <ZVText size="small" color={colors.accent}>
          {OTHER[language].label}
        </ZVText>
      </Pressable>
      <FlatList
        ref={list}
        data={rows}
        keyExtractor={({ id }, index) => id ?? String(index)}
        onScroll={({ nativeEvent }) => (offset.current = nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        style={styles.list}
        ListHeaderComponent={
          <>
            <View style={styles.player}>
              <YouTube videoId={videoId} play={isPlaying} loop height={200} width={width * 0.95} />
            </View>
            {running && <Spinner size="large" color={colors.primary} />}
            {hasFailed && <RetryNote text="The videos did not load." onPress={() => void pager.retry()} />}
          </>
        }
        ListEmptyComponent={isEmpty ? <NoDataFound message="No data found" /> : null}
        ItemSeparatorComponent={Line}
        renderItem={({ item }) => (
          <RowGuard
            row={item}
            render={({ title, picture, videoId: next }) => (
              <Pressable accessibilityRole="button" onPress={() => play(next)} style={styles.row}>
                <View style={styles.side}>
                  <Image source={{ uri: picture }} style={styles.picture} />
                </View>
                <ZVText style={styles.title}>{title}</ZVText>
              </Pressable>
            )}
          />
        )}
      />
    </View>
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  language: {
    height: 30,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 6,
  },
  list: { flex: 1, marginBottom: 30 },
  player: { height: 200, alignItems: 'center', backgroundColor: colors.white },
  row: { padding: 10, flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1 },
  picture: { width: 80, height: 80, borderRadius: 10 },
  title: { flex: 2 },
  line: { height: 1, backgroundColor: '#d3d3d3' },
});
