import { skipToken } from '@apollo/client/react';
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';

import { EmptyState } from '@/design-system/empty-state';
import { Screen } from '@/design-system/screen';
import { Skeleton } from '@/design-system/skeleton';
import { useSignInFirst } from '@/features/account/sign-in-first';
import { hasCoordinates } from '@/features/common/map';
import { MY_HOME_LOCAL_ACTIVITY_QUERY } from '@/graphql';
import { SCREEN, type ScreenProps } from '@/navigation';
import { useAnalytics } from '@/services/analytics';
import { useQuery } from '@/services/network';

import { usePageHome } from '../use-page-home';
import { MY_HOME_LOCAL_ACTIVITY_MAP_SCREEN_TAXONOMY } from './analytics';
import { ActivityMap } from './components/activity-map';
import { HeaderLeft } from './components/header-left';
import { getMapLocations, sortByDistanceFromHome } from './locations';

export function MyHomeLocalActivityMapScreen({
  route,
  navigation,
}: ScreenProps<typeof SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP>) {
  useSignInFirst({ action: { type: 'navigate-to-my-home-local-activity-map' }, closesTo: 'this-screen' });
  useAnalytics({
    eventName: 'Viewed Page',
    taxonomy: MY_HOME_LOCAL_ACTIVITY_MAP_SCREEN_TAXONOMY,
  });

  const { width } = useWindowDimensions();
  const pageHome = usePageHome(route.params?.uprn);
  const { uprn } = pageHome;
  const { data, loading, refetch } = useQuery(
    MY_HOME_LOCAL_ACTIVITY_QUERY,
    uprn ? { variables: { uprn } } : skipToken,
  );
  const property = data?.property;

  const { home, locations } = useMemo(() => {
    const address = property?.address;
    const place = hasCoordinates(address)
      ? { latitude: address.latitude, longitude: address.longitude }
      : undefined;
    return {
      home: place,
      locations: sortByDistanceFromHome(getMapLocations(property?.buyerDemandData, width), place),
    };
  }, [property, width]);

  function renderContent() {
    const centre = home ?? locations[0]?.coordinates;
    if (centre) return <ActivityMap key={uprn} centre={centre} home={home} locations={locations} />;
    if (loading || pageHome.loading)
      return <Skeleton testID="local-activity-map-loading" width="100%" height="100%" />;

    if (!uprn && !pageHome.error) {
      return (
        <EmptyState
          hero="Which home is yours?"
          body="Add it to see the homes for sale and sold around it."
          heroImage="housesIllustration"
          cta={{
            text: 'Add My Home',
            action: () => navigation.navigate(SCREEN.PROPERTY_ADDRESS_LOOKUP, { activity: 'my_home' }),
          }}
        />
      );
    }

    const askAgain = uprn ? refetch : pageHome.refetch;
    // A further failure shows as this message again.
    const retry = () => askAgain().catch(() => undefined);
    return (
      <EmptyState
        hero="Something went wrong"
        body="We couldn’t load the homes around yours."
        heroImage="housesIllustration"
        cta={{ text: 'Try again', action: retry }}
      />
    );
  }

  return (
    <Screen testID="my-home-local-activity-map-screen">
      <HeaderLeft />
      {renderContent()}
    </Screen>
  );
}
