import { memo, useCallback } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { TabScrollView } from '@/design-system/collapsible-tabs';
import { Icon } from '@/design-system/icon';
import { Column } from '@/design-system/layout';
import { LoadFailed } from '@/design-system/load-failed';
import { Pressable } from '@/design-system/pressable';
import { Container } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';
import { getLastUpdate } from '@/features/listing/model';
import type { MyHomeProperty } from '@/features/property/vocabulary';
import { SCREEN, useAppNavigation } from '@/navigation';

import { Heading } from '../components/heading';
import { MarketStatsCarousel } from './components/key-takeaways';
import { MarketActivityMap } from './components/market-activity-map';
import { MarketStatsContainer } from './market-stats/market-stats-container';
import { useLocalArea } from './use-local-area';

/** Memoised, since it stays mounted while another tab is open. */
export const LocalAreaScene = memo(function LocalAreaScene({ property }: { property: MyHomeProperty }) {
  const navigation = useAppNavigation();
  const { area, loading, error, refetch } = useLocalArea(property.address?.outcode);
  const takeaways = area?.insights?.keyTakeaways;

  const navigateToLocalMarketActivity = useCallback(
    () => navigation.navigate(SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP, { uprn: property.uprn }),
    [navigation, property.uprn],
  );

  return (
    <TabScrollView testID="local-area-scene">
      <Container stretch={false} style={styles.sections}>
        <Column gap="S400">
          <Heading title="Market stats" subtitle={getLastUpdate(takeaways?.publishedDate)}>
            <Pressable
              role="button"
              accessibilityHint="Navigate to the local market screen"
              hitSlop={sizes.XS400}
              onPress={() => navigation.navigate(SCREEN.LOCAL_MARKET_STATS, { insights: area, property })}
              style={styles.readMore}
            >
              <Text fontGroup="fork" fontFamily="bodySemiBold">
                Read more
              </Text>
              <Icon name="chevronRight" size={sizes.iconSizeSmall} />
            </Pressable>
          </Heading>
          {error && !loading && !area ? (
            <LoadFailed message="We couldn’t load your local market report." onRetry={refetch} />
          ) : (
            <MarketStatsCarousel body={takeaways?.body} loading={loading} />
          )}
        </Column>
        <Column gap="S400">
          <Heading
            title="Market activity"
            subtitle="Review homes for sale and recently sold in your local area."
          />
          <View style={styles.map}>
            <MarketActivityMap property={property} onPress={navigateToLocalMarketActivity} />
          </View>
        </Column>
        <Column paddingHorizontal="S400">
          <MarketStatsContainer
            property={property}
            navigateToLocalMarketActivity={navigateToLocalMarketActivity}
          />
        </Column>
      </Container>
    </TabScrollView>
  );
});

const styles = StyleSheet.create(({ radii, space }) => ({
  sections: { gap: space.M100, paddingVertical: space.S400 },
  map: { marginHorizontal: space.S400, borderRadius: radii[400], overflow: 'hidden' },
  readMore: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.S100,
    paddingVertical: space.S200,
  },
}));
