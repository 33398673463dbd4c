import { View } from 'react-native';

import { LoadFailed } from '@/design-system/load-failed';
import { ReplayMask } from '@/design-system/replay-mask';
import { Text } from '@/design-system/text';
import { NotificationsDisabledAlert } from '@/features/account/alerts';
import { useSignInFirst } from '@/features/account/sign-in-first';
import { useMyHomeProperties } from '@/features/property/tracking';
import { GET_SAVED_SEARCHES } from '@/graphql';
import { SCREEN, useAppNavigation } from '@/navigation';
import { openAppSettings } from '@/platform/system/app-settings';
import { useQuery } from '@/services/network';

import { Page } from '../page';
import { useAreNotificationsBlocked } from '../settings/use-are-notifications-blocked';
import { HomeNotificationCard } from './components/home-notification-card';
import { NotificationCategoryCard } from './components/notification-category-card';
import { NotificationToggleCardSkeleton } from './components/notification-toggle-card-skeleton';

const NOTIFICATION_PREFERENCES_SCREEN_TEST_ID = {
  screen: 'notification-preferences-screen',
  subtitle: 'notification-preferences-subtitle',
  savedSearchCard: 'notification-preferences-saved-search-card',
  myHomeCard: 'notification-preferences-my-home-card',
  myHomeChevronCard: 'notification-preferences-my-home-chevron-card',
  notificationsDisabledAlert: 'notification-preferences-disabled-alert',
} as const;

export function NotificationPreferencesScreen() {
  useSignInFirst();

  return (
    <Page testID={NOTIFICATION_PREFERENCES_SCREEN_TEST_ID.screen}>
      <View>
        <Text testID={NOTIFICATION_PREFERENCES_SCREEN_TEST_ID.subtitle}>
          Select which alerts you want to receive from the Quarvo app.
        </Text>
        <BlockedWarning />
      </View>
      <SavedSearchEntry />
      <MyHomeEntry />
    </Page>
  );
}

function BlockedWarning() {
  const areBlocked = useAreNotificationsBlocked();

  if (!areBlocked) return null;
  return (
    <NotificationsDisabledAlert
      testID={NOTIFICATION_PREFERENCES_SCREEN_TEST_ID.notificationsDisabledAlert}
      onOpenSettings={openAppSettings}
    />
  );
}

/** The count is unknown while it loads, and when it could not be loaded. */
function getSavedSearchSubtitle(count: number | undefined): string {
  if (count === undefined) return 'Manage notifications for your saved searches';
  if (count === 0) return 'No saved searches yet';
  return `Manage notifications for ${count} saved ${count === 1 ? 'search' : 'searches'}`;
}

function SavedSearchEntry() {
  const navigation = useAppNavigation();
  const { data } = useQuery(GET_SAVED_SEARCHES);
  const count = data && (data.user.savedSearches?.length ?? 0);

  return (
    <NotificationCategoryCard
      testID={NOTIFICATION_PREFERENCES_SCREEN_TEST_ID.savedSearchCard}
      title="Saved search updates"
      subtitle={getSavedSearchSubtitle(count)}
      disabled={count === 0}
      onPress={() => navigation.navigate(SCREEN.SAVED_SEARCH_NOTIFICATIONS)}
    />
  );
}

/** A single home is changed right here; several have a screen of their own. */
function MyHomeEntry() {
  const navigation = useAppNavigation();
  const { myHomeProperties, loading, error, refetch } = useMyHomeProperties();
  const [first] = myHomeProperties;

  if (!first && loading) return <NotificationToggleCardSkeleton />;
  if (!first) return error ? <LoadFailed message="We couldn’t load your homes." onRetry={refetch} /> : null;

  if (myHomeProperties.length > 1) {
    return (
      <NotificationCategoryCard
        testID={NOTIFICATION_PREFERENCES_SCREEN_TEST_ID.myHomeChevronCard}
        title="My Home updates"
        subtitle={`Manage notifications for ${myHomeProperties.length} properties`}
        onPress={() => navigation.navigate(SCREEN.MY_HOME_NOTIFICATIONS)}
      />
    );
  }
  return (
    <HomeNotificationCard
      testID={NOTIFICATION_PREFERENCES_SCREEN_TEST_ID.myHomeCard}
      property={first.property}
      header={
        <>
          <Text fontFamily="bodySemiBold">My Home updates</Text>
          <ReplayMask>
            <Text fontGroup="spoon">{first.property.address?.fullAddress}</Text>
          </ReplayMask>
        </>
      }
    />
  );
}
