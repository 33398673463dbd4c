export { Controls } from './controls';
