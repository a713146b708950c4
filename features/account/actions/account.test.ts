import { reply, serve } from '../../../platform/__mocks__/server';
import { store } from '../../../store';
import { onAction } from '../../../store/listen';
import { LOGOUT } from '../../../store/session';
import { setTokenInStore } from '../../auth/slices/user';
import { hasBankDetails, showProfileLoading } from '../slices/profile';
import { GetAmsUserDetails, healthInstanceMeeting, lifeInstanceMeeting, updateProfile } from './ams';
import {
  GetBankDetails,
  GetUserDetails,
  poyalty_program,
  updateUserDetails,
  updateUserPhoto,
} from './profile';

jest.mock('../../../platform/http');

const app = () => store.getState().app;
const message = () => store.getState().common.message;

beforeEach(() => {
  store.dispatch({ type: LOGOUT });
  store.dispatch(setTokenInStore('T'));
});

test('reading the record renews both copies, changing it only the profile', async () => {
  serve({ me: { executive: 7, first_name: 'Asha' } });
  await store.dispatch(GetUserDetails());
  expect(app().profile.user.data).toEqual(app().user.auth.data?.user);
  serve({ me: { executive: 7, first_name: 'Ashok' } });
  await store.dispatch(updateUserDetails({ first_name: 'Ashok' }));
  expect(app().profile.user.data?.first_name).toBe('Ashok');
  expect(app().user.auth.data?.user?.first_name).toBe('Asha');
  expect(message()).toBe('Profile Updated Successfully');
});

test('who hears that the bank record has come finds it in the store, each time', async () => {
  const bank = { pan_number: 'ABCDE1234F', ac_number: '1', ac_ifsc_code: 'X' };
  serve({ 7: bank });
  const complete: boolean[] = [];
  const stop = onAction('GET_BANK_DETAIL_SUCCESS', () =>
    complete.push(hasBankDetails(app().profile.bank.data)),
  );
  await store.dispatch(GetBankDetails(7));
  expect(app().profile.type).toBe('GET_BANK_DETAIL_SUCCESS');
  serve({ 7: { ...bank, ac_ifsc_code: '' } });
  await store.dispatch(GetBankDetails(7, true));
  expect(app().profile.type).toBe('GET_BANK_DETAIL_SUCCESS_FOR_TRIVONA_VALIDATION');
  stop();
  expect(complete).toEqual([true, false]);

  const calls = serve({});
  expect(await store.dispatch(GetBankDetails(undefined))).toEqual({});
  expect(calls).toEqual([]);
});

test('a photo reports how much of it has gone, and replaces the profile in the record', async () => {
  serve({ me: { first_name: 'Asha', userprofile: { dob: '1990-01-01' } } });
  await store.dispatch(GetUserDetails());
  const parts: unknown[] = [];
  const stop = onAction('PHOTO_PROGRESS', ({ payload }) => parts.push(payload));
  serve({
    profile: ({ onUpload }: { onUpload: (sent: number, total: number) => void }) => {
      onUpload(35, 100);
      onUpload(100, 100);
      return { image: 'https://x/new.png' };
    },
  });
  await store.dispatch(updateUserPhoto({ image: { uri: 'a', name: 'a.png', type: 'image/png' } }, 3));
  stop();
  expect(parts).toEqual(['0.35', '1.00']);
  expect(app().profile.user.data).toEqual({
    first_name: 'Asha',
    userprofile: { image: 'https://x/new.png' },
  });
  store.dispatch({ type: 'PROFILE_FAILED' });
  expect(app().profile.photoProgress).toBe(0);
});

test('an answer without club figures leaves them alone', async () => {
  serve({ royal_club_api: { response: { total_net_permium: 9, final_club: 'Gold' } } });
  await store.dispatch(poyalty_program('U1'));
  serve({ royal_club_api: {} });
  await store.dispatch(poyalty_program('U1'));
  expect(app().profile).toMatchObject({ total_net_permium: 9, final_club: 'Gold' });
});

test('the account service: profile, meetings, and a failed save that frees the screen', async () => {
  const calls = serve({ fetch_profile: { full_name: 'Asha' }, create_instant_meeting: { id: 5 } });
  await store.dispatch(GetAmsUserDetails());
  expect(calls[0].headers).toMatchObject({ Authorization: 'Token T' });
  store.dispatch(showProfileLoading());
  expect(app().ams).toMatchObject({ isLoading: true, userProfile: { data: { full_name: 'Asha' } } });
  await store.dispatch(healthInstanceMeeting({ group_type: 1 }));
  await store.dispatch(lifeInstanceMeeting({ group_type: 2 }));
  expect(app().ams).toMatchObject({
    isLoading: false,
    healthMeeting: { data: { id: 5 } },
    lifeMeeting: { data: { id: 5 } },
  });
  serve({ update_profile: reply({}, 500) });
  expect(await store.dispatch(updateProfile({ first_name: 'A' }))).toBeUndefined();
  expect(app().ams).toMatchObject({ isLoading: false, userProfile: { data: { full_name: 'Asha' } } });
});
