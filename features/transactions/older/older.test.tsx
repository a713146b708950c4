/*
 * Tests the policy cards one by one, and then three whole lists, with the in-process backend in
 * place of the network. The card table names texts that must appear and texts that must not. The
 * list tests follow a download from the button to openDocument, which is mocked so that no
 * document is really opened, and check that orders can be refreshed after a failure.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Alert } from 'react-native';

import { asked, beginSignedIn, open, refresh, settle } from '../../../components/list/listTest';
import { Events } from '../../../config/events';
import { backend } from '../../../sample-backend/inProcess';
import { daysAgo } from '../../../sample-backend/data/dates';
import { FILES } from '../../../sample-backend/data/files';
import { openDocument } from '../../../services/downloads';
import { store } from '../../../store';
import { ZVFirebase } from '../../../utils/analytics';
import { HealthTrivonaTransactions } from './orderLists';
import * as pages from './pages';
import * as cards from './policyCards';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../services/downloads', () => ({ openDocument: jest.fn() }));

afterEach(() => jest.restoreAllMocks());
beforeEach(beginSignedIn);

/**
 * With odpremium at 0, the first row of the table checks that neither ₹ 0 nor a bare sign is
 * drawn.
 */
const premium = {
  customer: { first_name: 'ab', last_name: 'cd' },
  vehicle: { name: 'Urja' },
  premium_payable: 1234567,
  odpremium: 0,
};
const vehicle = { policy_number: '7', payment_date: '2021-03-07T10:00:00', policy_document: 'a', premium };
const onPressDownload = () => {};
/**
 * Each draw is a function, so its element is built only when its test runs. In the insurer rows,
 * HDFC matches the key word hdfc once lowered, while HDFC ERGO matches none and shows neither HD
 * nor HE.
 */
const rows: [name: string, draw: () => ReactElement, texts: string[], missing?: string[]][] = [
  [
    'a vehicle, its insurer in capitals',
    () => <cards.MotorView {...vehicle} insurer="HDFC" onPressDownload={onPressDownload} />,
    ['HD', 'Policy : #7', '07-Mar-2021', 'Ab Cd', 'Urja', '₹ 1234567'],
    ['₹ 0', '₹ '],
  ],
  [
    'an insurer that only begins with a key word',
    () => <cards.CVView insurer="HDFC ERGO" onPressDownload={onPressDownload} />,
    ['Total premium'],
    ['HD', 'HE'],
  ],
  [
    'a health policy: its total is its own',
    () => (
      <cards.HealthView
        payment_amount={900}
        premium={{ insurer_name: 'icici', sum_insured: 500000 }}
        onPressDownload={onPressDownload}
      />
    ),
    ['IC', '500000', '₹ 900'],
  ],
  [
    'a life policy without a number',
    () => <cards.LifeView onPressDownload={onPressDownload} />,
    ['Policy :'],
  ],
  [
    'third party: the whole name',
    () => <cards.TPTransactionView {...vehicle} payment_amount={0} onPressDownload={onPressDownload} />,
    ['Name:  Ab Cd', 'Vehicle Name:  Urja', 'Download Policy'],
    ['Total Premium :  ₹0'],
  ],
  [
    'own damage: the first name as it came',
    () => <cards.ODTransactionView {...vehicle} policy_document="" onPressDownload={onPressDownload} />,
    ['Name:  ab'],
    ['Download Policy'],
  ],
  [
    'a policy without its customer and vehicle',
    () => <cards.TPTransactionView onPressDownload={onPressDownload} />,
    ['Vehicle Name :  '],
    ['Name:  '],
  ],
  [
    'an accident cover',
    () => (
      <cards.RPATransactionsView
        id={5}
        payment_amount={1000}
        proposal={{ policy_number: null, policy_document: 'a', customer: { firstname: 'ab' } }}
        onPressDownload={onPressDownload}
      />
    ),
    ['Policy :   ', 'Name:  ab ', 'Total Premium :  ₹ 1000 /-', 'PaymentID:  5', 'Download Policy'],
  ],
  [
    'an accident cover without a proposal',
    () => <cards.RPATransactionsView onPressDownload={onPressDownload} />,
    ['Policy :   '],
    ['Download Policy'],
  ],
];
/**
 * The default normalizer trims texts and collapses runs of spaces. Keeping them as drawn lets the
 * table check the double and trailing spaces in its labels.
 */
const exact = { normalizer: (text: string) => text };

test.each(rows)('%s', (_, draw, texts, missing = []) => {
  render(draw());
  for (const text of texts) expect(screen.getAllByText(text, exact)).not.toHaveLength(0);
  for (const text of missing) expect(screen.queryByText(text, exact)).toBeNull();
});

/**
 * Several rows can carry a matching label, so the first one is pressed.
 */
const press = (button: RegExp | string) => act(() => fireEvent.press(screen.getAllByLabelText(button)[0]));

test('a life policy: its certificate opens once the partner has agreed, and its list begins in 2016', async () => {
  // Holds still the date that the page sends as endDate. The two timers named stay real, because
  // anything that waits on them would otherwise hang.
  jest.useFakeTimers({ now: new Date('2024-03-05T12:00:00'), doNotFake: ['setTimeout', 'setImmediate'] });
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  const event = jest.spyOn(ZVFirebase, 'shootEvent');
  await open(pages.LifeTransactionsScreen);
  jest.useRealTimers();
  // The format YYYY-M-D adds no zeros, so 5 March 2024 is sent as 2024-3-5.
  expect(asked('lifeTransaction')).toMatchObject([{ startDate: '2016-01-01', endDate: '2024-3-5' }]);

  press(/^Download Policy : #/);
  expect(openDocument).not.toHaveBeenCalled();
  // The third argument of the alert is its list of buttons: index 0 is Cancel and index 1 is OK,
  // whose onPress runs the download.
  act(() => alert.mock.calls[0][2]![1].onPress!());
  expect(event).toHaveBeenCalledWith(Events.DOWNLOAD_LIFE_POLICY);
  expect(openDocument).toHaveBeenCalledWith(FILES.certificate);
  screen.unmount();
  // Unmounting runs the page's cleanup, which leaves an empty object in its place in the store.
  expect(store.getState().app.transactions.lifeTransaction).toEqual({});
});

test("a commercial vehicle's policy opens at once", async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  await open(pages.CVTransactionsScreen);
  press(/^Download Policy : #/);
  expect(openDocument).toHaveBeenLastCalledWith(FILES.policy);
  expect(alert).not.toHaveBeenCalled();
});

test('orders end with the last page, and show their days as they came', async () => {
  backend.control.setRows('getZVHealthTransaction', 1);
  backend.control.fail('orderDetails');
  await open(HealthTrivonaTransactions);
  // The first load failed, so there is no card yet.
  expect(screen.queryByText('Expire on')).toBeNull();
  await refresh();
  await settle();
  // A negative count gives a day ahead, here 364 days from now, and the card must show the
  // backend's own text for it.
  expect(screen.getByText(daysAgo(-364))).toBeTruthy();
  // The failed call and the refresh make two; a third would mean that the list went on past its
  // last page.
  expect(asked('orderDetails')).toHaveLength(2);
});
