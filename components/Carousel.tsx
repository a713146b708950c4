import { useEffect, useRef, useState, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { colors } from '../config/colors';
import { readRows } from '../utils/rows';
import { useAppWindow } from '../utils/scale';
import { RowGuard } from './list/RowGuard';

const TURN = 5000;

type Props<Item> = {
  /** The server's list as it came. */
  data: readonly Item[] | null | undefined;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Position dots stand under this many slides or more; without it never. */
  dotsFrom?: number;
  /** Without it a slide is as wide as the screen. */
  slideWidth?: number;
};

/** Slides that turn by themselves, each 5 seconds after the last change. */
export function Carousel<Item>({ data, renderItem, dotsFrom = Infinity, slideWidth }: Props<Item>) {
  const window = useAppWindow();
  const width = slideWidth ?? window.width;
  const list = useRef<FlatList<Item>>(null);
  const [index, setIndex] = useState(0);
  const slides = readRows<Item>(data);
  const count = slides.length;

  useEffect(() => {
    if (count < 2) return;
    // The position follows from the scrolling, which can't happen while another screen covers this one.
    const timer = setInterval(
      () => list.current?.scrollToOffset({ offset: ((index + 1) % count) * width }),
      TURN,
    );
    return () => clearInterval(timer);
  }, [index, count, width]);

  if (!count) return null;
  return (
    <View>
      <FlatList
        ref={list}
        horizontal
        pagingEnabled
        snapToInterval={slideWidth}
        disableIntervalMomentum={slideWidth !== undefined}
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        data={slides}
        keyExtractor={(_, position) => String(position)}
        getItemLayout={(_, position) => ({ length: width, offset: width * position, index: position })}
        initialNumToRender={1}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setIndex(Math.round(nativeEvent.contentOffset.x / width))}
        renderItem={({ item, index: position }) => (
          <View style={{ width }}>
            <RowGuard row={item} render={(slide) => renderItem(slide, position)} />
          </View>
        )}
      />
      {count >= dotsFrom && (
        <View pointerEvents="none" style={styles.dots}>
          {slides.map((_, position) => (
            <View key={position} style={[styles.dot, position === index && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: 8,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 6,
  },
  dot: {
    width: 9,
    height: 9,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: '#d9d9d9',
  },
  current: { backgroundColor: '#FF7A05' },
});
