import { XMLParser } from 'fast-xml-parser';

import { request } from '../../../api/request';
import { appConfig } from '../../../config/appConfig';
import { readOutside } from './outside';

/** What the store of brochures lists: the path of each file, as line / folder / file name. */
function readKeys(listing: string) {
  const keys: string[] = [];
  new XMLParser({
    parseTagValue: false, // "007" is a name
    trimValues: false,
    htmlEntities: true,
    tagValueProcessor: (tag, text) => {
      if (tag === 'Key') keys.push(text);
      return text;
    },
  }).parse(listing);
  return keys;
}

export const getBrochures = () =>
  request({ call: async () => readKeys(await readOutside(appConfig.training.brochures)) });

/** Names hold signs that mean something else in an address. */
export const brochureAddress = (key: string) =>
  appConfig.training.brochures + key.split('/').map(encodeURIComponent).join('/');
