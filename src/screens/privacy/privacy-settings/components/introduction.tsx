import { QUARVO_COOKIE_POLICY_URL } from '@/config';
import { Text } from '@/design-system/text';
import { SCREEN, useAppNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';

import { PolicyLink } from '../../consent';
import { PRIVACY_SETTINGS_SCREEN_TESTID } from '../constants';

function trackPolicyView(screen: 'privacyPolicy' | 'cookiePolicy') {
  trackEvent({
    eventName: 'Viewed Page',
    taxonomy: { section: 'account', activity: 'account', screen },
  });
}

export function Introduction() {
  const navigation = useAppNavigation();

  function openPrivacyNotice() {
    trackPolicyView('privacyPolicy');
    navigation.navigate(SCREEN.LEGAL_SCREEN, { path: 'privacy' });
  }

  function openCookiePolicy() {
    trackPolicyView('cookiePolicy');
    navigation.navigate(SCREEN.WEB_VIEW, {
      title: 'Cookie policy',
      url: QUARVO_COOKIE_POLICY_URL,
      screenName: SCREEN.PRIVACY,
    });
  }

  return (
    <Text fontGroup="fork">
      Thanks for using Quarvo. You can use the settings below to accept all cookies (which we recommend to
      give you the best personalised online experience) or to enable specific categories of cookies. You can
      change your settings at any time. Our{' '}
      <PolicyLink
        name="Privacy notice"
        fontGroup="fork"
        testID={PRIVACY_SETTINGS_SCREEN_TESTID.privacyPolicyLink}
        onPress={openPrivacyNotice}
      />{' '}
      and{' '}
      <PolicyLink
        name="Cookie policy"
        fontGroup="fork"
        testID={PRIVACY_SETTINGS_SCREEN_TESTID.cookiePolicyLink}
        onPress={openCookiePolicy}
      />{' '}
      describes how we use, process, and disclose your personal information.
    </Text>
  );
}
