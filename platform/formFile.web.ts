import type { PickedFile } from './pickers';

export const toFormFile = async ({ uri, name, type }: PickedFile): Promise<Blob> =>
  new File([await (await fetch(uri)).blob()], name, { type });
