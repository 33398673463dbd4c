export { isMarketingOptOutOffered, storeNewsletterConsent, toPerson, type User } from './newsletter-consent';
export { optOut, sendWaitingOptOuts } from './opt-out';
