import { act, fireEvent, screen } from '@testing-library/react-native';

import { DropDownCard } from '../../../components/kit/DropDownCard';
import { beginSignedIn, open } from '../../../components/list/listTest';
import { alert } from '../../../platform/alert';
import { downloadFile } from '../../../services/downloads';
import { PassbookScreen } from './PassbookScreen';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../platform/alert', () => ({ alert: jest.fn() }));
jest.mock('../../../services/downloads', () => ({ downloadFile: jest.fn() }));

const lists = () => screen.UNSAFE_getAllByType(DropDownCard).map(({ props }) => props);
const choose = (list: number, id: number) =>
  act(() =>
    lists()[list].onChangeData(lists()[list].listData.find((entry: { id: number }) => entry.id === id)),
  );
const download = () => fireEvent.press(screen.getByRole('button', { name: 'Download the statement' }));

test('a statement needs a year and a month of that year', async () => {
  beginSignedIn();
  await open(PassbookScreen);
  download();
  expect(alert).toHaveBeenLastCalledWith('', 'Please select Year');
  choose(1, 3);
  choose(0, 2018);
  expect(lists()[1].listData[0].name).toBe('April');
  download();
  expect(alert).toHaveBeenLastCalledWith('', 'Please select Month');
  expect(downloadFile).not.toHaveBeenCalled();

  choose(1, 5);
  download();
  const [address, ...how] = jest.mocked(downloadFile).mock.lastCall!;
  expect(address).toMatch(/\/clean_api_broking\/\?code=SP10001&month=5&year=2018$/);
  expect(how.at(-1)).toBe(true);
});
