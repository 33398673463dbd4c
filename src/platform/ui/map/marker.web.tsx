import { use, useEffect, useRef, useState, type KeyboardEvent } from 'react';
import { createPortal } from 'react-dom';
import { View } from 'react-native';

import { useLatest } from '@/utils/hooks';

import type { BrowserMarker } from '@/platform/ui/map-engine';
import { BrowserMapContext } from './browser-map-context';
import type { MarkerProps } from './types';

export function Marker({
  coordinates: { latitude, longitude },
  anchor,
  zIndex = 0,
  onPress,
  accessibilityLabel,
  testID,
  children,
}: MarkerProps) {
  const map = use(BrowserMapContext);
  const [element] = useState(() => document.createElement('div'));
  const marker = useRef<BrowserMarker>(undefined);
  const latestPress = useLatest(onPress);

  useEffect(() => {
    marker.current = map?.addMarker(element, { latitude, longitude }, () => latestPress.current?.());
    return marker.current?.remove;
  }, [map, element, latitude, longitude, latestPress]);

  // Apart from the above: a marker that was placed anew would lose the keyboard's focus.
  useEffect(() => marker.current?.setZIndex(zIndex), [map, latitude, longitude, zIndex]);

  // Clicks come through the map, which knows them from the end of a drag.
  function pressByKey(event: KeyboardEvent) {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    onPress?.();
  }

  const button = { role: 'button', tabIndex: 0, 'aria-label': accessibilityLabel, onKeyDown: pressByKey };
  const transform = `translate(${-anchor.x * 100}%, ${-anchor.y * 100}%)`;

  return createPortal(
    <div
      {...(accessibilityLabel && button)}
      style={{ position: 'absolute', width: 'max-content', transform }}
    >
      <View testID={testID}>{children}</View>
    </div>,
    element,
  );
}
