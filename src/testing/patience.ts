// Real time on a shared machine, as for the journeys: one that passes the second time is told in the output, to be
// looked into.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
