/*
 * Draws the back button of the remortgage question, reports the press as a close and opens My
 * Home.
 */
import { BackButton } from '@/design-system/header';
import { openInTabs, SCREEN } from '@/navigation';
import { trackEvent } from '@/services/analytics';

import { EVENT_CATEGORY, SCREEN_TAXONOMY } from '../constants';

const REMORTGAGE_DATA_SCREEN_OPTIONS_TEST_ID = {
  closeButton: 'remortgage-data-screen-options-back-button',
} as const;

/** Leads to My Home, whatever the link was opened over. */
export function RemortgageDataScreenHeaderLeft({ uprn }: { uprn: string }) {
  // Doesn't go back in the history, since a link may have opened the question over any screen. An
  // answer that was begun is not saved on the way out.
  function handleClosePress() {
    trackEvent({
      eventName: 'Module Interaction',
      eventAction: 'click',
      eventCategory: EVENT_CATEGORY,
      eventLabel: 'close',
      uprn,
      taxonomy: SCREEN_TAXONOMY,
    });
    openInTabs(SCREEN.MY_HOME);
  }

  return (
    <BackButton
      testID={REMORTGAGE_DATA_SCREEN_OPTIONS_TEST_ID.closeButton}
      icon="chevronLeft"
      accessibilityLabel="Go back to previous screen"
      onPress={handleClosePress}
    />
  );
}
