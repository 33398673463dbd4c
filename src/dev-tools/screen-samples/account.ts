import { SEND_CHANGE_EMAIL_ADDRESS_VERIFICATION_EMAIL_MUTATION } from '@/graphql';
import { navigate, SCREEN } from '@/navigation';
import { fetchUser } from '@/services/current-user';
import { send } from '@/services/network';

import type { Samples } from './types';

export const accountSamples: Samples = {
  'verify-email': async () => {
    const oldEmail = (await fetchUser())?.user.email ?? '';
    const newEmail = 'new.address@example.com';
    await send(SEND_CHANGE_EMAIL_ADDRESS_VERIFICATION_EMAIL_MUTATION, {
      input: { email: oldEmail, newEmail },
    });
    navigate(SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN, { oldEmail, newEmail });
  },
};
