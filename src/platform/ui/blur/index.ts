export { Blurred } from './blurred';
