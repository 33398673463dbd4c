export { rememberPlace } from './place';
export { useWhereabouts } from './use-whereabouts';
