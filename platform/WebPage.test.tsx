import { act, render } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';

import { WebPage } from './WebPage';

let mockView: WebViewProps;
const mockBegin = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockView = props;
    jest.requireActual('react').useEffect(mockBegin, []);
    return null;
  },
}));

test('each address is asked about, also where the phone does not say which frame wants it', () => {
  const mayOpen = jest.fn((url: string) => url.startsWith('https:'));
  render(<WebPage url="https://a.example" mayOpen={mayOpen} />);
  const ask = (request: object) => mockView.onShouldStartLoadWithRequest!(request as never);
  expect(ask({ url: 'upi://pay' })).toBe(false); // as Android asks
  expect(ask({ url: 'https://b.example', isTopFrame: true })).toBe(true);
  expect(ask({ url: 'about:srcdoc', isTopFrame: false })).toBe(true);
  expect(mayOpen).toHaveBeenCalledTimes(2);
});

test('Android gets a new web view when it has ended the page', () => {
  mockBegin.mockClear();
  render(<WebPage url="https://a.example" />);
  act(() => mockView.onRenderProcessGone!({} as never));
  expect(mockBegin).toHaveBeenCalledTimes(2);
});
