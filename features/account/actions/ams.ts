import { request } from '../../../api/request';
import { amsApiRouter, iMeetingApiRouter } from '../../../api/router';
import { upToDate } from '../../../api/upToDate';
import { showModal } from '../../../store/common/plain';
import {
  type AmsProfile,
  CREATE_HEALTH_INSTANCE_MEETING,
  CREATE_LIFE_INSTANCE_MEETING,
  GET_USER_AMS_DETAIL,
  hideAmsLoading,
  type Meeting,
  showAmsLoading,
} from '../slices/ams';

/** The partner's account, with his addresses and wishes. */
const accountRecord = upToDate();

/** Nobody hears of a failure in the background, such as that of a reading after a save. */
export const GetAmsUserDetails = ({ isBackground = false } = {}) =>
  request({
    start: 'AMS_PROCESS',
    call: () => accountRecord.read(() => amsApiRouter<AmsProfile>('getAmsUserProfileDetails')),
    success: (data) => ({ type: GET_USER_AMS_DETAIL, payload: { data } }),
    isBackground,
  });

export const updateProfile = (form: object) =>
  request({
    start: showAmsLoading(),
    call: () => accountRecord.save(() => amsApiRouter<AmsProfile>('profileUpdate', form, {}, true)),
    success: (data) => [
      { type: GET_USER_AMS_DETAIL, payload: { data } },
      showModal('TOPSNACKBAR', { show: true, message: 'Changes saved successfully.' }),
    ],
    failure: hideAmsLoading,
  });

const createMeeting = (type: string) => (body: { group_type: number }) =>
  request({
    call: () => iMeetingApiRouter<Meeting>('create_meetings', body),
    success: (data) => ({ type, payload: { data } }),
  });
export const healthInstanceMeeting = createMeeting(CREATE_HEALTH_INSTANCE_MEETING);
export const lifeInstanceMeeting = createMeeting(CREATE_LIFE_INSTANCE_MEETING);
