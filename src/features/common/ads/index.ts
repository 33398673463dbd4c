export { ExperianAd, NEW_EXPERIAN_AD_HEIGHT } from './experian-ad';
export { NativeAd, NativeAdPlaceholder } from './native-ad';
export {
  GamAdSlot,
  type AdAnalytics,
  type AdSlotInputs,
  type ExperianAdProps,
  type NativeAdProps,
} from './types';
export { useAdsDisplay, type AdPlacement } from './use-ads-display';
export { useExperianAdDisplay } from './use-experian-ad-display';
