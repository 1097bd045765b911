// Real time on a shared machine, as for the journeys: one that passes the second time is told in the output, to be
// looked into.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });

// On a busy machine a screen may need longer than a second to show what it loaded.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 10_000 });
  return library;
});
