import { request, type RequestSteps } from '../../../api/request';
import type { Thunk } from '../../../store';

/** The first page after a deletion; without one the reload failed, and the rows are gone all the same. */
export type Deleted<Page> = { page?: Page };

/** Deletes, then asks for the list anew. Gives nothing when the deletion itself failed, which changes nothing. */
export const deleteAndReload =
  <Page>(
    deletion: Pick<RequestSteps<unknown>, 'start' | 'call' | 'success'>,
    reload: Thunk<Promise<Page | undefined>>,
  ): Thunk<Promise<Deleted<Page> | undefined>> =>
  async (dispatch) => {
    // The service may well answer with null.
    const answer = await dispatch(request({ ...deletion, ignoresReply: true }));
    return answer === undefined ? undefined : { page: await dispatch(reload) };
  };
