import type { HostKey } from '../config/apiTable';
import { toFormFile } from '../platform/formFile';
import type { PickedFile } from '../platform/pickers';

type Field = [name: string, value: unknown];

/** Lists become "documents[0]file", "documents[0]type", "documents[1]file"…, all else keeps its key. */
const formDataParser = (body: object): Field[] =>
  Object.entries(body).flatMap(([key, value]): Field[] =>
    Array.isArray(value)
      ? value.flatMap((entry: object, index) =>
          Object.entries(entry).map(([name, part]): Field => [`${key}[${index}]${name}`, part]),
        )
      : [[key, value]],
  );

/** Records and lists are spread into "documents.0.file"… */
const cropFormDataParser = (body: object, prefix = ''): Field[] =>
  Object.entries(body).flatMap(([key, value]): Field[] => {
    const name = prefix + key;
    if (value instanceof Date) return [[name, value.toISOString()]];
    const isRecord = typeof value === 'object' && value !== null && !(value instanceof Blob);
    return isRecord ? cropFormDataParser(value, `${name}.`) : [[name, value]];
  });

const isPickedFile = (value: unknown): value is PickedFile =>
  typeof value === 'object' && value !== null && 'uri' in value;

/** The body as form data, in its own order. A field without a value is left out. */
export async function formDataParserWrapper(host: HostKey, body: object) {
  const form = new FormData();
  for (const [name, value] of host === 'crop' ? cropFormDataParser(body) : formDataParser(body)) {
    if (value === null || value === undefined) continue;
    form.append(name, isPickedFile(value) ? await toFormFile(value) : (value as string | Blob));
  }
  return form;
}
