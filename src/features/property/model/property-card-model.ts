import type { HousePricesTrackedPropertiesQuery, PropertiesSearchConnectionFragment } from '@/graphql';
import { formatPrice } from '@/utils/format';
import { compact } from '@/utils/list';

type Edge = NonNullable<NonNullable<PropertiesSearchConnectionFragment['edges']>[number]>;
type Found = NonNullable<Edge['node']>;
type Tracked = HousePricesTrackedPropertiesQuery['user']['trackedProperties']['items'][number]['property'];

/** What the map's search, the tracked list and the full record all know of a property. */
export type PropertyCardModel = Omit<Found, 'history' | 'saleEstimate'> &
  Pick<Tracked, 'saleEstimate'> & {
    history: (NonNullable<Tracked['history']> & Partial<NonNullable<Found['history']>>) | null;
  };

/**
 * The owner's corrections replace the recorded attributes whole: no field falls back. They hold no tenure. Where they have
 * failed, what is recorded may be wrong, and isn't shown.
 */
export function getShownAttributes({ attributes }: Pick<PropertyCardModel, 'attributes'>) {
  const corrected = attributes?.userSubmitted;
  const shown = corrected === null ? attributes : corrected;
  const { bedrooms, bathrooms, livingRooms, propertyType } = shown ?? {};
  return {
    rooms: bedrooms || bathrooms || livingRooms ? { bedrooms, bathrooms, livingRooms } : undefined,
    propertyType,
    tenure: attributes?.tenure,
  };
}

/** Null for a home that was never sold, and undefined while its sales can't be loaded. */
export function getLastSale({ history }: Pick<PropertyCardModel, 'history'>) {
  const sales = history && history.historicSales;
  return sales && (sales[0] ?? null);
}

/** The photos of the first past listing that has any. */
export function getListingImages({ history }: Pick<PropertyCardModel, 'history'>): string[] {
  const listing = history?.historicListings?.find(({ images }) => images?.length);
  return compact(listing?.images)
    .filter(({ __typename }) => __typename === 'HistoricImage')
    .map(({ medium }) => medium);
}

/** A dash stands for a price that is missing, or that no home can have. */
export function formatKnownPrice(price: number | null | undefined): string {
  return price && price > 0 ? formatPrice(price) : '-';
}
