import { type ComponentType, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '../../components/kit/Icon';
import { colors } from '../../config/colors';
import { styles } from '../../config/startStyles';
import { log } from '../../platform/log';
import { Spinner } from '../../platform/Spinner';
import { storage } from '../../platform/storage';
import type { YouTubeProps } from '../../platform/YouTube';
import { replace } from '../../utils/navigation';
import { FirstPage } from './FirstPage';
import { ForthPage } from './ForthPage';
import { Indicator } from './Indicator';
import { IntroText } from './IntroText';
import { introLanguage, introStrings } from './introStrings';
import { IntroVideo } from './IntroVideo';
import { SecondPage } from './SecondPage';
import { Tabs } from '../../components/Tabs';
import { ThirdPage } from './ThirdPage';

const routes = ['IntroFirst', 'IntroSecond', 'IntroThird', 'IntroFourth'].map((key) => ({ key }));
const LAST = routes.length - 1;

/** The splash screen shows the intro until it finds this word. */
const saveUserIntro = () =>
  storage.set('userIntro', 'IntroComplete').catch((error) => log.warn('The intro will show again', error));

/** Presents the partner programme before the first sign-in. */
export function ZvIntroScreen() {
  const [language] = useState(introLanguage);
  const [tabState, setTabState] = useState({ index: 0, loaded: [routes[0].key] });
  const [swipeEnabled, setSwipeEnabled] = useState(true);
  const [Player, setPlayer] = useState<ComponentType<YouTubeProps>>();
  const { index, loaded } = tabState;
  const texts = introStrings[language];

  const _handleIndexChange = (next: number) =>
    setTabState((old) => ({ index: next, loaded: [...new Set([...old.loaded, routes[next].key])] }));

  const actionNext = () => {
    if (index < LAST) return _handleIndexChange(index + 1);
    void saveUserIntro();
    replace('Auth');
  };

  const actionPlayVideo = () => {
    import('../../platform/YouTube').then(
      ({ YouTube }) => setPlayer(() => YouTube),
      (error) => log.warn('The video player did not load', error),
    );
  };

  // The moving pages are built when they are first reached.
  const _renderScene = ({ key }: { key: string }) => {
    const page = { texts, language };
    switch (key) {
      case 'IntroFirst':
        return <FirstPage {...page} playVideo={actionPlayVideo} />;
      case 'IntroSecond':
        return loaded.includes(key) ? <SecondPage {...page} /> : <Busy />;
      case 'IntroThird':
        return loaded.includes(key) ? <ThirdPage {...page} /> : <Busy />;
      default:
        return <ForthPage {...page} onTestimonialTouch={() => setSwipeEnabled(false)} />;
    }
  };

  const renderButton = () =>
    index === LAST ? (
      <Pressable accessibilityRole="button" style={styles.buttomViewStarted} onPress={actionNext}>
        <IntroText size="small" style={styles.nextButton}>
          {texts.lang_start}
        </IntroText>
      </Pressable>
    ) : (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Next"
        hitSlop={6}
        style={styles.buttomView}
        onPress={actionNext}
      >
        <View style={styles.testimonialImage}>
          <Icon name="arrow-forward" size={22} color="#1669b2" />
        </View>
      </Pressable>
    );

  return (
    <View
      style={own.screen}
      // Each touch may turn the pages, unless the testimonials claim it.
      onStartShouldSetResponderCapture={() => {
        setSwipeEnabled(true);
        return false;
      }}
    >
      <Tabs
        routeMap={_renderScene}
        navigationState={{ index, routes }}
        onIndexChange={_handleIndexChange}
        swipeEnabled={swipeEnabled}
      />
      <View style={styles.viewlastContainer} pointerEvents="box-none">
        <View style={styles.dotsview} />
        {renderButton()}
      </View>
      <Indicator
        pageCount={routes.length}
        selectedIndex={index}
        dotStyle={styles.normalDots}
        selectedDotStyle={styles.selectedDots}
      />
      <IntroVideo Player={Player} videoId={texts.lang_dvo_intro} onClose={() => setPlayer(undefined)} />
    </View>
  );
}

const Busy = () => <Spinner style={own.screen} color={colors.primary} />;

// A mouse that turns the pages must not mark texts on its way.
const own = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white, userSelect: 'none' } });
