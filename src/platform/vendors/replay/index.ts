export { MaskedView } from './masked-view';
export { replayClient } from './replay-client';
export type { MaskedViewProps, ReplayPlugin } from './types';
