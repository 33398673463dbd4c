export { FadingView, LoopingView } from './css-motion';
export type { Loop } from './types';
