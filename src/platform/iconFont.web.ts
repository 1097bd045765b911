import { Asset } from 'expo-asset';

/**
 * Loads the font of a family of icons. The library would put all its fonts into the page anew with each one that comes:
 * the icons in view turned into empty boxes for a moment, and every text was laid out again.
 */
export async function loadIconFont({ font }: { font: Record<string, number> }) {
  const [[family, file]] = Object.entries(font);
  const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`);
  document.fonts.add(await face.load());
}
