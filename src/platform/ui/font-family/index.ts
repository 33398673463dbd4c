export { withSystemFallback } from './with-system-fallback';
