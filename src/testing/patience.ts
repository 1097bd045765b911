// These tests run in real time, and may fail on a busy machine: `npm test` tries a failed one again, as it does with the
// journeys. If the run fails, the errors of both tries are printed.
if (process.env.SECOND_TRY) jest.retryTimes(1, { logErrorsBeforeRetry: true });

// On a busy machine a screen may need longer than a second to show what it loaded.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 10_000 });
  return library;
});
