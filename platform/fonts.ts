import { loadAsync } from 'expo-font';

import { iconFace, rareFaces, textFaces } from './fontFaces';
import { log } from './log';

/** The others of the rare faces are in no text's use; a text that wants one needs its name here. */
const RARE = ['Poppins-Regular', 'Poppins-Medium', 'Poppins-SemiBold'];

/** Settles when the first screens can be drawn. The app's start doesn't wait for the rare faces. */
export const loadFonts = async () => {
  await loadAsync({ ...textFaces, ...iconFace });
  loadAsync(Object.fromEntries(RARE.map((name) => [name, rareFaces[name]]))).catch((error) =>
    log.warn('The rare fonts did not load', error),
  );
};
