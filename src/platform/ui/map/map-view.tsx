import { useState } from 'react';
import NativeMap, { PROVIDER_GOOGLE } from 'react-native-maps';

import { GOOGLE_MAPS_API_KEY } from '@/config';

import type { MapViewProps } from './types';

const FILL = { position: 'absolute', inset: 0, minWidth: 100, minHeight: 100 } as const;

export function MapView({ isDark, liteMode, onPress, fallback, children, ...props }: MapViewProps) {
  // Markers that are placed before the map has a size are lost.
  const [hasLayout, setHasLayout] = useState(false);

  // Without a key the native view takes the whole app down.
  if (!GOOGLE_MAPS_API_KEY) return fallback;

  return (
    <NativeMap
      // The native view reads its style only when it is made.
      key={String(isDark)}
      {...props}
      provider={PROVIDER_GOOGLE}
      // The lite map has no dark form, and the native view ignores the style once this is given at all.
      liteMode={(liteMode && !isDark) || undefined}
      rotateEnabled={!liteMode}
      pitchEnabled={!liteMode}
      userInterfaceStyle={isDark ? 'dark' : 'light'}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      onLayout={() => setHasLayout(true)}
      onPress={({ nativeEvent }) => nativeEvent.action !== 'marker-press' && onPress?.()}
      style={FILL}
    >
      {hasLayout && children}
    </NativeMap>
  );
}
