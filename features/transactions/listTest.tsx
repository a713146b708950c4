import { act, render } from '@testing-library/react-native';
import { type ComponentType } from 'react';
import { Provider } from 'react-redux';

import { backend } from '../../sample-backend/inProcess';
import { store } from '../../store';

// What the tests of the lists share. Each of them puts the sample backend in the place of `platform/http`.

const { control, signIn } = backend;

/** What the calls of this name asked for, the newest last. */
export const asked = (api: string) =>
  control.calls.filter((call) => call.api === api).map(({ params }) => params);

/** Lets every answer come, and the pages that it makes the list ask for. */
export const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

export async function open(Screen: ComponentType) {
  render(
    <Provider store={store}>
      <Screen />
    </Provider>,
  );
  await settle();
}

export function beginSignedIn() {
  control.reset();
  const session = signIn();
  store.dispatch({ type: 'user:loginSuccess', payload: { data: session } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token: session.token } });
}
