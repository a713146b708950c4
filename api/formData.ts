import type { HostKey } from '../config/apiTable';

/** A picked file: where it lies on the phone, its name and its media type. */
export type PickedFile = { uri: string; name: string; type: string };

// A phone's form takes a picked file as it is; the shared types know only texts and blobs.
const append = (form: FormData, name: string, value: unknown) => form.append(name, value as Blob);

/** Lists become "documents[0]file", "documents[0]type", "documents[1]file"…, all else keeps its key. */
function formDataParser(body: object) {
  const form = new FormData();
  for (const [key, value] of Object.entries(body)) {
    if (!Array.isArray(value)) append(form, key, value);
    else
      value.forEach((entry: object, index) => {
        for (const [name, part] of Object.entries(entry)) append(form, `${key}[${index}]${name}`, part);
      });
  }
  return form;
}

/** Records and lists are spread into "documents.0.file"…; a field without a value is left out. */
function cropFormDataParser(body: object, form = new FormData(), prefix = '') {
  for (const [key, value] of Object.entries(body)) {
    const name = prefix ? `${prefix}.${key}` : key;
    if (value === null || value === undefined) continue;
    if (value instanceof Date) form.append(name, value.toISOString());
    else if (typeof value !== 'object' || value instanceof Blob) append(form, name, value);
    else cropFormDataParser(value, form, name);
  }
  return form;
}

export const formDataParserWrapper = (host: HostKey, body: object) =>
  host === 'crop' ? cropFormDataParser(body) : formDataParser(body);
