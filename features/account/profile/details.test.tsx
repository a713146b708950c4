import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { downloadFile } from '../../../services/downloads';
import { store } from '../../../store';
import type { ProfileUser } from '../../auth/slices/user';
import { type AmsProfile, GET_USER_AMS_DETAIL } from '../slices/ams';
import { GET_USER_DETAIL } from '../slices/profile';
import { BasicDetails } from './BasicDetails';
import { BusinessDetails } from './BusinessDetails';
import { KycDetails } from './KycDetails';

jest.mock('../../../services/downloads', () => ({ downloadFile: jest.fn() }));

const record = (account: AmsProfile, partner: ProfileUser = {}) =>
  act(() => {
    store.dispatch({ type: GET_USER_AMS_DETAIL, payload: { data: account } });
    store.dispatch({ type: GET_USER_DETAIL, payload: { data: partner } });
  });
const shows = (...rows: string[]) => rows.forEach((row) => expect(screen.getByLabelText(row)).toBeTruthy());
const marked = () =>
  screen
    .getAllByRole('radio')
    .filter(({ props }) => props['aria-checked'] ?? props.accessibilityState?.checked)
    .map(({ props }) => props.accessibilityLabel);

test('codes are read as numbers or texts, a language as a number only, and a faulty value costs only itself', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  render(
    <Provider store={store}>
      <BasicDetails />
      <BusinessDetails />
    </Provider>,
  );
  expect(marked()).toEqual([]);
  record({ gender: '2', marital_status: '2', date_of_anniversary: '2015-02-01', preferred_lang_spoken: 2 });
  expect(marked()).toEqual(['Female', 'Married']);
  shows('Preferred Language: Hindi', 'Main Occupation: ');
  expect(screen.getByText('01/02/2015')).toBeTruthy();

  record({
    ...({ marital_status: 1, preferred_lang_spoken: '1', occupation_type: '8' } as object),
    ...({ agency_name: { name: 'Balaji' }, gstin_address: 'Pune' } as object),
    insurance_business: 6,
  });
  expect(marked()).toEqual(['Unmarried']);
  expect(screen.queryByText(/Anniversary/)).toBeNull();
  shows('Preferred Language: ', 'Main Occupation: General Sales Agent', 'Insurance Type: ', 'City: ');
  shows('Agency Name: ');
});

test('numbers of the main record are masked, and a PDF is never opened as a picture', () => {
  render(
    <Provider store={store}>
      <KycDetails />
    </Provider>,
  );
  const userprofile = { pan_number: 'ABCDE1234F', aadhar_number: '234567890123' };
  record({ pan_number: 'PQRST1234U' }, { userprofile, ams_cache_data: { bank_name: 'sahyadri bank' } });
  shows(
    'PAN Card Number: PQRST1234U',
    'Aadhaar Card Number: 23********23',
    'Bank Name: Sahyadri bank',
    'Branch Name: ',
  );
  expect(screen.queryByText('Documents')).toBeNull();

  const [scan, photo] = ['https://a.in/scan.PDF?key=a.jpg', 'https://a.in/photo?name=a.pdf'];
  record(
    {},
    { user_documents: { pan_card: { file: scan }, adhar_card: { file: photo }, cancel_cheque: {} } },
  );
  fireEvent.press(screen.getByLabelText('View Pan card'));
  expect(downloadFile).toHaveBeenCalledWith(scan);
  fireEvent.press(screen.getByLabelText('View Aadhaar card'));
  expect(downloadFile).toHaveBeenCalledTimes(1);
  expect(store.getState().common.modal).toMatchObject({ props: { imageData: { uri: photo } } });
  expect(screen.queryByText(/Cheque/)).toBeNull();
});
