import { request } from '../../../api/request';
import { transactionsApiRouter } from '../../../api/router';

export const getClubPoint = () =>
  request({
    start: 'CLUB_PROCESS',
    call: () => transactionsApiRouter<{ club_points?: number | null }>('getClubPoints'),
    success: (reply) =>
      Object.hasOwn(reply, 'club_points')
        ? { type: 'CLUB_SUCCESS', payload: reply }
        : { type: 'CLUB_FAILED' },
    isBackground: true,
  });
