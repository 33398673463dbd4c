import { Link } from '@/design-system/link';
import { Text } from '@/design-system/text';
import { getConsent } from '@/features/property/tracking';
import { SCREEN, useAppNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';

const LINK_TEXT = 'privacy notice.';

/** Shows the very words that are stored with the consent. */
export function ConsentSentence() {
  const navigation = useAppNavigation();
  const { consentText } = getConsent({ multiConsentText: true }).email;

  function openPrivacyNotice() {
    trackEvent({
      eventName: 'Viewed Page',
      taxonomy: { section: 'account', activity: 'account', screen: 'privacyPolicy' },
    });
    navigation.navigate(SCREEN.LEGAL_SCREEN, { path: 'privacy' });
  }

  return (
    <Text fontGroup="fork" align="center">
      {consentText.replace(LINK_TEXT, '')}
      <Link
        accessibilityHint="navigates to Privacy notice screen"
        fontGroup="fork"
        underline
        onPress={openPrivacyNotice}
      >
        {LINK_TEXT}
      </Link>
    </Text>
  );
}
