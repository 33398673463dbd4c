export { ListingAdditionalNtsInfoScreen } from './listing-additional-nts-info-screen';
