export const MAP_TEST_IDS = {
  staticMap: 'static-map',
  mapImage: 'static-map-image',
  mapFallbackImage: 'static-map-fallback-image',
  dynamicMap: 'dynamic-map',
  expandButton: 'dynamic-map-expand-button',
  nativeMap: 'dynamic-map-native-map',
  marker: 'dynamic-map-marker',
} as const;
