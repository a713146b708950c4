import dayjs from 'dayjs';

import { send } from '../../../platform/http';
import { backend } from '../../../sample-backend/inProcess';
import { store, type Thunk } from '../../../store';
import * as renewal from './renewal';

jest.mock('../../../platform/http', () => {
  const inProcess = jest.requireActual('../../../sample-backend/inProcess');
  return { ...inProcess, send: jest.fn(inProcess.send) };
});

const { control, signIn } = backend;
const slice = () => store.getState().app.renewal;
const modal = () => store.getState().common.modal;
const lastBody = () => JSON.parse(jest.mocked(send).mock.lastCall![0].body as string);
const day = (days: number, format = 'YYYY-MM-DD') => dayjs().add(days, 'day').format(format);
const local = (days: number) => day(days, 'DD/MM/YYYY');

let executives: string;
beforeEach(() => {
  control.reset();
  const session = signIn();
  executives = session.user.executive_code!;
  store.dispatch({ type: 'user:loginSuccess', payload: { data: session } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token: session.token } });
});

type Case = [field: keyof ReturnType<typeof slice>, ask: () => Thunk<Promise<unknown>>, sent: object];
const due = { is_due: 'true', start_date: day(0), end_date: day(60), page_number: '1', items_per_page: '10' };
const lists: Case[] = [
  [
    'twoWheeler',
    () => renewal.getTwoWheelerRenewals({ executives }),
    { ...due, filter: '2W,CO,TP,OD', insurers: '', policy_no: '' },
  ],
  [
    'privateCar',
    () => renewal.getPrivateCarRenewals({ executives, filter: '', start_date: '2024-04-01', end_date: '' }),
    { ...due, filter: '4W,', start_date: '2024-04-01' },
  ],
  [
    'cv',
    () => renewal.getCVRenewals({ executives, page_number: 2 }),
    { filter: 'null,CO,TP', page_number: '2' },
  ],
  [
    'health',
    () => renewal.getHealthRenewals({ executives, customer_name: 'Gupta & Sons' }),
    { filter: '', start_date: local(0), end_date: local(60), customer_name: 'Gupta & Sons' },
  ],
  [
    'healthZV',
    () => renewal.getZVHealthRenewals(),
    { isDue: '', pageNo: '1', created_at: '', due_date: '', insurer_Name: '' },
  ],
  ['healthZVInsurers', () => renewal.getZVHealthRenewalsInsurers(), {}],
  [
    'motorInsurers',
    () => renewal.getMotorRenewalsInsurers({ executives, motorType: '4W' }),
    { filter: '4W,CO,TP,OD', start_date: '' },
  ],
  ['cvInsurers', () => renewal.getCVRenewalsInsurers({ executives }), { filter: 'null,CO,TP' }],
  ['healthInsurers', () => renewal.getHealthRenewalsInsurers({ executives }), { filter: '', end_date: '' }],
];

test.each(lists)('the reply is kept in %s', async (field, ask, sent) => {
  const asked = store.dispatch(ask());
  expect(slice().loading).toBe(true);
  const reply = await asked;
  expect(reply).toBeTruthy();
  expect(slice()[field]).toBe(reply);
  expect(slice().loading).toBe(false);
  expect(control.calls.at(-1)!.params).toMatchObject(sent);
});

test('missed renewals are asked for by another window, and without a word of due ones', async () => {
  const missed = { executives, is_due: false };
  await store.dispatch(renewal.getTwoWheelerRenewals(missed));
  expect(jest.mocked(send).mock.lastCall![0].url).toMatch(/&insurers=$/);
  expect(control.calls.at(-1)!.params).toMatchObject({ start_date: day(-90), end_date: day(0) });
  await store.dispatch(renewal.getHealthRenewals(missed));
  expect(control.calls.at(-1)!.params).toMatchObject({ start_date: local(-30), end_date: local(0) });
  await store.dispatch(renewal.getZVHealthRenewals(missed));
  expect(control.calls.at(-1)!.params).toMatchObject({ isDue: 'missed' });
});

const row = { id: 7, policy_no: 'ZV/1&2', renewal_link: 'https://example.in/7' };
const mail = { emailID: 'a@example.in', id: 7, link: 'https://example.in/7', product: 'CV' } as const;
const mails: [type: string, ask: () => Thunk<Promise<unknown>>, sent: object][] = [
  ['SEND_EMAIL', () => renewal.sendEmail(executives, mail), mail],
  ['SEND_EMAIL', () => renewal.sendHealthEmail(executives, row), row],
  [
    'GET_ZV_HEALTH_RENEWAL_EMAIL_SUCCESS',
    () => renewal.getZVHealthEmail({ policy_number: row.policy_no }),
    { policy_number: row.policy_no },
  ],
];

test.each(mails)('%s: the partner is told of a mail only when it has gone out', async (type, ask, sent) => {
  const { twoWheeler } = slice();
  const before = modal();
  control.fail('*', 0);
  await store.dispatch(ask());
  expect(slice().type).toBe('RENEWAL_FAILED');
  expect(modal()).toBe(before);

  await store.dispatch(ask());
  expect({ ...control.calls.at(-1)!.params, ...lastBody() }).toMatchObject(sent);
  expect(modal()).toMatchObject({ type: 'TOPSNACKBAR', props: { message: 'Mail Sent Successfully' } });
  expect(slice()).toMatchObject({ type, loading: false, twoWheeler });
});

test("a row's mail goes out once while it is on its way, and again later; another row's doesn't wait", async () => {
  const send = (id: number) =>
    store.dispatch(renewal.mailOnce(`CV ${id}`, renewal.sendEmail(executives, { ...mail, id })));
  await Promise.all([send(1), send(1), send(2)]);
  expect(control.calls).toHaveLength(2);
  await send(1);
  expect(control.calls).toHaveLength(3);
});
