import {
  QUARVO_AGENT_VALUATION_PATH,
  QUARVO_COOKIE_POLICY_URL,
  QUARVO_HELP_CENTRE_URL,
  QUARVO_MY_HOME_URL,
} from '@/config';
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
      url: `${QUARVO_MY_HOME_URL}105${QUARVO_AGENT_VALUATION_PATH}`,
      screenName: SCREEN.MY_HOME,
      withCredentials: true,
    }),
};
