export type { WheelTurn } from './types';
export { useWheel } from './use-wheel';
