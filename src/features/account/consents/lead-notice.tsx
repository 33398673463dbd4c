import { memo } from 'react';

import { Link } from '@/design-system/link';
import { Text } from '@/design-system/text';
import { SCREEN, useAppNavigation } from '@/navigation';

const USE_OF_DATA =
  '. We process your information to provide the requested services, improve our products and services and in some cases third party products and services, personalise your experience and help keep your account up to date. We share your information with third parties to facilitate the services. We may send you electronic marketing where you have opted in and provided your contact details. This may include email and text messages. You can opt out of marketing at any time. For information on our use of your data, including the use of AI and analogous technology, and your data subject rights, visit our ';

const TITLES = { terms: 'Terms of Use', privacy: 'Privacy Notice' };

type Props = { testIDs: Record<'termsLink' | 'privacyPolicyLink' | 'privacyPolicySecondaryLink', string> };

/** The small print under a form that sends somebody's details to agents. */
export const LeadNotice = memo(function LeadNotice({ testIDs }: Props) {
  const navigation = useAppNavigation();

  const link = (path: keyof typeof TITLES, testID: string) => (
    <Link
      underline
      testID={testID}
      fontGroup="fork"
      fontFamily="bodySemiBold"
      onPress={() => navigation.navigate(SCREEN.LEGAL_SCREEN, { path })}
    >
      {TITLES[path]}
    </Link>
  );

  return (
    <Text fontGroup="fork">
      By submitting this form, you accept our {link('terms', testIDs.termsLink)} and{' '}
      {link('privacy', testIDs.privacyPolicyLink)}
      {USE_OF_DATA}
      {link('privacy', testIDs.privacyPolicySecondaryLink)}.
    </Text>
  );
});
