/*
 * Turns a listing's photos, floor plans, tours, energy rating and documents into media entries
 * with addresses under the given origin. The picture and pdf helpers both end in media, so each
 * entry they make has the same fields. The listing's floor plan format steers the plans and the
 * energy chart alike.
 */
import { energyChartName } from '../../pictures';
import type { Listing, Picture } from '../../world/listings';
import { documentUrl, pictureUrl } from './addresses';

/**
 * The same address serves as original and url. The filename stays null unless given, which here
 * means for pictures only.
 */
function media(type: string, caption: string | null, address: string, filename: string | null = null) {
  return { __typename: 'Media', type, caption, filename, original: address, url: address };
}

export function presentMedia(listing: Listing, origin: string) {
  const { id, photos, floorPlans, epcRating, hasDocuments } = listing;
  const [front] = photos;

  const picture = (type: string, { name, caption }: Picture) =>
    media(type, caption, pictureUrl(origin, name, 1600, 1200), name);
  const pdf = (type: string, caption: string | null, name: string) =>
    media(type, caption, documentUrl(origin, listing, name));

  // One choice fills either planImages or planFiles and leaves the other empty. It also drops the
  // image of the energy chart, whose PDF is given in both cases.
  const prefersPdf = listing.floorPlanFormat === 'pdf';
  const planImages = prefersPdf ? [] : floorPlans.map((plan) => picture('floor_plan', plan));
  // Files are numbered from one, so two plans become floor-plan-1 and floor-plan-2.
  const planFiles = prefersPdf
    ? floorPlans.map(({ caption }, index) => pdf('floor_plan', caption, `floor-plan-${index + 1}`))
    : [];

  // A tour needs at least two photos, whatever the listing's own flag says. The video depends on
  // the same test, so the two come together or not at all.
  const hasTour = listing.hasTour && photos.length > 1;
  const tours = hasTour ? [media('virtual_tour', 'Virtual tour', `${origin}/tours/${id}/#room-1`)] : [];
  const videos = hasTour ? [media('video', 'Video tour', `${origin}/videos/${id}/`)] : [];

  // Tours and plan images each appear in two places, and both places share the same array.
  return {
    imagePreview: front && { src: pictureUrl(origin, front.name), caption: front.caption },
    numberOfImages: photos.length,
    propertyImage: photos.map((photo) => picture('image', photo)),
    floorPlan: { image: planImages, links: [], pdf: planFiles },
    content: { virtualTour: tours, floorPlan: planImages, audioTour: [] },
    embeddedContent: { videos, tours, links: [] },
    epc: epcRating && {
      image: prefersPdf
        ? null
        : [picture('epc', { name: energyChartName({ rating: epcRating }), caption: 'EPC' })],
      pdf: [pdf('epc', 'EPC', 'epc')],
    },
    additionalLinks: hasDocuments
      ? [
          pdf('brochure', 'Brochure', 'brochure'),
          pdf('hip', null, 'home-report'),
          {
            __typename: 'AdditionalLink',
            label: 'Full particulars',
            href: documentUrl(origin, listing, 'brochure'),
          },
        ]
      : [],
  };
}
