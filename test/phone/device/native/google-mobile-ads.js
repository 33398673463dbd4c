// Google's ads: every request is answered with one that holds a headline. Left out: pictures, clicks and consent.
module.exports = () => {
  const ad = {
    adId: '1',
    responseId: '1',
    responseInfo: null,
    mediaContent: null,
    availableAssetNames: ['Headline'],
    assets: { Headline: { type: 'text', text: 'An ad' } },
  };
  return {
    modules: {
      RNGoogleMobileAdsModule: { initialize: async () => [] },
      RNGoogleMobileAdsNativeModule: {
        loadCustomNative: async (unit, { customFormatIds }) => ({
          ...ad,
          customFormatId: customFormatIds[0],
        }),
      },
    },
  };
};
