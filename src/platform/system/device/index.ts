export * from './device-constants';
export { useIsTablet } from './use-is-tablet';
