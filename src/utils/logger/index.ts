export { logger, setCrashReporter, type CrashReporter, type LogContext } from './logger';
