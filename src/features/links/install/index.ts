export {
  APP_INSTALL_BANNER_FEATURE,
  getAppBannerToken,
  isAppBannerLink,
  resolveAppBannerLink,
} from './app-banner';
export { resolveDeferredLink } from './resolve-deferred-link';
