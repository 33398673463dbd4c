import { useState } from 'react';

import { reportFailure } from '@/features/common/saving';
import { GET_AUTH_CONFIG, PreferredAuthFlow, UPDATE_PREFERRED_AUTH_FLOW_MUTATION } from '@/graphql';
import { refetchQuery, send } from '@/services/network';
import { logger } from '@/utils/logger';

export function useGetAuthConfig() {
  const [isLoading, setIsLoading] = useState(false);

  /** Whether the address signs in by passcode. In doubt it does: every account can. */
  async function fetchAuthConfig(email: string): Promise<boolean> {
    setIsLoading(true);
    try {
      const { data } = await refetchQuery({ query: GET_AUTH_CONFIG, variables: { email } });
      return data?.authConfig?.isOtpFlow ?? true;
    } catch (cause) {
      logger.captureException(new Error('Error fetching auth config', { cause }));
      return true;
    } finally {
      setIsLoading(false);
    }
  }

  return { fetchAuthConfig, isLoading };
}

/** Records that the address prefers passcodes from now on. Nothing waits for it. */
export function updatePreferredAuthFlow(email: string): void {
  const input = { email, preferredAuthFlow: PreferredAuthFlow.Otp };
  send(UPDATE_PREFERRED_AUTH_FLOW_MUTATION, { input }).catch(reportFailure);
}
