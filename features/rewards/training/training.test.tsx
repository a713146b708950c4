import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';

import { asked, beginSignedIn, open, refresh, settle } from '../../../components/list/listTest';
import { backend } from '../../../sample-backend/inProcess';
import { downloadFile } from '../../../services/downloads';
import { store } from '../../../store';
import { showToast } from '../../../utils/toast';
import { brochureAddress, getBrochures } from '../actions/brochures';
import { getVideos } from '../actions/videos';
import { CertificationScreen } from './CertificationScreen';
import { HowToScreen } from './HowToScreen';

jest.mock('../../../platform/http', () => {
  const sample = jest.requireActual('../../../sample-backend/inProcess');
  return { ...sample, send: jest.fn(sample.send) };
});
jest.mock('../../../services/downloads', () => ({ downloadFile: jest.fn() }));
jest.mock('../../../utils/toast', () => ({ showToast: jest.fn() }));
const { Answer, send } = jest.requireMock('../../../platform/http');
const answer = (status: number, body: string) =>
  send.mockResolvedValueOnce(new Answer(status, body, () => null));

const file = 'https://files.example/certificate.pdf';

const Stack = createNativeStackNavigator();

beforeEach(() => {
  jest.clearAllMocks();
  beginSignedIn();
});

test('names of brochures are read as they stand, wherever they lie, and lead to their files', async () => {
  answer(200, '<L><C><Key>Life/T/007</Key></C><Key> a &amp; b </Key><C><D><Key>d&#39;or</Key></D></C></L>');
  expect(await store.dispatch(getBrochures())).toEqual(['Life/T/007', ' a & b ', "d'or"]);
  expect(brochureAddress('Health/F/A & B #1?.pdf')).toMatch(/\/Health\/F\/A%20%26%20B%20%231%3F\.pdf$/);
});

test.each([
  [404, '{"items":[]}'],
  [200, '{"error":{}}'],
  [200, '<html>'],
])('an answer %i of the video service with %s is a failure', async (status, body) => {
  answer(status, body);
  expect(await store.dispatch(getVideos('en'))).toBeUndefined();
  expect(showToast).not.toHaveBeenCalled(); // another page may be in front
});

test("a video whose title can't be drawn costs only its own row", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  const video = (title: unknown) => ({
    snippet: { title, thumbnails: { default: { url: file } }, resourceId: { videoId: 'v' } },
  });
  answer(200, JSON.stringify({ items: [video({}), video('How to renew')] }));
  await open(() => (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="HowToScreen" component={HowToScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  ));
  screen.getByText('How to renew');
});

test('an unreachable store of brochures is told of', async () => {
  send.mockRejectedValueOnce(new Error('No answer'));
  expect(await store.dispatch(getBrochures())).toBeUndefined();
  expect(showToast).toHaveBeenCalledWith('error', 'Internet Unavailable');
});

const certificates = { life_pos_certificate: { file }, general_pos_certificate: { file } };

test.each<[record: object, shown: string[]]>([
  [
    { pos_certified: '0', pos_life_certified: false, user_documents: certificates },
    ['START COURSE', 'START COURSE'],
  ],
  [
    { pos_certified: '0', pos_life_certified: true, user_documents: certificates },
    ['DOWNLOAD', 'COMPLETE', 'START COURSE'],
  ],
  [{ pos_certified: '1', pos_life_certified: null }, ['START COURSE', 'COMPLETE']],
  [{}, ['START COURSE', 'START COURSE']],
])('after a pull the cards follow the record %j', async (record, shown) => {
  await open(CertificationScreen);
  backend.control.fail('getUserDetails', 200, record);
  refresh();
  await settle();
  expect(asked('getUserDetails')).toHaveLength(1);
  const labels = screen.getAllByText(/^(START COURSE|DOWNLOAD|COMPLETE)$/).map(({ props }) => props.children);
  expect(labels).toEqual(shown);
  for (const button of screen.queryAllByText('DOWNLOAD')) {
    fireEvent.press(button);
    expect(downloadFile).toHaveBeenCalledWith(file);
  }
});
