import {
  cloneElement,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import {
  FlatList,
  LayoutAnimation,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { readRows } from '../../utils/rows';
import { useAppWindow } from '../../utils/scale';
import { ChildItem, type Slide, type SlideProps } from './ChildItem';
import { Indicator, type DotStyle } from './Indicator';

/** The slides turn by themselves only after `startAutoPlay`. */
export type ImageSliderHandle = {
  startAutoPlay: () => void;
  stopAutoPlay: () => void;
  changeSliderListIndex: () => void;
};

type Props = DotStyle & {
  ref?: Ref<ImageSliderHandle>;
  /** Read once, when the slider appears. */
  data?: Slide[];
  imageKey?: string;
  local?: boolean;
  /** Of one slide; the window's unless told otherwise. */
  width?: number;
  height?: number;
  separatorWidth?: number;
  /** Behind the last slide the first one follows. */
  loop?: boolean;
  indicator?: boolean;
  animation?: boolean;
  /** Milliseconds between two automatic turns. */
  timer?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Drawn for each slide, with the properties of a slide added. */
  component?: ReactElement<SlideProps>;
  onPress?: () => void;
  currentIndexCallback?: (index: number) => void;
  /** Whether the partner may swipe. */
  sinleimageIos?: boolean;
};

/** Pictures that the partner swipes through, one at a time. */
export function ImageSlider({
  ref,
  data: given = [],
  imageKey = 'image',
  local = false,
  width: ownWidth,
  height = 230,
  separatorWidth = 0,
  loop = true,
  indicator = true,
  animation = true,
  timer = 4000,
  contentContainerStyle,
  component = <ChildItem />,
  currentIndexCallback,
  sinleimageIos = true,
  onPress,
  ...dots
}: Props) {
  const window = useAppWindow();
  const width = ownWidth ?? Math.round(window.width);
  const length = width + separatorWidth;
  const [slides] = useState(() => readRows<Slide>(given));
  const [index, setIndex] = useState(0);
  const [rounds, setRounds] = useState(1);
  const count = slides.length;
  // On the last slide the next round is ready, so that a swipe forward never ends.
  const neededRounds = loop && count > 1 ? Math.floor((index + 1) / count) + 1 : 1;
  if (neededRounds > rounds) setRounds(neededRounds);

  const list = useRef<FlatList<number>>(null);
  const turning = useRef<ReturnType<typeof setInterval>>(undefined);
  const last = count * rounds - 1;
  const changeSliderListIndex = () => {
    if (index >= last) return;
    if (animation) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    list.current?.scrollToIndex({ index: index + 1, animated: true });
  };
  const turn = useRef(changeSliderListIndex);
  useEffect(() => {
    turn.current = changeSliderListIndex;
  });
  const stopAutoPlay = useCallback(() => clearInterval(turning.current), []);
  useEffect(() => stopAutoPlay, [stopAutoPlay]);
  useImperativeHandle(ref, () => ({
    startAutoPlay() {
      stopAutoPlay();
      if (count > 1) turning.current = setInterval(() => turn.current(), timer);
    },
    stopAutoPlay,
    changeSliderListIndex,
  }));

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const shown = Math.max(0, Math.min(Math.round(nativeEvent.contentOffset.x / length), last));
    if (shown === index) return;
    setIndex(shown);
    currentIndexCallback?.(shown);
  };

  return (
    <View>
      <FlatList
        ref={list}
        testID="slides"
        horizontal
        pagingEnabled
        snapToInterval={length}
        decelerationRate="fast"
        bounces={false}
        scrollEnabled={sinleimageIos}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        data={Array.from({ length: count * rounds }, (_, position) => position)}
        keyExtractor={String}
        getItemLayout={(_, position) => ({ length, offset: length * position, index: position })}
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        windowSize={3}
        style={{ width, height }}
        contentContainerStyle={contentContainerStyle}
        renderItem={({ item: position }) => (
          <View style={{ width: length }}>
            {cloneElement(component, {
              style: { width },
              item: slides[position % count],
              imageKey,
              local,
              height,
              onPress,
              index: index % count,
              active: position === index,
            })}
          </View>
        )}
      />
      {indicator && count > 1 && (
        <Indicator
          {...dots}
          itemCount={count}
          currentIndex={index % count}
          indicatorContainerStyle={[{ marginTop: 18 }, dots.indicatorContainerStyle]}
        />
      )}
    </View>
  );
}
