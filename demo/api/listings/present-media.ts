import type { Listing, Picture } from '../../world/listings';
import { pictureUrl } from './addresses';

/** The demo has no films or PDF files, so tours, videos and documents each open one of the listing's pictures. */
export function presentMedia(listing: Listing, origin: string) {
  const { photos, floorPlans, floorPlanFormat } = listing;
  const [front, room] = photos;

  function media(type: string, { name, caption }: Picture) {
    const address = pictureUrl(origin, name, 1600, 1200);
    return { __typename: 'Media', type, caption, filename: name, original: address, url: address };
  }

  const plans = floorPlans.map((plan) => media('floor_plan', plan));
  const planImages = floorPlanFormat === 'image' ? plans : [];
  const tours = listing.hasTour && room ? [media('virtual_tour', { ...room, caption: 'Virtual tour' })] : [];
  const videos = listing.hasTour && front ? [media('video', { ...front, caption: 'Video tour' })] : [];

  return {
    imagePreview: front && { src: pictureUrl(origin, front.name), caption: front.caption },
    numberOfImages: photos.length,
    propertyImage: photos.map((photo) => media('image', photo)),
    floorPlan: { image: planImages, links: [], pdf: floorPlanFormat === 'pdf' ? plans : [] },
    content: { virtualTour: tours, floorPlan: planImages, audioTour: [] },
    embeddedContent: { videos, tours, links: [] },
    additionalLinks:
      listing.hasDocuments && front
        ? [
            media('brochure', { ...front, caption: 'Brochure' }),
            { ...media('hip', front), caption: null },
            { __typename: 'AdditionalLink', label: 'Full particulars', href: pictureUrl(origin, front.name) },
          ]
        : [],
  };
}
