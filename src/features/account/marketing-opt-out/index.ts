export { MarketingOptOutCheckbox } from './marketing-opt-out-checkbox';
export { isMarketingOptOutOffered, updateNewsletterConsent } from './newsletter-consent';
