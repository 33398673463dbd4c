export {
  getLaunchingLink,
  handleDeepLink,
  resolveDeferredLink,
  trackIterableDeeplinkResolved,
  type DeepLink,
} from './deep-links';
