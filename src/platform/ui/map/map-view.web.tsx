import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import type { BrowserMap, mapEngine } from '@/platform/ui/map-engine';
import { useLatest } from '@/utils/hooks';
import { loadLateModule } from '@/utils/late-modules';
import { logger } from '@/utils/logger';

import { BrowserMapContext } from './browser-map-context';
import { Drawings } from './drawings';
import type { MapHandle, MapViewProps } from './types';

declare module '@/utils/late-modules' {
  interface LateModules {
    mapEngine: typeof mapEngine;
  }
}

// The z-index keeps the map's own layers, which count up to 1000, below whatever follows it.
const FILL = { position: 'absolute', inset: 0, zIndex: 0 } as const;

export function MapView({
  region: { latitude, longitude, latitudeDelta, longitudeDelta },
  mapType,
  isDark,
  zoomEnabled = true,
  scrollEnabled = true,
  liteMode = false,
  showsUserLocation = false,
  testID,
  ref,
  fallback,
  children,
  ...events
}: MapViewProps) {
  const host = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<BrowserMap>();
  const [hasFailed, setHasFailed] = useState(false);
  const latestEvents = useLatest(events);
  const canZoom = zoomEnabled && !liteMode;
  const canScroll = scrollEnabled && !liteMode;

  useEffect(() => {
    const element = host.current;
    let isWanted = true;
    let made: BrowserMap | undefined;

    loadLateModule('mapEngine')
      .then((engine) => {
        if (!isWanted || !element) return;
        made = engine?.createBrowserMap(element, {
          canZoom,
          canScroll,
          getEvents: () => latestEvents.current,
        });
        setMap(made);
      })
      .catch((error: unknown) => {
        logger.warning('Could not load the live map', { error });
        setHasFailed(true);
      });

    return () => {
      isWanted = false;
      made?.remove();
      setMap(undefined);
    };
  }, [canZoom, canScroll, latestEvents]);

  useEffect(
    () => map?.jumpTo({ latitude, longitude, latitudeDelta, longitudeDelta }),
    [map, latitude, longitude, latitudeDelta, longitudeDelta],
  );

  const tiles = mapType === 'satellite' ? mapType : isDark ? 'dark' : 'light';
  useEffect(() => map?.showTiles(tiles), [map, tiles]);

  useEffect(() => (showsUserLocation ? map?.showOwnPosition() : undefined), [map, showsUserLocation]);

  useImperativeHandle<MapHandle | null, MapHandle | null>(ref, () => map?.handle ?? null, [map]);

  useEffect(() => {
    if (map) latestEvents.current.onReady?.();
  }, [map, latestEvents]);

  if (hasFailed) return fallback;

  return (
    <View testID={testID} style={FILL}>
      <div ref={host} role="group" aria-label="Map" style={FILL} />
      {map && (
        <BrowserMapContext value={map}>
          <Drawings>{children}</Drawings>
        </BrowserMapContext>
      )}
    </View>
  );
}
