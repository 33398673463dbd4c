const Nothing = () => null;

// The setting is read in place, so that the bundler drops these from every other build.
export const DEV_TOOLS_LATE = {
  CatalogueScreen: () =>
    process.env.EXPO_PUBLIC_DEMO === '1'
      ? (require('@/dev-tools/catalogue') as typeof import('@/dev-tools/catalogue')).CatalogueScreen
      : Nothing,
  SampleScreen: () =>
    process.env.EXPO_PUBLIC_DEMO === '1'
      ? (require('@/dev-tools/screen-samples') as typeof import('@/dev-tools/screen-samples')).SampleScreen
      : Nothing,
  LongListScreen: () =>
    process.env.EXPO_PUBLIC_DEMO === '1'
      ? (require('@/dev-tools/long-list') as typeof import('@/dev-tools/long-list')).LongListScreen
      : Nothing,
  DesignModeOverlays: () =>
    __DEV__ || process.env.EXPO_PUBLIC_DEMO === '1'
      ? (require('@/dev-tools/inspector') as typeof import('@/dev-tools/inspector')).DesignModeOverlays
      : Nothing,
};
