/** Tests that draw the application as on a phone, set up by `phone.ts` in place of `setup.ts`. */
const onPhones = ['App', 'journeys', 'platform/alert', 'platform/permissions'].map(
  name => `<rootDir>/src/${name}.test.tsx`,
);
const onIPhones = [...onPhones, '<rootDir>/src/components/dialogs/useTurn.test.tsx'];

const project = (platform, name, setup, files) => ({
  ...files,
  displayName: name,
  preset: `jest-expo/${platform}`,
  resolver: 'react-native-reanimated/jest/resolver.js',
  roots: ['<rootDir>/src', '<rootDir>/sandbox'],
  // The toolkit's build of axios needs a phone's network layer; tests speak to the local services from Node.
  moduleNameMapper: { '^axios$': '<rootDir>/node_modules/axios/dist/node/axios.cjs' },
  setupFiles: [`<rootDir>/src/testing/${setup}.ts`],
  setupFilesAfterEnv: ['<rootDir>/src/testing/patience.ts'],
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|expo|@expo|@react-navigation|@gorhom|react-redux|redux|@redux-saga|standard-navigation|@lottiefiles))',
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
});

module.exports = {
  // The first test of a file also pays for loading what it imports.
  testTimeout: 60_000,
  projects: [
    project('android', 'Parts', 'setup', { testPathIgnorePatterns: ['/node_modules/', ...onIPhones] }),
    project('android', 'Android', 'phone', { testMatch: onPhones }),
    project('ios', 'iOS', 'phone', { testMatch: onIPhones }),
  ],
};
