import { use, useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { View } from 'react-native';

import { useLatest } from '@/utils/hooks';

import { BrowserMapContext } from './browser-map-context';
import type { MarkerProps } from './types';

export function Marker({
  coordinates: { latitude, longitude },
  anchor,
  zIndex = 0,
  onPress,
  testID,
  style,
  children,
}: MarkerProps) {
  const map = use(BrowserMapContext);
  const [element] = useState(() => document.createElement('div'));
  const latestPress = useLatest(onPress);

  useEffect(
    () => map?.addMarker(element, { latitude, longitude }, zIndex, () => latestPress.current?.()),
    [map, element, latitude, longitude, zIndex, latestPress],
  );

  const transform = `translate(${-anchor.x * 100}%, ${-anchor.y * 100}%)`;

  return createPortal(
    <div style={{ position: 'absolute', width: 'max-content', transform }}>
      <View testID={testID} style={style}>
        {children}
      </View>
    </div>,
    element,
  );
}
