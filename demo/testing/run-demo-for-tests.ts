/*
 * Starts the demo with its real routes before a test file's tests and closes it afterwards.
 */
import { ROUTES } from '../routes';
import { startServer, type RunningServer } from '../server';
import { createVisitor } from './visitor';

/** A listening demo server for the tests of one file. */
export function runDemoForTests(appDirectory = 'dist') {
  let server: RunningServer;
  beforeAll(async () => {
    server = await startServer({ routes: ROUTES, host: '127.0.0.1', port: 0, appDirectory });
  });
  afterAll(() => server.close());

  // Functions, because `server` is not set until `beforeAll` has run.
  return {
    port: () => server.port,
    visitor: (sandbox?: string) => createVisitor(`http://127.0.0.1:${server.port}`, sandbox),
  };
}
