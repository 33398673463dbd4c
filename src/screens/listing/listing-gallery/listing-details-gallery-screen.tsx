import { useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { useHeader } from '@/design-system/header';
import { Image } from '@/design-system/image';
import { Screen } from '@/design-system/screen';
import { Tabs } from '@/design-system/tabs';
import { CustomMapView } from '@/features/common/map';
import { StreetviewPanorama } from '@/features/common/street-view';
import { ListingLeadCTA } from '@/features/listing/lead-buttons';
import type { GalleryTab, SCREEN, ScreenProps } from '@/navigation';
import { trackEvent, useAnalytics } from '@/services/analytics';
import { logger } from '@/utils/logger';

import { FloorPlanFiles } from '../floor-plan-files';
import { FloorPlanPager } from './components/floor-plan-pager';
import { PhotoList } from './components/photo-list';
import { getGalleryTabs, TAB_EVENTS, type GalleryRoute } from './gallery-tabs';

const LISTING_DETAILS_GALLERY_SCREEN_TEST_ID = {
  screen: 'listing-details-gallery-screen',
  images: 'listing-details-gallery-screen-images-tab',
  floorPlans: 'listing-details-gallery-screen-floorplans-tab',
  map: 'listing-details-gallery-screen-map-tab',
  streetView: 'listing-details-gallery-screen-streetView-tab',
  leadCTA: 'listing-details-gallery-screen-lead-cta',
} as const;

const activity = 'listing_details';

export function ListingDetailsGalleryScreen({ route }: ScreenProps<typeof SCREEN.LISTING_DETAILS_GALLERY>) {
  const { listingDetails, initialTab, hideCTA } = route.params;
  const { listingId, title } = listingDetails;
  const tabs = useMemo(() => getGalleryTabs(listingDetails), [listingDetails]);
  const initialIndex = Math.max(
    tabs.findIndex(({ key }) => key === initialTab),
    0,
  );
  const [shownTab, setShownTab] = useState(tabs[initialIndex]?.key);

  useHeader({ title: title ?? undefined }, [title]);
  useEffect(() => logger.info('Listing gallery viewed: ', { listingId }), [listingId]);
  useAnalytics({
    eventName: 'Viewed Page',
    taxonomy: { screen: 'listingDetailsGalleryPage', activity },
    ready: Boolean(listingId),
  });

  function handleTabPress(tab: GalleryTab) {
    const { eventName, screen } = TAB_EVENTS[tab];
    trackEvent({ eventName, taxonomy: { screen, activity } });
    setShownTab(tab);
  }

  return (
    <Screen testID={LISTING_DETAILS_GALLERY_SCREEN_TEST_ID.screen}>
      {tabs.length > 0 ? (
        <Tabs
          routes={tabs}
          initialTabIndex={initialIndex}
          swipeEnabled={false}
          lazy
          renderScene={({ route: tab }) => renderTab(tab, tab.key === shownTab)}
          onTabPress={({ route: tab }) => handleTabPress(tab.key)}
        />
      ) : (
        <Image
          name="imagePlaceHolder"
          contentFit="contain"
          accessibilityLabel="No images available"
          style={styles.placeholder}
        />
      )}
      {!hideCTA && (
        <ListingLeadCTA testID={LISTING_DETAILS_GALLERY_SCREEN_TEST_ID.leadCTA} listing={listingDetails} />
      )}
    </Screen>
  );
}

function renderTab(tab: GalleryRoute, isShown: boolean) {
  const testIds = LISTING_DETAILS_GALLERY_SCREEN_TEST_ID;

  switch (tab.key) {
    case 'Images':
      return <PhotoList testID={testIds.images} photos={tab.photos} />;
    case 'Floor plans':
      return tab.floorPlans.type === 'pdf' ? (
        <FloorPlanFiles testID={testIds.floorPlans} files={tab.floorPlans.uris} />
      ) : (
        <FloorPlanPager testID={testIds.floorPlans} uris={tab.floorPlans.uris} isShown={isShown} />
      );
    case 'Map':
      return <CustomMapView testID={testIds.map} coordinates={tab.coordinates} />;
    case 'Street view':
      return <StreetviewPanorama testID={testIds.streetView} coordinates={tab.coordinates} />;
  }
}

const styles = StyleSheet.create({
  placeholder: { flex: 1 },
});
