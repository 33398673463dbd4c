export { LoadingSpinner } from './loading-spinner';
