export { logger, setCrashReporter, withholdFromReports } from './logger';
