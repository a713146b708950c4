import { tableReducer } from '../../../store/reducer';

type PassbookState = {
  type?: string;
  loading: boolean;
  data: unknown;
  isRequesting: boolean;
};

const initial: PassbookState = { loading: false, data: null, isRequesting: false };

export const passbookReducer = tableReducer<PassbookState>(
  initial,
  { PENDINGPassbook: { isRequesting: true, data: [] } },
  {
    startPassbook: (_, { loading }) => ({ isRequesting: loading }),
    FAILPassbook: { isRequesting: false },
    successPassbook: (_, { data }) => ({ ...initial, type: undefined, data }),
    RESET_PASSBOOK: { ...initial, type: undefined },
  },
);
