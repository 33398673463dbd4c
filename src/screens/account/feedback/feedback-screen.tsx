/*
 * Lets the user pick what kind of feedback to give and opens the matching form. Complaints and
 * privacy requests do not go through these forms; a link sends them to the help centre instead.
 */
import { View } from 'react-native';

import { Info } from '@/design-system/callout';
import { Link } from '@/design-system/link';
import { NavLink } from '@/design-system/nav-link';
import { Text } from '@/design-system/text';
import { FEEDBACK_TAXONOMY } from '@/features/account/feedback';
import { SCREEN, type ScreenProps } from '@/navigation';
import { trackEvent, useAnalytics } from '@/services/analytics';
import { keepTogether } from '@/utils/text';

import { HELP_CENTRE } from '../help-centre';
import { Page } from '../page';

/**
 * Each entry is passed on whole as the route params of the form, so the title is both the label of
 * the link here and the heading there. `as const` keeps the categories as literal types.
 */
const FORMS = [
  { category: 'bug', title: 'Report a bug' },
  { category: 'usability', title: 'Report a usability issue' },
  { category: 'feature', title: 'Request a feature' },
] as const;

export function FeedbackScreen({ navigation }: ScreenProps<typeof SCREEN.FEEDBACK>) {
  useAnalytics({ eventName: 'Viewed Page', taxonomy: FEEDBACK_TAXONOMY });

  function handleOpenHelpCentre() {
    trackEvent({ eventName: 'Click Contact us', taxonomy: FEEDBACK_TAXONOMY });
    // Takes the place of this screen in the stack, so going back from the help centre leads past
    // the feedback choices.
    navigation.replace(SCREEN.WEB_VIEW, HELP_CENTRE);
  }

  return (
    <Page>
      <Text>What would you like to tell us about? Select an option below to get started.</Text>
      <View>
        {FORMS.map((params) => (
          <NavLink key={params.category} label={params.title} to={{ screen: SCREEN.FEEDBACK_FORM, params }} />
        ))}
      </View>
      <Info>
        <Text>
          {'For complaints, questions, or data privacy (GDPR) requests, please visit our '}
          <Link underline fontFamily="bodySemiBold" onPress={handleOpenHelpCentre}>
            {keepTogether('Help centre.')}
          </Link>
        </Text>
      </Info>
    </Page>
  );
}
