import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RefreshControl, Text } from 'react-native';
import { Provider } from 'react-redux';

import { store } from '../../store';
import { pause } from '../../utils/pause';
import { joinedIn, optionsOf, severalOf } from './filterParams';
import { filter, refresh } from './listTest';
import { type ListHandle, type RowContext, TransactionListScreen } from './TransactionListScreen';

type Lead = { id: number };
type Reply = { leads: Lead[]; pages: number };
type Query = { name?: string; text?: string; product?: string };

const renderLead = (lead: Lead, given: RowContext<Lead, Query>) => {
  return <Text onPress={() => given.tick(lead, !given.marked.has(lead))}>{`lead ${lead.id}`}</Text>;
};

/** Deletes what is ticked; the service answers with what is left. */
const DeleteBar = ({ rows, ticked, take }: ListHandle<Reply, Lead, unknown>) => (
  <Text onPress={() => take({ leads: rows.filter((lead) => !ticked.includes(lead)), pages: 1 })}>
    {`delete ${ticked.length}`}
  </Text>
);

test('a list with a button for more, ticks with a deletion, and a reload after an action', async () => {
  const asked: string[] = [];
  const leads = () => screen.queryAllByText(/^lead/).map((lead) => lead.props.children);
  render(
    <Provider store={store}>
      <TransactionListScreen<Reply, Lead, Query>
        fetch={({ name = '' }, page, { isBackground }) =>
          async () => {
            asked.push(`${name}${page}${isBackground ? ' quietly' : ''}`);
            return { leads: [{ id: page * 10 }, { id: page * 10 + 1 }], pages: 2 };
          }}
        rowsOf={(reply) => reply.leads}
        hasMore={({ pages }, page) => page < pages}
        renderRow={renderLead}
        searchFields={[{ label: 'Name', param: 'name' }]}
        Below={DeleteBar}
        emptyCategory="Leads"
        hasMoreButton
        reloadOn="LEAD_SAVED"
      />
    </Provider>,
  );
  await act(async () => {});
  expect([asked, leads()]).toEqual([['1'], ['lead 10', 'lead 11']]);
  await act(async () => fireEvent.press(screen.getByText('More Data')));
  expect(leads()).toEqual(['lead 10', 'lead 11', 'lead 20', 'lead 21']);
  expect(screen.queryByText('More Data')).toBeNull();

  fireEvent.press(screen.getByText('lead 11'));
  fireEvent.changeText(screen.getByLabelText('Search Name'), 'a');
  expect(screen.getByText('delete 0')).toBeTruthy();
  for (const id of [11, 20]) fireEvent.press(screen.getByText(`lead ${id}`));
  await act(async () => fireEvent.press(screen.getByText('delete 2')));
  expect(leads()).toEqual(['lead 10', 'lead 21']);
  expect(screen.getByLabelText('Search Name')).toHaveProp('value', '');

  fireEvent.changeText(screen.getByLabelText('Search Name'), 'b');
  await act(async () => fireEvent.press(screen.getByLabelText('Search')));
  await act(async () => void store.dispatch({ type: 'LEAD_SAVED' }));
  expect(asked).toEqual(['1', '2', 'b1', 'b1 quietly']);

  // The answer to a deletion comes after the partner has searched for something else.
  const { onPress: answerLate } = screen.getByText('delete 0').props;
  fireEvent.changeText(screen.getByLabelText('Search Name'), 'c');
  await act(async () => fireEvent.press(screen.getByLabelText('Search')));
  await act(async () => answerLate());
  expect(screen.getByLabelText('Search Name')).toHaveProp('value', 'c');
  expect(asked.slice(4)).toEqual(['c1', 'c1 quietly']);
});

test('a list that did not load says so, and a tap asks the same question again', async () => {
  const asked: string[] = [];
  let isDown = true;
  render(
    <Provider store={store}>
      <TransactionListScreen<Reply, Lead, Query>
        fetch={({ name = '' }) =>
          async () => {
            asked.push(name);
            return isDown ? undefined : { leads: name ? [{ id: 1 }] : [], pages: 1 };
          }}
        rowsOf={(reply) => reply.leads}
        hasMore={() => false}
        renderRow={renderLead}
        searchFields={[{ label: 'Name', param: 'name' }]}
        emptyCategory="Leads"
        reloadOn="LEAD_SAVED"
      />
    </Provider>,
  );
  await act(async () => {});
  const retry = () => act(async () => fireEvent.press(screen.getByText(/The list did not load/)));
  await retry();
  isDown = false;
  await act(async () => void store.dispatch({ type: 'LEAD_SAVED' }));
  expect(screen.queryByText(/did not load/)).toBeNull();

  isDown = true;
  fireEvent.changeText(screen.getByLabelText('Search Name'), 'a');
  await act(async () => fireEvent.press(screen.getByLabelText('Search')));
  fireEvent.changeText(screen.getByLabelText('Search Name'), 'ab');
  isDown = false;
  await retry();
  expect(asked).toEqual(['', '', '', 'a', 'a']);
  expect(screen.getByText('lead 1')).toBeTruthy();
  expect(screen.queryByText(/did not load/)).toBeNull();
});

test('where no row is shown yet, a further page that fails can be asked for again', async () => {
  let isDown = true;
  render(
    <Provider store={store}>
      <TransactionListScreen<Reply, Lead, Query>
        fetch={(_, page) => async () =>
          page === 2 && isDown ? undefined : { leads: [{ id: page }], pages: 2 }
        }
        rowsOf={(reply) => reply.leads}
        hasMore={({ pages }, page) => page < pages}
        isShown={({ id }) => id === 2}
        renderRow={renderLead}
        emptyCategory="Leads"
      />
    </Provider>,
  );
  await act(async () => {});
  isDown = false;
  await act(async () => fireEvent.press(screen.getByText(/did not load/)));
  expect(screen.getByText('lead 2')).toBeTruthy();
});

test('a list that starts filtered: a cleared filter is another question, a new tab or a pull goes back', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const asked: string[] = [];
  const sides = jest.fn(async () => ['Car', 'Health']);
  const tab = (id: number, title: string) => ({ id, title, params: { name: title } });
  const broken = { id: 2, title: {} as string };
  render(
    <Provider store={store}>
      <TransactionListScreen<
        { rows: { id: number; title: string }[] },
        { id: number; title: string },
        Query,
        string[]
      >
        fetch={({ name, product = 'any' }) =>
          async () => {
            asked.push(`${name} ${product}`);
            return { rows: [{ id: 1, title: 'one' }, broken, { id: 3, title: 'three' }] };
          }}
        rowsOf={(reply) => reply.rows}
        hasMore={() => false}
        renderRow={({ title }) => <Text>{title}</Text>}
        searchFields={[{ label: 'Name', param: 'text', also: () => ({ product: 'searched' }) }]}
        tabs={[tab(1, 'Due'), tab(2, 'Missed')]}
        side={() => sides}
        refreshesSide
        filters={(products = ['Car']) => [
          {
            ...severalOf(1, 'Product', optionsOf(products.map((name) => [name, name]))),
            initialSelectedIndex: 0,
          },
        ]}
        toParams={(selection) => (selection ? { product: joinedIn(selection, 'Product') } : {})}
        startsFiltered
        emptyCategory="Leads"
      />
    </Provider>,
  );
  await act(async () => {});
  // The row in the middle can't be drawn.
  expect([screen.queryByText('one'), screen.queryByText('three')]).not.toContain(null);

  const press = (label: string) => act(async () => fireEvent.press(screen.getByLabelText(label)));
  const search = async () => {
    fireEvent.changeText(screen.getByLabelText('Search Name'), 'a');
    await press('Search');
  };
  await search();
  // Opening the filters leaves the search field, which must not search behind them.
  fireEvent(screen.getByLabelText('Search Name'), 'blur');
  await press('Filter, active');
  await act(() => pause(350));
  for (const label of ['Clear Filters', 'Close']) await press(label);
  expect(screen.getByLabelText('Search Name')).toHaveProp('value', 'a');
  fireEvent.changeText(screen.getByLabelText('Search Name'), '');
  // The button asks anew each time, though leaving the field doesn't.
  for (const label of ['Search', 'Search']) await press(label);
  fireEvent(screen.getByLabelText('Search Name'), 'blur');
  await act(() => pause(350));
  expect(screen.getByLabelText('Filter')).toBeTruthy();
  await press('Missed');
  await search();
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(asked).toEqual([
    'Due Car',
    'Due searched',
    'Due any',
    'Due any',
    'Missed Car',
    'Missed searched',
    'Missed Car',
  ]);
  expect(sides).toHaveBeenCalledTimes(3);
});

test('after a failure the controls and the rows never pass for question and answer', async () => {
  let isDown = false;
  render(
    <Provider store={store}>
      <TransactionListScreen<Reply, Lead, Query>
        fetch={({ product = '' }) =>
          async () =>
            isDown ? undefined : { leads: [{ id: product ? 1 : 2 }], pages: 1 }
          }
        rowsOf={(reply) => reply.leads}
        hasMore={() => false}
        renderRow={renderLead}
        searchFields={[{ label: 'Name', param: 'name' }]}
        filters={() => [severalOf(1, 'Product', optionsOf([['Car', 'car']]))]}
        toParams={(selection) => ({ product: joinedIn(selection, 'Product') })}
        emptyCategory="Leads"
      />
    </Provider>,
  );
  await act(async () => {});
  const shown = () => [
    !!screen.queryByText('lead 1'),
    !!screen.queryByLabelText('Filter, active'),
    !!screen.queryByText(/did not load/),
  ];
  isDown = true;
  await filter('Car');
  expect(shown()).toEqual([false, false, true]);
  isDown = false;
  await act(async () => fireEvent.press(screen.getByText(/did not load/)));
  expect(shown()).toEqual([true, true, false]);
  isDown = true;
  await refresh();
  expect(shown()).toEqual([true, true, true]);
});
