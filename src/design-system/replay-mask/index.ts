export { ReplayMask } from './replay-mask';
