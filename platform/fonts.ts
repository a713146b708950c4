import { loadAsync } from 'expo-font';

import { rareFaces, textFaces } from './fontFaces';
import { log } from './log';

/** Settles when the first screens can be drawn. The app's start doesn't wait for the rare faces. */
export const loadFonts = async () => {
  await loadAsync(textFaces);
  loadAsync(rareFaces).catch((error) => log.warn('The rare fonts did not load', error));
};
