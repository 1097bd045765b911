// Imports run one way, from what a person sees down to plain data. Type-only imports are free.
const layers = ['routes', 'pages', 'components', 'store', 'services', 'platform', 'utils', 'types'];

module.exports = {
  forbidden: [
    ...layers.slice(1).map((layer, above) => ({
      name: `${layer}-imports-from-above`,
      severity: 'error',
      from: { path: `^src/${layer}/` },
      to: { path: `^src/(${layers.slice(0, above + 1).join('|')})/` },
    })),
    {
      name: 'page-imports-other-page',
      comment: 'What two features share moves to a layer below.',
      severity: 'error',
      from: { path: '^src/pages/([^/]+)/' },
      to: { path: '^src/pages/', pathNot: '^src/pages/$1/' },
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
