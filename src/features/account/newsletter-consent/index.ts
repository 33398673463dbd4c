export {
  changeConsents,
  inTurnOf,
  isMarketingOptOutOffered,
  storeNewsletterConsent,
  toPerson,
  watchConsents,
} from './newsletter-consent';
export { optOut, sendWaitingOptOuts } from './opt-out';
