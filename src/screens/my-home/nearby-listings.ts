import type { ListingBandFragment } from '@/graphql';
import { compact } from '@/utils/list';

type Bands<Listing> = Record<'priceBandLow' | 'priceBandMedium' | 'priceBandHigh', readonly Listing[] | null>;

/** The listings around a home, from the cheapest band to the dearest. */
export function joinPriceBands<Listing>(bands: Bands<Listing> | null | undefined): Listing[] {
  return [bands?.priceBandLow, bands?.priceBandMedium, bands?.priceBandHigh].flatMap((band) => compact(band));
}

export function getPhotoNames({ content }: Pick<ListingBandFragment, 'content'>): string[] {
  const names: string[] = [];
  for (const { type, filename } of compact(content)) {
    if (type === 'property_image' && filename) names.push(filename);
  }
  return names;
}
