import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { asked, beginSignedIn, open, settle } from '../../../components/list/listTest';
import { alert } from '../../../platform/alert';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { navigationRef } from '../../../utils/navigation';
import { resetCollateralList } from '../actions/marketing';
import { EditPoster } from './EditPoster';
import { Marketing } from './Marketing';
import { posterName } from './picture';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../platform/alert', () => ({ alert: jest.fn() }));
jest.mock('../../../platform/share', () => ({ share: jest.fn() }));
jest.mock('../../../services/downloads', () => ({ savePicture: jest.fn() }));

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
const show = (Screen: ComponentType, params?: object) =>
  open(() => (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Posters" component={Screen} initialParams={params} />
        <Stack.Screen name="ViewPoster">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  ));
const press = async (name: string) => {
  fireEvent.press(screen.getAllByText(name)[0]);
  await settle();
};

/** Until the answers have come, the button shows a spinner. */
const save = async () => {
  fireEvent.press(screen.getByText('Save'));
  await screen.findByText('Save', { includeHiddenElements: true });
};

beforeEach(() => {
  jest.clearAllMocks();
  beginSignedIn();
});

test.each([
  ['2024-03-05T14:05:09Z', 'zv_2024_03_05_07_35_09_pm.jpg'],
  ['2024-12-31T18:35:00Z', 'zv_2025_01_01_12_05_00_am.jpg'],
  ['2024-11-12T06:30:07Z', 'zv_2024_11_12_12_00_07_pm.jpg'],
])('a poster of %s is saved as %s', (moment, name) => expect(posterName(Date.parse(moment))).toBe(name));

const poster = { collateralID: 7, imagePath: 'https://files.example/7.png' };

test.each([
  ['refuses the record', 'personalizeMarketingSave', { status: 'failure' }, []],
  ['draws no picture', 'saveCollateralDownlaod', { data: { data: null } }, [['Please try again']]],
])('no poster is shown when the service %s', async (_, api, reply, told) => {
  await show(EditPoster, { queryParams: { item: poster, languageId: 2 } });
  fireEvent.changeText(screen.getByLabelText('Your Phone Number'), '');
  await save();
  expect(alert).toHaveBeenLastCalledWith('', 'Please enter Mobile No');
  fireEvent.changeText(screen.getByLabelText('Your Name'), '  ');
  await save();
  expect(alert).toHaveBeenLastCalledWith('', 'Please enter Name');
  expect(asked('saveCollateralDownlaod')).toHaveLength(0);

  jest.mocked(alert).mockClear();
  fireEvent.changeText(screen.getByLabelText('Your Name'), 'Asha');
  fireEvent.changeText(screen.getByLabelText('Your Phone Number'), '987654321');
  backend.control.fail(api, 200, reply);
  await save();
  expect(asked('personalizeMarketingSave')).toHaveLength(1);
  expect(jest.mocked(alert).mock.calls).toEqual(told);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Posters');

  await save();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ViewPoster',
    params: { queryParams: { thumbPath: expect.stringMatching(/^data:image\/png;base64,iVBOR/) } },
  });
});

test('filters and posters that failed come with a tap on the note, and a new category asks once', async () => {
  const retry = () => press('The posters did not load. Tap to try again');
  backend.control.fail('getListTag');
  await show(Marketing);
  expect(screen.queryByText('No Data found.')).toBeNull();
  await retry();
  backend.control.fail('getCollateral');
  await press('Health');
  expect(screen.queryByText('No data found')).toBeNull();
  await retry();
  await press('Health');
  expect(asked('getListTag')).toHaveLength(2);
  expect(asked('getCollateral')).toHaveLength(3);
});

test('a choice stays on the way back from the own posters, also that of a tag with the number 0', async () => {
  const data = {
    collateral: ['Motor', 'Health'].map((collaterlTypeName, collateralTypeID) => ({
      collateralTypeID,
      collaterlTypeName,
    })),
    list_of_tags: [{ tagsID: 0, tagsName: 'All' }],
    list_of_languages: [{ languageID: 0, langName: 'English' }],
  };
  backend.control.fail('getListTag', 200, { status: 'success', data });
  await show(Marketing);
  await press('Health');
  await press('Personalized');
  await press('Generic');
  expect(asked('getListTag')).toHaveLength(1);
  expect(screen.getByRole('button', { name: 'Health', selected: true })).toBeTruthy();
});

test('the posters stay while another screen of posters on top loads its own', async () => {
  await show(Marketing);
  const count = screen.getAllByText('Edit').length;
  act(() => void store.dispatch(resetCollateralList()));
  expect(screen.getAllByText('Edit')).toHaveLength(count);
});
