import { trackEvent, type Taxonomy } from '@/services/analytics';

/** The events of the questions that follow adding a home. */
export function getSituationEvents(uprn: string, screenTaxonomy: Taxonomy) {
  const track = (eventName: string, eventAction: string) => (eventLabel: string, more?: Taxonomy) =>
    trackEvent({
      eventName,
      eventAction,
      eventCategory: 'my_home_mortgage_situation',
      eventLabel,
      uprn,
      taxonomy: { ...screenTaxonomy, section: 'my_home', uprn, ...more },
    });

  return {
    trackClick: track('Module Interaction', 'click'),
    trackSaved: track('Mortgage Profile Saved', 'save'),
  };
}
