import { store, type RootState } from '../store';
import { isAuthenticated } from './isAuthenticated';

const state = (registration: object | null, user?: object) =>
  ({
    app: { onBoarding: { regData: registration }, user: { auth: { data: user && { token: 't', user } } } },
  }) as unknown as RootState;
const active = { is_active: true, email: 'a@b.in' };

test.each([
  [true, state(active, { pos_certified: '1' })],
  [true, state(active, { pos_certified: '0', pos_life_certified: true })],
  [true, state(active, { pos_certified: '0', is_non_insurance: false })],
  [false, state(active, { pos_certified: '0', is_non_insurance: null })],
  [false, state({ ...active, email: null }, { pos_certified: '1' })],
  [false, state({ ...active, is_active: false }, { pos_certified: '1' })],
  [false, state(null, { pos_certified: '1' })],
  [false, state(active)],
])('%s for %j', (expected, current) => {
  jest.spyOn(store, 'getState').mockReturnValue(current);
  expect(isAuthenticated()).toBe(expected);
});
