export { LeadNotice } from './lead-notice';
export { MarketingPreference } from './marketing-preference';
export { MarketingTopic } from './marketing-topic';
export { PartnerList } from './partner-list';
export { SignInTermsAndPolicy, TermsAndPolicy } from './terms-and-policy';
