/*
 * Builds the click and save reporters for one home and one screen, so that callers supply just a
 * label and, if needed, extra taxonomy fields.
 */
import { trackEvent, type TaxonomyOf, type Taxonomy } from '@/services/analytics';

type SituationEvent = 'Module Interaction' | 'Mortgage Profile Saved';
type Fields = TaxonomyOf<'Mortgage Profile Saved'>;

/** The events of the questions that follow adding a home. */
export function getSituationEvents(uprn: string, screenTaxonomy: Taxonomy) {
  // The first call fixes the event's name and action, the second sends it. `more` is spread last,
  // so its fields win over the screen's.
  const track = (eventName: SituationEvent, eventAction: string) => (eventLabel: string, more?: Fields) =>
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
