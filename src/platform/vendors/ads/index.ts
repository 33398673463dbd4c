export { adsClient } from './ads-client';
export { FluidBanner } from './fluid-banner';
export type { BannerFailure, LoadedAd, NativeAdRequest } from './types';
