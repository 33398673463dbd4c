export { ExperianAd } from './experian-ad';
export { NativeAd } from './native-ad';
export { GamAdSlot, type AdAnalytics, type NativeAdProps } from './types';
export { useAdsDisplay, type AdPlacement } from './use-ads-display';
export { useExperianAdDisplay } from './use-experian-ad-display';
