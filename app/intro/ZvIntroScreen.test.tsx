import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';

import { storage } from '../../platform/storage';
import { replace } from '../../utils/navigation';
import { ZvIntroScreen } from './ZvIntroScreen';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));
jest.mock('../../utils/navigation', () => ({ replace: jest.fn() }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const speak = (...codes: string[]) =>
  jest.mocked(getLocales).mockReturnValue(codes.map((languageCode) => ({ languageCode })) as never);
async function open() {
  render(<ZvIntroScreen />);
  await act(async () => {}); // the pager's code loads
}
const next = () => fireEvent.press(screen.getByLabelText('Next'));

test('the intro builds its moving pages when they are reached, and ends for good', async () => {
  speak('mr', 'en');
  await open();
  expect(screen.queryByText('REGISTER')).toBeNull();
  next();
  expect(screen.getByText('REGISTER')).toBeTruthy();

  next();
  expect(screen.getByText('SG')).toBeTruthy();
  act(() => jest.advanceTimersByTime(1600));
  expect(screen.getByText('UM')).toBeTruthy();

  next();
  fireEvent.press(screen.getByText('Get Started'));
  expect(replace).toHaveBeenCalledWith('Auth');
  expect(await storage.get('userIntro')).toBe('IntroComplete');

  screen.unmount();
  jest.advanceTimersByTime(10_000);
  expect(jest.getTimerCount()).toBe(0);
});

test('a Hindi phone gets Hindi, and a failed write does not hold the partner back', async () => {
  speak('hi', 'en');
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(storage, 'set').mockRejectedValue(new Error('the disk is full'));
  await open();
  expect(screen.getAllByText('अतिरिक्त कमाएँ')).toHaveLength(3);
  for (let page = 1; page < 4; page += 1) next();
  jest.mocked(replace).mockClear();
  fireEvent.press(screen.getByText('शुरू हो जाओ'));
  expect(replace).toHaveBeenCalledWith('Auth');
});
