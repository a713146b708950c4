import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { store } from '../../store';
import { type ListHandle, type RowContext, TransactionListScreen } from './TransactionListScreen';

type Lead = { id: number };
type Reply = { leads: Lead[]; pages: number };
type Query = { name?: string };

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
        fetch={({ name = '' }, page) =>
          async () => {
            asked.push(`${name}${page}`);
            return { leads: [{ id: page * 10 }, { id: page * 10 + 1 }], pages: 2 };
          }}
        rowsOf={(reply) => reply.leads}
        hasMore={({ pages }, page) => page < pages}
        renderRow={renderLead}
        searchFields={[{ id: '1', label: 'Name', param: 'name' }]}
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

  await act(async () => fireEvent.press(screen.getByLabelText('Search')));
  await act(async () => void store.dispatch({ type: 'LEAD_SAVED' }));
  expect(asked).toEqual(['1', '2', 'a1', 'a1']);
});
