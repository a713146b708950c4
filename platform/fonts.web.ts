import { Asset } from 'expo-asset';

import { rareFaces, textFaces } from './fontFaces';

/** Names every face to the browser, which fetches one only when a text is drawn in it. */
export const loadFonts = async () => {
  const style = document.createElement('style');
  style.textContent = Object.entries({ ...textFaces, ...rareFaces })
    .map(
      ([name, file]) =>
        `@font-face{font-family:'${name}';src:url('${Asset.fromModule(file).uri}');font-display:swap}`,
    )
    .join('');
  document.head.append(style);
};
