import { createContext, use } from 'react';

type ListingsContextValue = {
  hideListing: (listingId: string) => void;
  unhideListing: (listingId: string) => void;
  setHideReason: (listingId: string, reason: string) => void;
  getHideReason: (listingId: string) => string | undefined;
  isListingHidden: (listingId: string) => boolean;
};

export const ListingsContext = createContext<ListingsContextValue | undefined>(undefined);

/** Redraws its caller whenever any listing is hidden or shown; the five functions themselves never change. */
export function useListings(): ListingsContextValue {
  const listings = use(ListingsContext);
  if (!listings) throw new Error('useListings must be used within a ListingsProvider');
  return listings;
}
