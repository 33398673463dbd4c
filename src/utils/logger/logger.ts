import { printLog } from './print-log';

export type LogContext = Record<string, unknown>;
type CrashReporter = (error: unknown, context?: LogContext) => void;

const MAX_WAITING_ERRORS = 20;

let crashReporter: CrashReporter | undefined;
const waitingErrors: Parameters<CrashReporter>[] = [];
const withheldErrors = new WeakSet<object>();

function report(error: unknown, context?: LogContext): void {
  if (!crashReporter) {
    if (waitingErrors.length < MAX_WAITING_ERRORS) waitingErrors.push([error, context]);
    return;
  }
  try {
    crashReporter(error, context);
  } catch (reporterError) {
    printLog('error', 'The crash reporter failed', reporterError);
  }
}

/** Plugs crash reporting in and hands it what was captured while modules were still loading. */
export function setCrashReporter(reporter: CrashReporter): void {
  crashReporter = reporter;
  waitingErrors.splice(0).forEach((waiting) => report(...waiting));
}

/** For a failure that is reported in other words. Answers false when it was withheld before. */
export function withholdFromReports(error: Error): boolean {
  const isNew = !withheldErrors.has(error);
  withheldErrors.add(error);
  return isNew;
}

/** Never throws. Only `captureException` reaches crash reporting, whose own filter logs and would loop. */
export const logger = {
  info: (message: string, context?: LogContext): void => printLog('info', message, context),
  warning: (message: string, context?: LogContext): void => printLog('warning', message, context),
  error: (message: string, context?: LogContext): void => printLog('error', message, context),
  /** The context travels with the crash report. */
  captureException: (error: unknown, context?: LogContext): void => {
    printLog('error', error, context);
    if (!withheldErrors.has(error as object)) report(error, context);
  },
};
