import { useMemo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Row } from '@/design-system/layout';
import { Skeleton } from '@/design-system/skeleton';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';
import { transformToStoredSavedSearches } from '@/features/search/labels';
import { SavedSearchesCarousel } from '@/features/search/saved-carousel';
import { GET_SAVED_SEARCHES } from '@/graphql';
import { useIsTablet } from '@/platform/system/device';
import { useIsSignedIn } from '@/services/current-user';
import { useQuery } from '@/services/network';

/** Draws nothing without any, also when they cannot be loaded: the screen works without them. */
export function SavedSearches() {
  const isSignedIn = useIsSignedIn();
  const { data, loading } = useQuery(GET_SAVED_SEARCHES, { skip: !isSignedIn });
  const savedSearches = useMemo(() => transformToStoredSavedSearches(data), [data]);
  const isTablet = useIsTablet();

  if (loading && !data) return <SearchLocationsSavedSearchesSkeleton />;
  if (!isSignedIn || savedSearches.length === 0) return null;

  return (
    <View style={styles.block(isTablet)}>
      <Text
        testID="saved-searches-heading"
        role="heading"
        aria-level={2}
        fontGroup="whisk"
        fontFamily="bodySemiBold"
      >
        Saved searches
      </Text>
      <SavedSearchesCarousel savedSearches={savedSearches} />
    </View>
  );
}

function SearchLocationsSavedSearchesSkeleton() {
  const isTablet = useIsTablet();

  return (
    <View
      testID="search-locations-saved-searches-skeleton"
      role="progressbar"
      aria-label="Loading saved searches"
      style={styles.block(isTablet)}
    >
      <Skeleton width="40%" height={sizes.M200} style={styles.headingBar} />
      <Row gap="S200">
        <Skeleton width={sizes.XL300} height={sizes.L500} style={styles.card} />
        <Skeleton width={sizes.XL300} height={sizes.L500} style={styles.card} />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create(({ radii, space }) => ({
  block: (isTablet: boolean) => ({
    gap: space.S300,
    marginVertical: space.S200,
    paddingLeft: space.S400,
    // The row runs off a phone's edge, but ends with the column that a tablet has in its middle.
    paddingRight: isTablet ? space.S400 : 0,
    overflow: 'hidden',
  }),
  headingBar: { borderRadius: radii[300] },
  card: { borderRadius: radii[500] },
}));
