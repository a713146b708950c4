import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type Ref, useImperativeHandle } from 'react';
import { Text } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

import { WebPage } from './WebPage';

let mockView: WebViewProps;
const mockBegin = jest.fn();
const mockRun = jest.fn();
const mockUse = useImperativeHandle;
jest.mock('react-native-webview', () => ({
  WebView: ({ ref, ...props }: WebViewProps & { ref: Ref<object> }) => {
    mockView = props;
    mockUse(ref, () => ({ injectJavaScript: mockRun }));
    jest.requireActual('react').useEffect(mockBegin, []);
    return props.renderError?.(undefined, 0, '');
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

test('a page that did not load is asked for anew, as what came by a form must be on Android', () => {
  mockBegin.mockClear();
  const failure = (retry: () => void) => <Text onPress={retry}>Try again</Text>;
  render(<WebPage url="https://a.example" method="POST" failure={failure} spinner={<Text>Loading</Text>} />);
  const fail = (canGoBack: boolean) =>
    act(() => {
      mockView.onNavigationStateChange!({ url: 'https://a.example', canGoBack } as never);
      mockView.onError!({} as never);
    });
  fail(false);
  fireEvent.press(screen.getByText('Try again'));
  expect([mockBegin.mock.calls.length, mockRun.mock.calls.length]).toEqual([2, 0]);

  fail(true); // a later page: the partner's way to it must not get lost
  fireEvent.press(screen.getByText('Try again'));
  expect(mockRun).toHaveBeenCalledWith(expect.stringContaining('location.reload()'));
  expect(mockBegin).toHaveBeenCalledTimes(2);
  screen.getByText('Loading');
});
