import * as plain from './plain';
import { commonReducer } from './slice';
import * as types from './types';

const initial = commonReducer(undefined, { type: '@@init' });
const after = (...actions: Parameters<typeof commonReducer>[1][]) => actions.reduce(commonReducer, initial);

test.each([
  [plain.searchResponseSumInsured([{ id: 50, name: 500000 }]), { id: 50, name: '5,00,000' }],
  [plain.searchResponseRto([{ id: 4, name: 'Pune', code: 'MH12' }]), { id: 4, name: 'Pune - MH12' }],
  [plain.searchResponseRto([{ id: 4, name: 'Pune' }]), { id: 4, name: 'Pune' }],
  [
    plain.searchResponseVariant([{ id: 7, name: 'VXI', cc: 1197, fuel_type: 'Petrol' }]),
    { id: 7, name: 'VXI - (1197 cc ) - P' },
  ],
  [
    plain.searchResponseCropState([
      { state_name: 'Goa', crop_state_uuid: 'a', is_crop_active: 1 },
      { state_name: 'Bihar', crop_state_uuid: 'b', is_crop_active: true },
    ]),
    { id: 'b', name: 'Bihar' },
  ],
  [
    plain.searchResponseCropGramPanchayat([{ gram_panchayat_name: 'Rampur', crop_gram_panchayat_uuid: 'c' }]),
    { id: 'c', name: 'Rampur' },
  ],
  [
    plain.searchCityResponse([{ id: 2, name: 'Agra', state_name: 'Uttar Pradesh' }]),
    { id: 2, name: 'Agra - Uttar Pradesh' },
  ],
  [
    { type: types.BANK_LIST_DATA, payload: { data: [{ id: 9, bank_name: 'A Bank' }] } },
    { id: 9, name: 'A Bank' },
  ],
  [
    {
      type: types.ENDORSEMENT_SUBCATEGORY_LIST,
      payload: { data: [{ category: 'Name', sub_category: ['First'] }], filter: 'Name' },
    },
    { id: 0, name: 'First' },
  ],
])('names the entries of a list: %j', (action, entry) => {
  expect(after(action).searchResult).toEqual([entry]);
});

test.each([
  plain.searchResponseRto({ error: 'none' }),
  { type: types.LIFE_ACTIVE_PLANS, payload: { data: {} } },
  { type: types.ENDORSEMENT_SUBCATEGORY_LIST, payload: { data: [{ category: 'Name' }], filter: 'Address' } },
])('an answer without a list gives an empty one: %j', (action) => {
  expect(after(plain.searchResponse([{ id: 1, name: 'old' }]), action).searchResult).toEqual([]);
});

test('pin codes have a list of their own', () => {
  const state = after(plain.searchResponseHealth([{ id: 1, name: '411001', city_name: 'Pune' }]));
  expect(state.searchResultPin).toEqual([{ id: 1, name: '411001 - Pune', pinCode: '411001' }]);
  expect(state.searchResult).toBe(initial.searchResult);
});

test('groups the notifications by local day, newest first, and keeps the later one of two', () => {
  const at = (id: number | string, ...time: [number, number, number]) => ({
    id,
    timestamp: new Date(2025, 0, ...time).toISOString(),
  });
  const [late, next, noon] = [at(3, 1, 23, 59), at(1, 2, 0, 1), at('x', 1, 12, 0)];
  const state = after(plain.showNotificationLoading(), {
    type: types.NOTIFICATION_AVAILABLE,
    payload: { notification: [{ ...noon, unread: true }, null, 'x', next, late, { ...noon, unread: false }] },
  });
  expect(state.allNotification).toEqual([
    { date: next.timestamp, data: [next] },
    { date: late.timestamp, data: [late, { ...noon, unread: false }] },
  ]);
  expect(state.notificationLoading).toBe(false);
});

test('keeps pushes newest first, unread until all are marked as read', () => {
  const push = (id: number) =>
    plain.saveNewPushNotification({
      id,
      timestamp: id,
      is_offers: false,
      is_video: false,
      is_persistent: false,
      onclick_action: null,
    });
  const { notification } = after(push(1), { type: types.RESET_NOTIFICATION }, push(2));
  expect(notification.map(({ id, read }) => [id, read])).toEqual([
    [2, false],
    [1, true],
  ]);
});

test('a hidden dialog keeps its place, another one takes it', () => {
  const hidden = after(
    plain.showError('No'),
    plain.hideModal('MESSAGE_BOX', { show: false, messageType: 'error' }),
  );
  expect(hidden.modal).toMatchObject({ type: 'MESSAGE_BOX', props: { show: false } });
  expect(commonReducer(hidden, plain.showModal('RATE', {})).modal.type).toBe('RATE');
});

test('records the type of some actions only, and leaves the state alone at unknown ones', () => {
  const state = after(plain.navigateFromHome('Leads'), plain.updateMessage('Hello'));
  expect(state).toMatchObject({
    type: types.NAVIAGTE_FROM_HOMESCREEN,
    navigateTo: { screenName: 'Leads', param: null },
    message: 'Hello',
  });
  expect(commonReducer(state, { type: types.FEEDBACK_REPONSE, payload: {} })).toBe(state);
});
