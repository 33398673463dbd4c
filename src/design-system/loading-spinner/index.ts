export { LoadingSpinner, type LoadingSpinnerProps } from './loading-spinner';
