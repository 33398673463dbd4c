export { onKeys } from './on-keys';
