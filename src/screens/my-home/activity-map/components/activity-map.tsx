import { useCallback, useMemo, useRef, useState } from 'react';

import { BrowsingMap, MapMarker } from '@/features/common/map';
import type { MapHandle } from '@/platform/ui/map';
import { trackEvent } from '@/services/analytics';
import type { Coordinates } from '@/utils/coordinates';

import { MY_HOME_LOCAL_ACTIVITY_MAP_SCREEN_TAXONOMY } from '../analytics';
import {
  calculateInitialDeltas,
  getCoordinateKey,
  groupLocationsByCoordinates,
  type MapLocation,
} from '../locations';
import { LocationList } from './location-list';
import { SpotPin } from './spot-pin';
import { SelectedCards } from './selected-cards';

const HOME_PIN_ZINDEX = 1000;

type Props = {
  centre: Coordinates;
  home: Coordinates | undefined;
  /** Nearest first. */
  locations: readonly MapLocation[];
};

/** A pin for each spot, and below them the list of all homes or the cards of the spot that was pressed. */
export function ActivityMap({ centre, home, locations }: Props) {
  const map = useRef<MapHandle>(null);
  const groups = useMemo(() => groupLocationsByCoordinates(locations), [locations]);
  const [visited, setVisited] = useState<ReadonlySet<string>>(new Set());
  const [selectedKey, setSelectedKey] = useState<string>();
  const selected = selectedKey ? groups.get(selectedKey) : undefined;
  if (selectedKey && !selected) setSelectedKey(undefined);

  const select = useCallback((location: MapLocation) => {
    const key = getCoordinateKey(location);
    trackEvent({ eventName: 'Map Marker Press', taxonomy: MY_HOME_LOCAL_ACTIVITY_MAP_SCREEN_TAXONOMY });
    setSelectedKey(key);
    setVisited((keys) => new Set([...keys, key]));
    map.current?.moveTo(location.coordinates);
  }, []);
  const deselect = () => setSelectedKey(undefined);

  return (
    <>
      <BrowsingMap
        ref={map}
        testID="my-home-local-activity-map-view"
        initialRegion={{ ...centre, ...calculateInitialDeltas(locations) }}
        advice="You can still see these homes in the list."
        showsUserLocation
        onGestureStart={deselect}
        onPress={deselect}
        onDoublePress={deselect}
      >
        {[...groups].map(([key, group]) => (
          <SpotPin
            key={key}
            group={group}
            isSelected={key === selectedKey}
            isVisited={visited.has(key)}
            onPress={select}
          />
        ))}
        {home && (
          <MapMarker
            testID="home-pin"
            coordinates={home}
            iconName="pinHomeCombined"
            zIndex={HOME_PIN_ZINDEX}
          />
        )}
      </BrowsingMap>
      {selected ? (
        <SelectedCards key={selectedKey} locations={selected} />
      ) : (
        <LocationList locations={locations} />
      )}
    </>
  );
}
