import type { PublicationStatus, SearchResultsListingFragment } from '@/graphql';
import type { Coordinates } from '@/utils/coordinates';

export type RoomCounts = { bedrooms?: number; bathrooms?: number; livingRooms?: number };

export type SemanticKeywordsMatch = Omit<
  NonNullable<SearchResultsListingFragment['semanticKeywordsMatch']>,
  '__typename'
>;

/** One listing as a card draws it, whether it came from a search or from the listing's own record. */
export type ListingItem = {
  type?: 'listing';
  listingId: string;
  title: string;
  address: string;
  /** Full addresses in display order. The main picture may be listed twice. */
  imageUris: readonly string[];
  agent: { logoUri: string; branchId: string; branchName: string; phone: string; isDeveloper: boolean };
  attributes: RoomCounts;
  pricing: {
    /** Not a number when the price text holds no digit, such as "POA". */
    value?: number;
    qualifier: string;
    qualifierLabel: string;
    label: string;
  };
  tags: readonly { label: string }[];
  isExpired: boolean;
  flag?: string | null;
  isFeatured?: boolean;
  featuredType?: string;
  isPremium?: boolean;
  highlights?: readonly string[];
  availableFrom?: string;
  publicationStatus?: PublicationStatus;
  statusSummary?: { label: string };
  priceDropLabel?: string | null;
  /** The price as a map pin shows it. */
  shortPriceTitle?: string;
  lastPublishedDate?: string;
  location?: { coordinates: Coordinates };
  semanticKeywordsMatch?: SemanticKeywordsMatch | null;
  sizeSqft?: number | null;
  sizeSource?: string | null;
  transactionType?: string | null;
};
