export * from './device-constants';
export type { AppInfo } from './types';
export { useIsTablet } from './use-is-tablet';
