export { useWheel } from './use-wheel';
