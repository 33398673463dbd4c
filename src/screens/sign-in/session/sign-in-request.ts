import { AuthenticationType, QUERY_TIMEOUT } from '@/config';
import { AuthType } from '@/graphql';

/** The options of every mutation that can sign the user in. */
export const SIGN_IN_REQUEST = {
  fetchPolicy: 'network-only',
  context: { timeout: QUERY_TIMEOUT.AUTH },
} as const;

/** Whether a new user agrees to our own marketing, in the form that those mutations take. */
export const firstPartyConsent = (consentGiven: boolean) => ({
  consents: [{ consentName: 'consent.insights.22', consentGiven }],
  isLegacyConsents: false,
});

/** The server decides: signing in with an address that it does not know makes an account. */
export const toAuthenticationType = (authType: AuthType): AuthenticationType =>
  authType === AuthType.Register ? AuthenticationType.REGISTER : AuthenticationType.SIGN_IN;
