import { useState } from 'react';

import { Info } from '@/design-system/callout';
import { Column } from '@/design-system/layout';
import { StandaloneLink } from '@/design-system/link';
import { LoadFailed } from '@/design-system/load-failed';
import { Text } from '@/design-system/text';
import { useSignInFirst } from '@/features/account/sign-in-first';
import { GET_SAVED_SEARCHES } from '@/graphql';
import { openInTabs, SCREEN } from '@/navigation';
import { useQuery } from '@/services/network';
import { compact } from '@/utils/list';

import { ListPage } from '../page';
import { NotificationToggleCardSkeleton } from './components/notification-toggle-card-skeleton';
import {
  SavedSearchNotificationCard,
  type FrequenciesBeforeOff,
} from './components/saved-search-notification-card';

export function SavedSearchNotificationsScreen() {
  useSignInFirst();
  const { data, loading, refetch } = useQuery(GET_SAVED_SEARCHES);
  const [frequenciesBeforeOff] = useState<FrequenciesBeforeOff>(() => new Map());
  // By id and not in the server's order, which would move a card when its alert is changed.
  const savedSearches = compact(data?.user.savedSearches).sort((a, b) => a.id.localeCompare(b.id));

  return (
    <ListPage
      testID="saved-search-notifications-screen"
      items={savedSearches}
      getKey={({ id }) => id}
      renderItem={(savedSearch) => (
        <SavedSearchNotificationCard
          key={savedSearch.id}
          savedSearch={savedSearch}
          frequenciesBeforeOff={frequenciesBeforeOff}
        />
      )}
      header={
        <>
          <Text testID="saved-search-notifications-subtitle">
            Select a saved search to manage notifications for.
          </Text>
          {!data && loading && (
            <Column testID="search-locations-saved-searches-skeleton" gap="S400">
              <NotificationToggleCardSkeleton />
              <NotificationToggleCardSkeleton />
            </Column>
          )}
          {!data && !loading && (
            <LoadFailed message="We couldn’t load your saved searches." onRetry={refetch} />
          )}
        </>
      }
      footer={
        <Info iconName="settings" content="Want to make changes to your saved search criteria?">
          <StandaloneLink
            testID="saved-search-info-card-link"
            fontFamily="bodySemiBold"
            onPress={() => openInTabs(SCREEN.SEARCH_HOME)}
          >
            Manage saved searches
          </StandaloneLink>
        </Info>
      }
    />
  );
}
