import { Asset } from 'expo-asset';
import { laterFonts } from './fontFiles';

/** Only declares the fonts: a browser fetches the file of one when a text first uses it. */
export async function loadLaterFonts() {
  const faces = Object.entries(laterFonts).map(
    ([name, file]) =>
      `@font-face { font-family: "${name}"; src: url("${Asset.fromModule(file).uri}"); font-display: swap; }`,
  );
  const style = document.createElement('style');
  style.textContent = faces.join('\n');
  document.head.append(style);
}
