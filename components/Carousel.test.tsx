import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';

import { Carousel } from './Carousel';

const WIDTH = 750; // the window of the tests
const scrolls: number[] = [];
const scrollTo = (x: number) => {
  scrolls.push(x / WIDTH);
  fireEvent.scroll(screen.UNSAFE_getByType(FlatList), { nativeEvent: { contentOffset: { x } } });
};
const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
  scrolls.length = 0;
  jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(({ offset }) => scrollTo(offset));
});
afterEach(() => jest.useRealTimers());

const named = (...names: unknown[]) => names.map((name) => ({ name }));
const show = (data: unknown, slideWidth?: number) => (
  <Carousel
    data={data as { name: string }[]}
    renderItem={({ name }) => <Text>{name.trim()}</Text>}
    dotsFrom={1}
    slideWidth={slideWidth}
  />
);

test('three slides turn every 5 seconds, and 5 seconds after a swipe', () => {
  render(show(named('a', 'b', 'c')));
  [1, 2, 3].forEach(() => wait(5000));
  expect(scrolls).toEqual([1, 2, 0]);
  wait(4000);
  act(() => scrollTo(2 * WIDTH));
  wait(4000);
  expect(scrolls).toEqual([1, 2, 0, 2]);
  wait(1000);
  expect(scrolls).toEqual([1, 2, 0, 2, 0]);
});

test('narrower slides turn by their own width', () => {
  render(show(named('a', 'b', 'c', 'd', 'e'), WIDTH / 2));
  [1, 2, 3, 4, 5].forEach(() => wait(5000));
  expect(scrolls).toEqual([0.5, 1, 1.5, 2, 0]);
});

test('an error record in place of the list shows nothing', () => {
  render(show({ detail: 'Internal error' }));
  expect(screen.toJSON()).toBeNull();
});

test("a slide that is none, or that can't be drawn, costs only itself", () => {
  jest.spyOn(console, 'error').mockImplementation(); // React tells of the slide
  jest.spyOn(console, 'warn').mockImplementation();
  render(show([null, 'x', ...named('Offer')]));
  screen.getByText('Offer');
  render(show(named(7)));
  expect(screen.toJSON()).not.toBeNull();
});
