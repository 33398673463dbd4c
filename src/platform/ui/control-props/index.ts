export { toControlProps } from './to-control-props';
