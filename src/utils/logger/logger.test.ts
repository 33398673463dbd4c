import { logger, setCrashReporter } from '.';

test('captured failures wait for the reporter, logged ones never reach it, and its own failure is contained', () => {
  const reporter = jest.fn(() => {
    throw new Error('reporter is broken');
  });
  logger.captureException('early');
  setCrashReporter(reporter);
  logger.error('only logged');
  logger.captureException('late');

  expect(reporter.mock.calls).toEqual([['early'], ['late']]);
});
