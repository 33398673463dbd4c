import { SEND_CHANGE_EMAIL_ADDRESS_VERIFICATION_EMAIL_MUTATION } from '@/graphql';
import { navigate, SCREEN } from '@/navigation';
import { fetchUser } from '@/services/current-user';
import { client } from '@/services/network';

import type { Samples } from './types';

export const accountSamples: Samples = {
  'verify-email': async () => {
    const oldEmail = (await fetchUser())?.user.email ?? '';
    const newEmail = 'new.address@example.com';
    await client.mutate({
      mutation: SEND_CHANGE_EMAIL_ADDRESS_VERIFICATION_EMAIL_MUTATION,
      variables: { input: { email: oldEmail, newEmail } },
    });
    navigate(SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN, { oldEmail, newEmail });
  },
};
