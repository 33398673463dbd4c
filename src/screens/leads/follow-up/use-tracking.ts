import type { FollowUpRouteParams } from '@/navigation';
import { trackEvent, useShownEvent } from '@/services/analytics';
import { useFetchUser } from '@/services/current-user';

import { formSteps, type StepKey } from './questions';

const baseTrackingEvent = { eventName: 'Form Shown', eventCategory: 'lead_follow_up' } as const;

// Reports are built on these values, which are the same after a lead on a rental.
const baseTrackingEventTaxonomy = {
  activity: 'lead_follow_up',
  section: 'for-sale',
  brand: 'quarvo',
  page: '/for-sale/follow-up/',
};

/** Reports the form and each step as they are shown, once it is known to whom. */
export function useTracking(visibleStep: StepKey, { branchId, listingId }: FollowUpRouteParams) {
  const { userResponse, loading } = useFetchUser();
  const user = userResponse?.user;

  function toEvent(eventAction: string, eventLabel: string) {
    const taxonomy = {
      ...baseTrackingEventTaxonomy,
      branch_id: branchId,
      listing_id: listingId,
      signed_in_status: user?.loggedIn,
      user_uuid: user?.userUuid,
    };
    return { ...baseTrackingEvent, eventAction, eventLabel, taxonomy };
  }

  const toShown = (label: string) => (loading ? undefined : toEvent('form_shown', label));
  useShownEvent(toShown('follow_up_form_shown'));
  useShownEvent(toShown(formSteps[visibleStep].trackingLabel), visibleStep);

  return {
    trackAnswer: (key: string) => trackEvent(toEvent('question_answered', `step${visibleStep}_${key}`)),
    trackFormSuccess: () => trackEvent(toEvent('form_success', 'follow_up_form_success')),
  };
}
