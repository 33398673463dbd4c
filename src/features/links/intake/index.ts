export { handleDeepLink, openDeferredLink } from './handle-deep-link';
export { iterableUrlHandler } from './iterable-url-handler';
export { useDeepLink } from './use-deep-link';
