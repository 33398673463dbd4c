export {
  formatKnownPrice,
  getLastSale,
  getListingImages,
  getShownAttributes,
  type PropertyCardModel,
} from './property-card-model';
