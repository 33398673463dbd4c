export { useWhereabouts } from './use-whereabouts';
export { rememberWhereabouts } from './whereabouts';
