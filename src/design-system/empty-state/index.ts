export { EmptyState, type EmptyStateProps } from './empty-state';
export { StateMessage } from './state-message';
