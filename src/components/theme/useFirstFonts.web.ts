import { Asset } from 'expo-asset';
import { firstFonts } from './fontFiles';

// A browser keeps a text invisible while its font is on the way, so the page needn't wait to be built.
for (const [name, file] of Object.entries(firstFonts)) {
  const face = new FontFace(name, `url("${Asset.fromModule(file).uri}")`, { display: 'block' });
  document.fonts.add(face);
  face.load().catch(() => undefined);
}

export const useFirstFonts = () => true;
