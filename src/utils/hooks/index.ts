export { StateKeeper, useKeptBox, useKeptState } from './kept-state';
export { useAppState } from './use-app-state';
export { IsTabOpenContext, useIsOnShow } from './use-is-on-show';
export { useIsDrawn } from './use-is-drawn';
export { useLatest } from './use-latest';
export { useMoment } from './use-moment';
export { useOnForeground } from './use-on-foreground';
export { useSingleRun } from './use-single-run';
export { useStatus, type Status } from './use-status';
