import { fireEvent, render, screen } from '@testing-library/react-native';

import { openURL } from '../../utils/links';
import { ImageSlider } from './ImageSlider';

jest.mock('../../utils/links', () => ({ openURL: jest.fn() }));
beforeEach(jest.clearAllMocks);

const slides = ['a', 'b', 'c'].map((name, i) => ({
  image: `https://files.example.in/${name}.png`,
  is_clickable: i === 0,
  click_action: 'https://site.example.in/offer',
}));
const list = () => screen.getByTestId('slides');
const scrollTo = (index: number) =>
  fireEvent.scroll(list(), {
    nativeEvent: {
      contentOffset: { x: 300 * index, y: 0 },
      contentSize: { width: 1800, height: 230 },
      layoutMeasurement: { width: 300, height: 230 },
    },
  });
const slideCount = () => list().props.data.length;

test('behind the last slide the first one follows, and the dots start anew', () => {
  render(<ImageSlider data={slides} width={300} />);
  expect(slideCount()).toBe(3);
  scrollTo(2);
  expect(slideCount()).toBe(6);
  screen.getByLabelText('Page 3 of 3');
  scrollTo(3);
  screen.getByLabelText('Page 1 of 3');
});

test('a single slide has no dots and no second round', () => {
  render(<ImageSlider data={slides.slice(0, 1)} width={300} />);
  expect(slideCount()).toBe(1);
  expect(screen.queryByLabelText(/^Page/)).toBeNull();
});

test.each([
  [0, true],
  [1, false],
])('slide %i opens its link: %p', (place, isClickable) => {
  render(<ImageSlider data={[slides[place]]} width={300} />);
  fireEvent.press(screen.getByLabelText(isClickable ? 'Open the offer' : 'Picture'));
  expect(jest.mocked(openURL).mock.calls).toEqual(isClickable ? [[slides[0].click_action]] : []);
});
