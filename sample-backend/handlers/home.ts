import type { Handlers } from '../call';

export const homeHandlers: Handlers = {
  zovimo: {
    renewalDetail: () => ({
      response: {
        data_1_days: 12_500,
        data_3_days: 48_200,
        data_7_days: 1_36_750,
        data_30_days: 12_48_36_900,
      },
      all_prodcuts_renewals_sum: 12_48_36_900,
      motor: { renewals_sum: 8_40_12_400 },
      health: { renewals_sum: 3_58_24_500 },
      life: { renewals_sum: 50_00_000 },
    }),
  },
};
