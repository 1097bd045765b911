// Imports run one way, from what a person sees down to plain data. Type-only imports are free.
const layers = [
  'routes',
  'componentPage',
  'features',
  'components',
  'store',
  'services',
  'platform',
  'utils',
  'types',
];

// `layers` is ordered from top to bottom, and each layer but the first gets a rule against the
// ones before it. The index `above` counts from `slice(1)`, so it is one less than the layer's
// place in the full list: `features` has `above` 1, and `slice(0, 2)` forbids it `routes` and
// `componentPage`. A new folder needs only its right place in the list. In `pathNot`, `$1` stands
// for the feature folder captured by `from`.
module.exports = {
  forbidden: [
    ...layers.slice(1).map((layer, above) => ({
      name: `${layer}-imports-from-above`,
      severity: 'error',
      from: { path: `^src/${layer}/` },
      to: { path: `^src/(${layers.slice(0, above + 1).join('|')})/` },
    })),
    {
      name: 'feature-imports-other-features-insides',
      comment: "What other features may use lies in the feature's folder `shared`.",
      severity: 'error',
      from: { path: '^src/features/([^/]+)/' },
      to: { path: '^src/features/', pathNot: '^src/features/($1/|[^/]+/shared/)' },
    },
    {
      name: 'kit-knows-the-application',
      comment: 'A control is handed what it shows and does; one that needs the store belongs to a feature.',
      severity: 'error',
      from: { path: '^src/components/' },
      to: { path: '^src/(store|services)/' },
    },
    {
      name: 'circle',
      severity: 'error',
      from: { path: '^src/' },
      to: { circular: true },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: String.raw`(\.test\.tsx?$|^src/testing/)` },
    enhancedResolveOptions: { extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js'] },
  },
};
