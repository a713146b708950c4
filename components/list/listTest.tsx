import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, type ComponentType } from 'react';
import { RefreshControl } from 'react-native';
import { Provider } from 'react-redux';

import { backend } from '../../sample-backend/inProcess';
import { store } from '../../store';
import { FilterSheet } from '../search/FilterSheet';

// What the tests of the lists share. Each of them puts the sample backend in the place of `platform/http`.

const { control, signIn } = backend;

/** What the calls of this name asked for, the newest last. */
export const asked = (api: string) =>
  control.calls.filter((call) => call.api === api).map(({ params }) => params);

/** Lets every answer come, and the pages that it makes the list ask for. It counts turns: a busy machine needs as many. */
export const settle = () =>
  act(async () => {
    for (let turn = 0; turn < 40; turn++) await new Promise(setImmediate);
  });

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

/** Picks an entry of a drop-down list. */
export function choose(field: string, choice: string) {
  fireEvent.press(screen.getByRole('combobox', { name: field }));
  fireEvent.press(screen.getByRole('option', { name: choice }));
}

export async function search(field: string, text: string) {
  choose('Search by', field);
  fireEvent.changeText(screen.getByLabelText(`Search ${field}`), text);
  fireEvent.press(screen.getByLabelText('Search'));
  await settle();
}

/** Applies a filter by the titles of what is chosen, wherever it stands; a custom date is April 2024. */
export async function filter(...choices: string[]) {
  const { data, onApply } = screen.UNSAFE_getByType(FilterSheet).props as ComponentProps<typeof FilterSheet>;
  const value = { startDate: '01-04-2024', endDate: '30-04-2024' };
  const selection = data.map(({ id, title, subCategories }) => ({
    id,
    title,
    selectedFilters: choices.flatMap((choice) =>
      subCategories.data
        .filter((option) => option.title === choice)
        .map((option) => (choice === 'Custom' ? { ...option, value } : option)),
    ),
  }));
  const found = selection.flatMap(({ selectedFilters }) => selectedFilters.map(({ title }) => title));
  expect(found.toSorted()).toEqual(choices.toSorted());
  act(() => onApply!(selection));
  await settle();
}

export const refresh = () => act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
