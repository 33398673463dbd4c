export { logger, setCrashReporter, type LogContext } from './logger';
