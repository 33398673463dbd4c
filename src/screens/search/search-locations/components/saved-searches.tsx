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
import { useIsSignedIn } from '@/services/current-user';
import { useQuery } from '@/services/network';

/** Draws nothing without any, also when they cannot be loaded: the screen works without them. */
export function SavedSearches() {
  const isSignedIn = useIsSignedIn();
  const { data, loading } = useQuery(GET_SAVED_SEARCHES, { skip: !isSignedIn });
  const savedSearches = useMemo(() => transformToStoredSavedSearches(data), [data]);

  if (loading && !data) return <SearchLocationsSavedSearchesSkeleton />;
  if (savedSearches.length === 0) return null;

  return (
    <View style={styles.block}>
      <Text
        testID="saved-searches-heading"
        role="heading"
        aria-level={2}
        fontGroup="whisk"
        fontFamily="bodySemiBold"
        style={styles.inset}
      >
        Saved searches
      </Text>
      <SavedSearchesCarousel savedSearches={savedSearches} />
    </View>
  );
}

function SearchLocationsSavedSearchesSkeleton() {
  return (
    <View
      testID="search-locations-saved-searches-skeleton"
      role="progressbar"
      aria-label="Loading saved searches"
      style={styles.block}
    >
      <Skeleton width="40%" height={sizes.M200} style={[styles.inset, styles.headingBar]} />
      <Row gap="S200" paddingHorizontal="S400">
        <Skeleton width={sizes.XL300} height={sizes.L500} style={styles.card} />
        <Skeleton width={sizes.XL300} height={sizes.L500} style={styles.card} />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create(({ radii, space }) => ({
  // The row runs off a phone's edge, and ends with the column that a tablet has in its middle.
  block: { gap: space.S300, marginVertical: space.S200, overflow: 'hidden' },
  inset: { marginHorizontal: space.S400 },
  headingBar: { borderRadius: radii[300] },
  card: { borderRadius: radii[500] },
}));
