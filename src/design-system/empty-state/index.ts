export { EMPTY_STATE_TEST_IDS, EmptyState, type EmptyStateProps } from './empty-state';
export { StateMessage } from './state-message';
