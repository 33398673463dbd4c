export { LeadNotice } from './lead-notice';
export { MARKETING_PREFERENCE_TEST_ID, MarketingPreference } from './marketing-preference';
export { PARTNER_LIST_SKELETON_TEST_ID, PartnerList } from './partner-list';
export {
  SIGN_IN_TERMS_AND_POLICY_TEST_ID,
  SignInTermsAndPolicy,
  TERMS_AND_POLICY_TEST_ID,
  TermsAndPolicy,
} from './terms-and-policy';
