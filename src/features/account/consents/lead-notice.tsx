/*
 * Renders fixed legal text with three links, one to the terms and two to the privacy page, each
 * opened by LegalLink. The caller supplies a test id for each link, which tells the two privacy
 * links apart. `memo` skips a render only while `testIDs` is the same object, so one written
 * inline by the caller defeats it.
 */
import { memo } from 'react';

import { Text } from '@/design-system/text';

import { LegalLink } from './legal-link';

/**
 * Opens with a full stop because it comes right after a link, and ends in a space because another
 * link follows.
 */
const USE_OF_DATA =
  '. We process your information to provide the requested services, improve our products and services and in some cases third party products and services, personalise your experience and help keep your account up to date. We share your information with third parties to facilitate the services. We may send you electronic marketing where you have opted in and provided your contact details. This may include email and text messages. You can opt out of marketing at any time. For information on our use of your data, including the use of AI and analogous technology, and your data subject rights, visit our ';

type Props = { testIDs: Record<'termsLink' | 'privacyPolicyLink' | 'privacyPolicySecondaryLink', string> };

/** The small print under a form that sends the user's details to agents. */
export const LeadNotice = memo(function LeadNotice({ testIDs }: Props) {
  return (
    <Text fontGroup="fork">
      By submitting this form, you accept our{' '}
      <LegalLink path="terms" fontFamily="bodySemiBold" testID={testIDs.termsLink}>
        Terms of Use
      </LegalLink>
      {' and '}
      <LegalLink path="privacy" fontFamily="bodySemiBold" testID={testIDs.privacyPolicyLink}>
        Privacy Notice
      </LegalLink>
      {USE_OF_DATA}
      <LegalLink path="privacy" fontFamily="bodySemiBold" testID={testIDs.privacyPolicySecondaryLink}>
        Privacy Notice
      </LegalLink>
      .
    </Text>
  );
});
