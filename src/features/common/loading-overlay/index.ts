export { LoadingProvider, useLoading } from './loading-provider';
