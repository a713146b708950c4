import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { getAllInsurers } from './leads';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

test('the insurers of every product come to the form that asks, and to the store', async () => {
  const { user, token } = backend.signIn();
  store.dispatch({ type: 'user:loginSuccess', payload: { data: { user, token } } });
  const insurers = await store.dispatch(getAllInsurers());
  expect(insurers).toContainEqual({ id: 1, insurer_name: 'Himadri General' });
  expect(store.getState().app.leadsV2).toMatchObject({ insurers, loading: false });
  expect(backend.control.calls.at(-1)).toMatchObject({ params: { product_type: '' } });
});
