export { useAppState } from './use-app-state';
export { useLatest } from './use-latest';
export { usePreviousProps } from './use-previous-props';
export { useScrollEvent } from './use-scroll-event';
export { useSingleRun } from './use-single-run';
export { useStatus, type Status } from './use-status';
