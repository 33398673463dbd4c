import { useEffect } from 'react';

import { GET_SAVED_SEARCHES, SavedSearchAlertChannel } from '@/graphql';
import { useQuery } from '@/services/network';

import { setSavedSearchLastViewedAt, toAlertNumber } from './view-dates';

/** Notes that a saved search's results are on show, so that its count of new homes starts again. */
export function useRecordSavedSearchView(savedSearchId: string | null, listKey: string): void {
  const { data } = useQuery(GET_SAVED_SEARCHES, { fetchPolicy: 'cache-only', skip: !savedSearchId });
  const userId = data?.user.userId;
  const alertId = data?.user.savedSearches
    ?.find(({ id }) => id === savedSearchId)
    ?.alerts.find(({ channel }) => channel === SavedSearchAlertChannel.Mobile)?.id;

  useEffect(() => {
    if (userId && alertId) setSavedSearchLastViewedAt(userId, toAlertNumber(alertId));
  }, [userId, alertId, listKey]);
}
