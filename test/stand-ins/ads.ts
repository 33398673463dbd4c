// Reached only by tests that turn ads on with a spy on `adsClient.isEnabled`.
jest.mock('react-native-google-mobile-ads', () => ({
  MobileAds: () => ({ initialize: async () => [], openDebugMenu: () => {} }),
  CustomNativeAd: { createForAdRequest: jest.fn() },
  GAMBannerAd: () => null,
}));
