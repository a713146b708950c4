import { Asset } from 'expo-asset';

import { iconFace, rareFaces, textFaces } from './fontFaces';

/** Names every face to the browser, which fetches one only when a text is drawn in it. */
export const loadFonts = async () => {
  const style = document.createElement('style');
  style.textContent = Object.entries({ ...textFaces, ...rareFaces, ...iconFace })
    .map(([name, file]) => {
      const display = name in iconFace ? 'block' : 'swap'; // no other font has the icons
      return `@font-face{font-family:'${name}';src:url('${Asset.fromModule(file).uri}');font-display:${display}}`;
    })
    .join('');
  document.head.append(style);
};
