import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { OtpEntry } from './OtpEntry';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['empties the boxes', undefined, ''],
  ['leaves a code that was typed while it was on its way', '222222', '222222'],
])('another code %s', async (_, typedMeanwhile, left) => {
  let answer = (_sent: boolean) => {};
  const Entry = () => {
    const [code, setCode] = useState('111111');
    const resend = () => new Promise<boolean>((resolve) => (answer = resolve));
    return <OtpEntry code={code} onChange={setCode} onResend={resend} />;
  };
  render(<Entry />);
  act(() => jest.advanceTimersByTime(60_000));
  fireEvent.press(screen.getByText('Resend OTP'));
  const boxes = screen.getByLabelText('One-time code');
  if (typedMeanwhile) fireEvent.changeText(boxes, typedMeanwhile);
  await act(async () => answer(true));
  expect(boxes.props.value).toBe(left);
});
