/*
 * Picks the listings that the owner and collector accounts start with as favourites or as hidden.
 * Ids become strings here, since accounts key both collections by text, and each call builds a new
 * Map or Set.
 */
import { daysAgo } from '../clock';
import { LISTING_IDS, LISTINGS } from '../listings';

const saved = (entries: [id: number, days: number][]) =>
  new Map(entries.map(([id, days]) => [String(id), daysAgo(days)]));

/** Hidden far from Oxford, so that the searches which people try first stay whole. */
function hidden(count: number): Set<string> {
  const far = LISTINGS.filter(
    ({ place, status }) => ['leeds', 'york'].includes(place.identifier) && status === 'available',
  );
  return new Set(far.slice(0, count).map(({ id }) => String(id)));
}

export const ownerFavourites = () =>
  saved([
    [LISTING_IDS.approximateSize, 1],
    [LISTING_IDS.pdfFloorPlans, 2],
    [LISTING_IDS.sameSpotFirst, 13],
    [LISTING_IDS.rentalAvailableNow, 15],
  ]);

/** One of every state that a saved listing can be in. */
export function collectorFavourites() {
  // A state that no listing is in adds nothing, because the missing id becomes an empty list.
  const goneFromTheMarket = [
    LISTINGS.find(({ status }) => status === 'under-offer'),
    LISTINGS.find(({ status, section }) => status === 'agreed' && section === 'to-rent'),
  ].flatMap((listing) => listing?.id ?? []);
  const ids = [
    LISTING_IDS.withEverything,
    LISTING_IDS.newHomeWithSchemes,
    LISTING_IDS.rentalAvailableSoon,
    LISTING_IDS.withoutPhotos,
    LISTING_IDS.soldSubjectToContract,
    ...goneFromTheMarket,
    LISTING_IDS.expired,
  ];
  // Saved 1, 5, 9 days ago and so on, so the list above runs from newest to oldest.
  return saved(ids.map((id, index) => [id, 1 + index * 4]));
}

export const ownerHidden = () => hidden(1);
/**
 * At most 30: slice takes fewer if fewer listings match.
 */
export const collectorHidden = () => hidden(30);
