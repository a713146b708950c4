import { alert } from './alert';
import { share } from './share.web';

jest.mock('./alert', () => ({ alert: jest.fn() }));

const tooLate = Object.assign(new Error(), { name: 'NotAllowedError' });
const sheet = jest.fn();
const writeText = jest.fn();
const pressLast = (label: string) =>
  jest.mocked(alert).mock.lastCall![2]!.find(({ text }) => text === label)!.onPress!();

test.each([
  ['Share', sheet, { canShare: () => true, share: sheet }],
  ['Copy', writeText, { clipboard: { writeText } }],
])('what took too long to get ready goes out with another press: %s', async (label, handOn, browser) => {
  Object.defineProperty(globalThis, 'navigator', { value: browser, configurable: true });
  handOn.mockRejectedValueOnce(tooLate).mockResolvedValueOnce(undefined);
  await share({ message: 'A report', url: 'https://a.example' });
  expect(alert).toHaveBeenLastCalledWith(label, 'A report https://a.example', expect.anything());
  pressLast(label);
  expect(handOn).toHaveBeenCalledTimes(2);
});
