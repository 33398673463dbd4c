export {
  allowsPersonalAds,
  getCookieConsent,
  setCookieConsent,
  useCookieConsent,
  type CookieConsent,
} from './cookie-consent';
