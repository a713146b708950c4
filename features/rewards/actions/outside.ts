import { ApiFailure } from '../../../api/failure';
import { send } from '../../../platform/http';

/** Reads what a service outside the platform shows to everybody. The partner's session stays out of it. */
export async function readOutside(url: string) {
  const answer = await send({ method: 'GET', url }).catch(() => undefined);
  if (answer?.status !== 200) throw new ApiFailure(undefined, answer?.status);
  return answer.data;
}
