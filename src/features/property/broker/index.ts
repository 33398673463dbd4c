export { InPartnershipWithNusk } from './in-partnership-with-nusk';
export { NuskBanner } from './nusk-banner';
