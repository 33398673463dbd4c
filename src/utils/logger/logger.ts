import { printLog } from './print-log';

export type LogContext = Record<string, unknown>;
export type CrashReporter = (error: unknown) => void;

const MAX_WAITING_ERRORS = 20;

let crashReporter: CrashReporter | undefined;
const waitingErrors: unknown[] = [];

function report(error: unknown): void {
  if (!crashReporter) {
    if (waitingErrors.length < MAX_WAITING_ERRORS) waitingErrors.push(error);
    return;
  }
  try {
    crashReporter(error);
  } catch (reporterError) {
    printLog('error', 'The crash reporter failed', reporterError);
  }
}

/** Plugs crash reporting in and hands it what was captured while modules were still loading. */
export function setCrashReporter(reporter: CrashReporter): void {
  crashReporter = reporter;
  waitingErrors.splice(0).forEach(report);
}

/** Never throws. Only `captureException` reaches crash reporting, whose own filter logs and would loop. */
export const logger = {
  info: (message: string, context?: LogContext): void => printLog('info', message, context),
  warning: (message: string, context?: LogContext): void => printLog('warning', message, context),
  error: (message: string, context?: LogContext): void => printLog('error', message, context),
  captureException: (error: unknown): void => {
    printLog('error', error);
    report(error);
  },
};
