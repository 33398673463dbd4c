import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

import { AuthenticationType, QUERY_TIMEOUT } from '@/config';
import { AuthType } from '@/graphql';
import { getRefusal, send } from '@/services/network';

/**
 * Sends a mutation that can sign the user in. A refusal is an answer here, for each has words of its own;
 * without any answer it rejects.
 */
export async function requestSignIn<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Variables,
) {
  const isOrdinary = (error: unknown) => getRefusal(error, mutation) !== undefined;
  try {
    return await send(mutation, variables, { context: { timeout: QUERY_TIMEOUT.AUTH }, isOrdinary });
  } catch (error) {
    const refusal = getRefusal(error, mutation);
    if (refusal) return refusal;
    throw error;
  }
}

/** Whether a new user agrees to our own marketing, in the form that those mutations take. */
export const firstPartyConsent = (consentGiven: boolean) => ({
  consents: [{ consentName: 'consent.insights.22', consentGiven }],
  isLegacyConsents: false,
});

/** The server decides: signing in with an address that it does not know makes an account. */
export const toAuthenticationType = (authType: AuthType): AuthenticationType =>
  authType === AuthType.Register ? AuthenticationType.REGISTER : AuthenticationType.SIGN_IN;
