import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { placeOf } from './ChoiceList';
import { Dropdown, MultiSelect } from './Dropdown';

jest.useFakeTimers(); // a long list draws more of its rows later

const show = (field: ReactNode) =>
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>{field}</SafeAreaInsetsContext>,
  );
const open = () => fireEvent.press(screen.getByRole('combobox'));
const list = { accessibilityLabel: 'Insurer', labelField: 'name', valueField: 'id' } as const;

test.each([
  ['below its field', 100, 700, 300, { top: 145, maxHeight: 300 }],
  ['above a field at the foot', 600, 700, 300, { bottom: 102, maxHeight: 300 }],
  ['below, where it fits though there is more room above', 500, 700, 100, { top: 545, maxHeight: 100 }],
  ['as high as the better side allows', 300, 600, 300, { bottom: 302, maxHeight: 298 }],
  ['over a field with little room on both sides', 130, 300, 300, { bottom: 120, maxHeight: 180 }],
  ['in view, when the keyboard covers its field', 600, 400, 300, { bottom: 0, maxHeight: 300 }],
])('the list stands %s', (_, y, height, wanted, place) => {
  const field = { x: 300, y: y + 24, width: 80, height: 43 };
  const room = { x: 0, y: 24, width: 360, height };
  expect(placeOf(field, room, wanted)).toEqual({ left: 180, width: 180, ...place });
});

test('a choice is found by a part of its name, and an odd entry costs only itself', () => {
  const choose = jest.fn();
  const data = [{ id: 1, name: 'Sagar Suraksha' }, { id: 2 }, null, { id: 3, name: 7 }, { id: 4, name: {} }];
  show(
    <Dropdown {...list} data={data as { id: number; name: string }[]} search value={3} onChange={choose} />,
  );
  open();
  expect(screen.getAllByRole('option')).toHaveLength(2);
  expect(screen.getByRole('option', { name: '7' })).toBeSelected();
  fireEvent.changeText(screen.getByLabelText('Search Insurer'), 'AR s\u00fa');
  expect(screen.queryByRole('option', { name: '7' })).toBeNull();
  fireEvent.press(screen.getByRole('option', { name: 'Sagar Suraksha' }));
  expect(choose).toHaveBeenCalledWith(data[0]);
  expect(screen.queryByRole('option')).toBeNull();
});

test('a list that did not load offers to try again, and shows what comes then', async () => {
  let answer = (_: { id: number; name: string }[]) => {};
  function Insurers() {
    const [data, setData] = useState<{ id: number; name: string }[]>([]);
    const load = () => new Promise<typeof data>((resolve) => (answer = resolve)).then(setData);
    return <Dropdown {...list} data={data} onOpen={load} onChange={jest.fn()} />;
  }
  show(<Insurers />);
  open();
  expect(screen.queryByText(/no choices/)).toBeNull();
  await act(async () => answer([]));
  fireEvent.press(screen.getByText(/no choices/));
  await act(async () => answer([{ id: 1, name: 'Sagar Suraksha' }]));
  screen.getByRole('option', { name: 'Sagar Suraksha' });
});

test('of several choices no more than the limit are taken, and each can be taken back', () => {
  const data = ['A', 'B', 'C'].map((name, id) => ({ id, name }));
  function Insurers() {
    const [value, setValue] = useState<(string | number)[]>([0]);
    return <MultiSelect {...list} data={data} maxSelect={2} value={value} onChange={setValue} />;
  }
  show(<Insurers />);
  open();
  const option = (name: string) => screen.getByRole('option', { name });
  fireEvent.press(option('B'));
  fireEvent.press(option('C'));
  expect(option('B')).toBeSelected();
  expect(option('C')).not.toBeSelected();
  fireEvent.press(screen.getByRole('button', { name: 'Remove A' }));
  fireEvent.press(option('C'));
  expect(option('C')).toBeSelected();
});
