import { IS_DEMO } from '@/config';
import { showOnDemoPhone } from '@/platform/vendors/demo-phone';
import { reportToDemo } from '@/platform/vendors/demo-services';

import { clickDemoAd, requestDemoAd } from './demo-ad-server';
import type { AdsClient } from './types';

export const adsClient: AdsClient = {
  isEnabled: () => IS_DEMO,
  async loadNativeAd(request) {
    const ad = await requestDemoAd('native', request);
    const { adId, templateID } = ad;
    return {
      adId,
      templateID,
      getText: (assetKey) => ad.texts[assetKey],
      getImageURL: (assetKey) => ad.images[assetKey],
      recordImpression: () => reportToDemo('ads', 'Ad impression', { adId }),
      performClick: (assetKey) => clickDemoAd(ad, assetKey),
      release: () => reportToDemo('ads', 'Ad released', { adId }),
    };
  },
  openDebugMenu: (adUnitId) => showOnDemoPhone('Opening the ad debug options', { adUnitId }),
};
