export { NativeAdSlot } from './native-ad-slot';
export { PartnerBanner } from './partner-banner';
