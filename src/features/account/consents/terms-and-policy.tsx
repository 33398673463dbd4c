/*
 * Holds two fixed notices with links to the legal pages, one for registering and one for signing
 * in. LegalLink does the navigating; the `testID` prop names the text as a whole, while the links
 * have ids from the tables below. The legal links test expects three links in the first notice and
 * two in the second, with names that start with Terms or Privacy.
 */
import { Text } from '@/design-system/text';

import { LegalLink } from './legal-link';

/**
 * Two links open the same privacy page, so their ids are numbered in reading order.
 */
const TERMS_AND_POLICY_TEST_ID = {
  termsAndConditions: 'authentication-screen-registration-form-terms-and-conditions',
  privacyNotice1: 'authentication-screen-registration-form-privacy-notice-1',
  privacyNotice2: 'authentication-screen-registration-form-privacy-notice-2',
} as const;

const SIGN_IN_TERMS_AND_POLICY_TEST_ID = {
  termsAndConditions: 'authentication-screen-sign-in-form-terms-and-conditions',
  privacyNotice: 'authentication-screen-sign-in-form-privacy-notice',
} as const;

/** The notice under everything that creates an account. */
export function TermsAndPolicy({ testID }: { testID?: string }) {
  // JSX drops the whitespace at a line break, so the spaces around the links are written as
  // strings.
  return (
    <Text testID={testID} fontGroup="fork">
      You can unsubscribe or update your preferences at anytime in your account. To find out more on how we
      process your personal data and the means of electronic communications we use, see and agree to our{' '}
      <LegalLink path="privacy" testID={TERMS_AND_POLICY_TEST_ID.privacyNotice1}>
        Privacy Notice.
      </LegalLink>
      {' By registering you accept our '}
      <LegalLink path="terms" testID={TERMS_AND_POLICY_TEST_ID.termsAndConditions}>
        Terms of Use
      </LegalLink>
      {' and '}
      <LegalLink path="privacy" testID={TERMS_AND_POLICY_TEST_ID.privacyNotice2}>
        Privacy Notice
      </LegalLink>
    </Text>
  );
}

export function SignInTermsAndPolicy({ testID }: { testID?: string }) {
  return (
    <Text testID={testID} fontGroup="fork">
      {'By signing in you accept our '}
      <LegalLink path="terms" testID={SIGN_IN_TERMS_AND_POLICY_TEST_ID.termsAndConditions}>
        Terms of Use
      </LegalLink>
      {' and '}
      <LegalLink path="privacy" testID={SIGN_IN_TERMS_AND_POLICY_TEST_ID.privacyNotice}>
        Privacy Notice.
      </LegalLink>
    </Text>
  );
}
