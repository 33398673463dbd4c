export { tuneStyleEngine } from './tune-style-engine';
