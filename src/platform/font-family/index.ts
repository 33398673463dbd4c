export { withSystemFallback } from './font-family';
