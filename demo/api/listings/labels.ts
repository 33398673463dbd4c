import { daysAgo } from '../../world/clock';
import { FEATURES, reductionOf, type Furnishing, type Listing, type Tenure } from '../../world/listings';

export const TENURE_LABELS: Record<Tenure, string> = {
  freehold: 'Freehold',
  leasehold: 'Leasehold',
  share_of_freehold: 'Share of freehold',
};

export const FURNISHING_LABELS: Record<Furnishing, string> = {
  furnished: 'Furnished',
  part_furnished: 'Part-furnished',
  unfurnished: 'Unfurnished',
};

export function lifeCycleStatus({ status, letting }: Listing) {
  if (status === 'agreed') return letting ? 'rented' : 'sold';
  if (status === 'under-offer') return letting ? 'rent_under_offer' : 'sale_under_offer';
  return letting ? 'to_rent' : 'for_sale';
}

export const publicationStatus = ({ status }: Listing) => (status === 'expired' ? 'Expired' : 'Live');

export function statusLabel({ status, letting }: Listing): string | null {
  if (status === 'agreed') return letting ? 'Let agreed' : 'Sold subject to contract';
  return status === 'under-offer' ? 'Under offer' : null;
}

/** The one thing that a card says over its photo. */
export function flagOf(listing: Listing): string | null {
  if (listing.status === 'agreed' && !listing.letting) return 'Sold STC';
  if (listing.status !== 'available') return statusLabel(listing);
  if (reductionOf(listing)) return 'Reduced';
  return listing.publishedAt > daysAgo(1) ? 'Just added' : null;
}

export function tagsOf(listing: Listing): string[] {
  const { letting, incentives } = listing;
  return [
    letting ? FURNISHING_LABELS[letting.furnishing] : TENURE_LABELS[listing.tenure],
    listing.isNewHome && 'New home',
    listing.isChainFree && 'Chain free',
    listing.isAuction && 'Auction',
    listing.isRetirementHome && 'Retirement',
    listing.isSharedOwnership && 'Shared ownership',
    incentives.includes('deposit_unlock') && '5% deposit',
    incentives.includes('own_new_rate_reducer') && 'Low mortgage',
    letting?.isHouseShare && 'House share',
    letting?.isForStudents && 'Student friendly',
    letting?.includesBills && 'Bills included',
    letting?.allowsPets && 'Pets allowed',
  ].filter((tag) => typeof tag === 'string');
}

/** Only premium listings have any. */
export function highlightsOf({ promotion, features }: Listing) {
  if (promotion !== 'premium') return [];
  return features
    .slice(-3)
    .map((feature) => ({ label: FEATURES[feature].name, description: FEATURES[feature].sentence }));
}

export function roomCountsOf({ bedrooms, bathrooms, livingRooms }: Listing) {
  return [
    { iconId: 'bed', content: bedrooms },
    { iconId: 'bath', content: bathrooms },
    { iconId: 'chair', content: livingRooms },
  ].filter(({ content }) => content > 0);
}

export function sizeOf({ sizeSqft, isSizeApproximate }: Listing) {
  const sizeSource = isSizeApproximate ? 'floor_plan' : 'structured_data';
  return { sizeSqft, sizeSource: sizeSqft === null ? null : sizeSource };
}
