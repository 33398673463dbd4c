import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { useLatest } from '@/utils/hooks';
import { logger } from '@/utils/logger';

import type { BrowserMap } from './browser-map';
import { BrowserMapContext } from './browser-map-context';
import type { MapViewProps } from './types';

// The z-index keeps the map's own layers, which count up to 1000, below whatever follows it.
const FILL = { position: 'absolute', inset: 0, zIndex: 0 } as const;

export function MapView({
  region: { latitude, longitude, latitudeDelta, longitudeDelta },
  mapType,
  isDark,
  zoomEnabled = true,
  scrollEnabled = true,
  liteMode = false,
  onPress,
  testID,
  fallback,
  children,
}: MapViewProps) {
  const host = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<BrowserMap>();
  const [hasFailed, setHasFailed] = useState(false);
  const latestPress = useLatest(onPress);
  const canZoom = zoomEnabled && !liteMode;
  const canScroll = scrollEnabled && !liteMode;

  useEffect(() => {
    const element = host.current;
    let isWanted = true;
    let made: BrowserMap | undefined;

    import('./browser-map')
      .then(({ createBrowserMap }) => {
        if (!isWanted || !element) return;
        made = createBrowserMap(element, { canZoom, canScroll, onPress: () => latestPress.current?.() });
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
  }, [canZoom, canScroll, latestPress]);

  useEffect(
    () => map?.showRegion({ latitude, longitude, latitudeDelta, longitudeDelta }),
    [map, latitude, longitude, latitudeDelta, longitudeDelta],
  );

  const tiles = mapType === 'satellite' ? mapType : isDark ? 'dark' : 'light';
  useEffect(() => map?.showTiles(tiles), [map, tiles]);

  if (hasFailed) return fallback;

  return (
    <View testID={testID} style={FILL}>
      <div ref={host} role="group" aria-label="Map" style={FILL} />
      {map && <BrowserMapContext value={map}>{children}</BrowserMapContext>}
    </View>
  );
}
