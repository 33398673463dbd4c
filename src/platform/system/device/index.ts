export * from './device-constants';
export type { AppInfo } from './types';
