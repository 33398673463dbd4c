import { QUARVO_COOKIE_POLICY_URL, QUARVO_HELP_CENTRE_URL } from '@/config';
import { getAgentValuationUrl } from '@/features/property/vocabulary';
import { navigate, SCREEN } from '@/navigation';

import type { Samples } from './types';

export const webSamples: Samples = {
  'help-centre': () =>
    navigate(SCREEN.WEB_VIEW, {
      title: 'Help centre',
      url: QUARVO_HELP_CENTRE_URL,
      screenName: SCREEN.ACCOUNT,
    }),
  'cookie-policy': () =>
    navigate(SCREEN.WEB_VIEW, {
      title: 'Cookie policy',
      url: QUARVO_COOKIE_POLICY_URL,
      screenName: SCREEN.PRIVACY,
    }),
  'find-agents': () =>
    navigate(SCREEN.WEB_VIEW, {
      title: 'Book an agent valuation',
      url: getAgentValuationUrl('105'),
      screenName: SCREEN.MY_HOME,
      withCredentials: true,
    }),
};
