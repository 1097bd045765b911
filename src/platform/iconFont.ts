/**
 * Leaves the work to the icon set's own `loadFont`; a failure reaches the caller.
 */
export const loadIconFont = ({ loadFont }: { loadFont: () => Promise<void> }) => loadFont();
