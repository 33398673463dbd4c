export { MarketingOptOutCheckbox } from './marketing-opt-out-checkbox';
export { isMarketingOptOutOffered, updateNewsletterConsent } from './newsletter-consent';
export {
  hasFirstPartyMarketingSoftOptOutExpired,
  setFirstPartyMarketingOptOutTimestampToNow,
} from './opt-out-timestamp';
