export { requestStoreReview } from './request-store-review';
