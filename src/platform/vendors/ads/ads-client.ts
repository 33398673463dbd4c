import { ADS_APP_ID } from '@/config';
import { leaveApp } from '@/platform/system/leave-app';

import { getLibrary } from './library';
import type { AdsClient } from './types';

export const adsClient: AdsClient = {
  isEnabled: () => Boolean(ADS_APP_ID),
  async loadNativeAd({ adUnitId, isPersonalised, targeting, customTemplateIds }) {
    const { customTargeting, publisherProvidedID } = targeting;
    const ad = await getLibrary().CustomNativeAd.createForAdRequest(adUnitId, {
      customFormatIds: customTemplateIds,
      customTargeting,
      requestNonPersonalizedAdsOnly: !isPersonalised,
      ...(publisherProvidedID && { publisherProvidedId: publisherProvidedID }),
      // By default the library counts a click and opens nothing.
      clickHandling: 'sdk',
    });
    return {
      adId: ad.adId,
      templateID: ad.customFormatId,
      getText: (assetKey) => ad.getText(assetKey) ?? undefined,
      getImageURL: (assetKey) => ad.getImage(assetKey)?.url,
      recordImpression: () => ad.recordImpression(),
      performClick: (assetKey) => leaveApp(() => ad.performClick(assetKey)),
      release: () => ad.destroy(),
    };
  },
  openDebugMenu: (adUnitId) => getLibrary().MobileAds().openDebugMenu(adUnitId),
};
