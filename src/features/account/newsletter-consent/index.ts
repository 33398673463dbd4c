export {
  areKnown,
  changeConsents,
  EMAIL_NEWSLETTER_CONSENT_ID,
  inTurnOf,
  isMarketingOptOutOffered,
  storeNewsletterConsent,
  toPerson,
  watchConsents,
} from './newsletter-consent';
export { optOut, sendWaitingOptOuts } from './opt-out';
