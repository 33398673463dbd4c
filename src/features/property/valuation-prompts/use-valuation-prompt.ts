import { useMyHomeProperties } from '@/features/property/tracking';
import { navigate, openInTabs, SCREEN } from '@/navigation';
import { trackEvent, useShownEvent } from '@/services/analytics';

const eventCategory = 'Instant Val Prompt';

/** Reports that a prompt is shown, and answers what a press on it does. */
export function useValuationPrompt(eventLabel: 'floating_card' | 'inline_widget') {
  const { myHomeProperties } = useMyHomeProperties();

  useShownEvent({
    eventName: 'Module Shown',
    eventCategory,
    eventAction: 'module_shown',
    eventLabel,
  });

  return function handlePress() {
    trackEvent({ eventName: 'Module Interaction', eventCategory, eventAction: 'click', eventLabel });
    if (myHomeProperties.length > 0) navigate(SCREEN.VALUATION_PROPERTY_SELECT);
    else openInTabs(SCREEN.MY_HOME, {});
  };
}
