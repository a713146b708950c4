import { fireEvent, screen } from '@testing-library/react-native';

import { beginSignedIn, choose, open } from '../../../components/list/listTest';
import { alert } from '../../../platform/alert';
import { downloadFile } from '../../../services/downloads';
import { PassbookScreen } from './PassbookScreen';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../platform/alert', () => ({ alert: jest.fn() }));
jest.mock('../../../services/downloads', () => ({ downloadFile: jest.fn() }));

const download = () => fireEvent.press(screen.getByRole('button', { name: 'Download the statement' }));

test('a statement needs a year and a month of that year', async () => {
  beginSignedIn();
  await open(PassbookScreen);
  download();
  expect(alert).toHaveBeenLastCalledWith('', 'Please select Year');
  choose('Select Month', 'March');
  choose('Select Year', '2018');
  download();
  expect(alert).toHaveBeenLastCalledWith('', 'Please select Month');
  expect(downloadFile).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('combobox', { name: 'Select Month' }));
  expect(screen.queryByText('March')).toBeNull(); // the statements begin in April 2018
  fireEvent.press(screen.getByRole('option', { name: 'May' }));
  download();
  const [address, ...how] = jest.mocked(downloadFile).mock.lastCall!;
  expect(address).toMatch(/\/clean_api_broking\/\?code=SP10001&month=5&year=2018$/);
  expect(how.at(-1)).toBe(true);
});
