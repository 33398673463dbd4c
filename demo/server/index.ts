export { eventsIn, recordEvent } from './events';
export { CACHE_FOR_GOOD, HttpError, json, NO_CONTENT, type Reply } from './reply';
export { readJson, readText } from './request-body';
export type { Exchange, Route } from './route';
export { resetSandbox, sandboxState, type Sandbox } from './sandbox';
export { startServer, type RunningServer } from './start-server';
export { serveFile } from './static-files';
export {
  ALL_OPERATIONS,
  DroppedConnection,
  FAULTS,
  obeyOperationSwitch,
  obeyServiceSwitch,
  switchesIn,
  type Fault,
} from './switches';
