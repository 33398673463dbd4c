export {
  formatKnownPrice,
  getListingImages,
  getShownAttributes,
  type PropertyCardModel,
} from './property-card-model';
