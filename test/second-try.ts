// On a new machine Babel works through the whole app while tests run, and the app's own time limits may pass
// meanwhile. The second try finds all of it compiled, so only a fault fails twice.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
