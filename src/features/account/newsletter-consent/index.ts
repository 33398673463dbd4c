export {
  changeConsents,
  inTurnOf,
  isMarketingOptOutOffered,
  storeNewsletterConsent,
  toPerson,
  watchConsents,
  type User,
} from './newsletter-consent';
export { optOut, sendWaitingOptOuts } from './opt-out';
