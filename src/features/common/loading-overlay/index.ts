export { LoadingOverlay } from './loading-overlay';
export { coverApp } from './waits';
