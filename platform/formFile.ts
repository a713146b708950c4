import type { PickedFile } from './pickers';

/** What a form takes of a picked file: on a phone the record itself, though the shared types know only blobs. */
export const toFormFile = async (file: PickedFile) => file as unknown as Blob;
