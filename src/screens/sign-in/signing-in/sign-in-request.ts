import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

import { AuthenticationType, QUERY_TIMEOUT, type AuthenticationNetwork } from '@/config';
import { AuthType, type SigninUserV4Mutation } from '@/graphql';
import type { PostAuthenticationAction } from '@/navigation';
import { getRefusal, send } from '@/services/network';

import type { Outcome } from './use-sign-in-attempt';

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

type Success = Extract<SigninUserV4Mutation['signinUserV4'], { __typename: 'AuthnSuccess' }>;

export const accepted = (
  network: AuthenticationNetwork,
  { authType, user }: Success,
  action: PostAuthenticationAction | undefined,
): Outcome => ({
  status: 'accepted',
  authentication: {
    action,
    network,
    // The server decides: signing in with an address that it does not know makes an account.
    type: authType === AuthType.Register ? AuthenticationType.REGISTER : AuthenticationType.SIGN_IN,
    user: { userId: user.userId, nextBestAction: user.nextBestAction?.actions },
  },
});
