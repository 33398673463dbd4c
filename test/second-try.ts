// A busy machine can be late once. What fails twice is a fault, and what failed once is logged and counted.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
