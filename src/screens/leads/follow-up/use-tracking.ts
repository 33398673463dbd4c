import { useEffect } from 'react';

import type { FollowUpRouteParams } from '@/navigation';
import { trackEvent } from '@/services/analytics';
import { useFetchUser } from '@/services/current-user';
import { useLatest } from '@/utils/hooks';

import { formSteps, type StepKey } from './questions';

const baseTrackingEvent = { eventName: 'Form Shown', eventCategory: 'lead_follow_up' };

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

  function track(eventAction: string, eventLabel: string) {
    const taxonomy = {
      ...baseTrackingEventTaxonomy,
      branch_id: branchId,
      listing_id: listingId,
      signed_in_status: user?.loggedIn,
      user_uuid: user?.userUuid,
    };
    trackEvent({ ...baseTrackingEvent, eventAction, eventLabel, taxonomy });
  }
  const latestTrack = useLatest(track);

  useEffect(() => {
    if (!loading) latestTrack.current('form_shown', 'follow_up_form_shown');
  }, [loading, latestTrack]);

  useEffect(() => {
    if (!loading) latestTrack.current('form_shown', formSteps[visibleStep].trackingLabel);
  }, [loading, visibleStep, latestTrack]);

  return {
    trackAnswer: (key: string) => track('question_answered', `step${visibleStep}_${key}`),
    trackFormSuccess: () => track('form_success', 'follow_up_form_success'),
  };
}
