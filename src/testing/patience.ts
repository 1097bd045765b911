// These tests run in real time on a shared machine, so a failed one gets a second try, as the journeys do. Its first
// errors are still printed: they should be looked into.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });

// On a busy machine a screen may need longer than a second to show what it loaded.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 10_000 });
  return library;
});
