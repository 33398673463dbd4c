export { logger, setCrashReporter } from './logger';
