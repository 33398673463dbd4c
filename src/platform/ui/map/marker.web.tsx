import { use, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { useLatest } from '@/utils/hooks';

import type { BrowserMarker } from '@/platform/ui/map-engine';
import { BrowserMapContext } from './browser-map-context';
import { DrawContext } from './drawings';
import type { MarkerProps } from './types';

/** Renders nothing itself. Its element stands on the map from the start, and is filled once it comes into sight. */
export function Marker({
  coordinates: { latitude, longitude },
  anchor: { x, y },
  look,
  zIndex = 0,
  onPress,
  accessibilityLabel,
  testID,
  children,
}: MarkerProps) {
  const map = use(BrowserMapContext);
  const draw = use(DrawContext);
  const [element] = useState(() => document.createElement('div'));
  const marker = useRef<BrowserMarker>(undefined);
  const [isInSight, setIsInSight] = useState(false);
  const latest = useLatest({ onPress, children });

  useEffect(() => {
    // Beside `transform`, by which the map places it.
    element.style.translate = `${-x * 100}% ${-y * 100}%`;
    if (testID) element.dataset.testid = testID;
    if (!accessibilityLabel) return;
    element.tabIndex = 0;
    element.setAttribute('role', 'button');
    element.setAttribute('aria-label', accessibilityLabel);
  }, [element, x, y, testID, accessibilityLabel]);

  useEffect(() => {
    marker.current = map?.addMarker(
      element,
      { latitude, longitude },
      {
        onPress: (nativeEvent) => latest.current.onPress?.({ nativeEvent }),
        onSight: () => setIsInSight(true),
      },
    );
    return marker.current?.remove;
  }, [map, element, latitude, longitude, latest]);

  // Apart from the above: a marker that was placed anew would lose the keyboard's focus.
  useEffect(() => marker.current?.setZIndex(zIndex), [map, latitude, longitude, zIndex]);

  useLayoutEffect(
    () => (isInSight ? draw(element, look, latest.current.children) : undefined),
    [draw, element, isInSight, look, latest],
  );

  return null;
}
