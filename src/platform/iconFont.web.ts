import { Asset } from 'expo-asset';

/**
 * Loads an icon font without the library, which would add all its fonts to the page again each time: visible icons
 * would turn into empty boxes for a moment, and every text would be laid out again.
 */
export async function loadIconFont({ font }: { font: Record<string, number> }) {
  const [[family, file]] = Object.entries(font);
  const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`);
  document.fonts.add(await face.load());
}
