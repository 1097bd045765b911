/** Loads the font of a family of icons. */
export const loadIconFont = ({ loadFont }: { loadFont: () => Promise<void> }) => loadFont();
