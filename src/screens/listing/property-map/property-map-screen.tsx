import { useHeader } from '@/design-system/header';
import { Screen } from '@/design-system/screen';
import { Tabs } from '@/design-system/tabs';
import { CustomMapView } from '@/features/common/map';
import { StreetviewPanorama } from '@/features/common/street-view';
import type { SCREEN, ScreenProps } from '@/navigation';
import { logger } from '@/utils/logger';

import { trackMapEvent, type MapTab } from './track-map-event';

const TABS: { key: MapTab }[] = [{ key: 'Map' }, { key: 'Street' }, { key: 'Satellite' }];

export function PropertyMapScreen({ route }: ScreenProps<typeof SCREEN.PROPERTY_MAP>) {
  const { coordinates, title, ...subject } = route.params;
  // A listing's address is public, a home's may be the user's own.
  useHeader({ title, isTitleMasked: subject.uprn !== undefined }, [title]);

  function renderTab(tab: MapTab) {
    if (tab === 'Street') return <StreetviewPanorama coordinates={coordinates} />;
    const mapType = tab === 'Satellite' ? 'satellite' : 'standard';
    return <CustomMapView coordinates={coordinates} mapType={mapType} />;
  }

  return (
    <Screen testID="property-map-screen">
      <Tabs
        routes={TABS}
        swipeEnabled={false}
        lazy
        renderScene={({ route: tab }) => renderTab(tab.key)}
        onTabPress={({ route: tab }) => {
          trackMapEvent({ event: { ...subject, tab: tab.key } }).catch(logger.captureException);
        }}
      />
    </Screen>
  );
}
