import { tableReducer } from '../reducer';
import { HIDE_LOADING, HIDE_MODAL, RESET_COMMON_REQUESTING, SHOW_LOADING, SHOW_MODAL } from './types';

export type Modal = { type: string | null; props: Record<string, any> };

const initial = {
  isLoading: false,
  isRequesting: false,
  notification: [] as unknown[],
  modal: { type: null, props: {} } as Modal,
  type: null as string | null,
};

export const commonReducer = tableReducer(
  initial,
  { [RESET_COMMON_REQUESTING]: { isRequesting: false } },
  {
    [SHOW_LOADING]: (_, payload) => payload,
    [HIDE_LOADING]: (_, payload) => payload,
    [SHOW_MODAL]: (_, modal: Modal) => ({ modal }),
    [HIDE_MODAL]: (_, modal: Modal) => ({ modal }),
  },
);
