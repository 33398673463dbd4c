/*
 * Describes the cards of the feed as a union told apart by `type`. `CardFields` maps a card's type
 * to its own fields, and `NewsfeedCardModel` adds the shared `type` and `publishDate`, so a new
 * entry in the map extends `CardType` and the union together.
 */
import type { RichTextNode } from '@/services/content';

export type DemandPoint = { count: number; date: string; similarListingsCount: number };

type NearbyListing = {
  listingId: string;
  imageUris: readonly string[];
  priceLabel: string;
  address: string;
  bedrooms: number;
  bathrooms: number;
  livingRooms: number;
  propertyType?: string | null;
  agentLogoUri?: string;
};

type CardFields = {
  new_listing: NearbyListing;
  recently_sold: NearbyListing & { lifeCycleStatus: string };
  buyer_demand: {
    searchCount: number;
    searchPercentageChange: number;
    similarHomesCount: number;
    similarHomesPercentageChange: number;
    /** Oldest first. */
    monthlyImpressions: DemandPoint[];
  };
  market_activity: {
    title: string;
    /** Holds `percentage` once. */
    bodyText: string;
    percentage: string;
    isIncrease: boolean;
  };
  /**
   * `showPercentageChange` is false when the price is the owner's own estimate, since the
   * percentage compares the reported ones.
   */
  valuation_change: { currentPrice: number; percentageChange: number; showPercentageChange: boolean };
  market_report: { areaName: string; /** Rows of text runs. */ insights: RichTextNode[][] };
  mortgage_expiry: { mortgageEndDate: string; hasEnded: boolean };
};

export type CardType = keyof CardFields;

/** One card of the feed; given a type, a card of that type. */
export type NewsfeedCardModel<Type extends CardType = CardType> = {
  /**
   * Indexing the mapped type by `Type` gives the union: `'new_listing'` yields one member, the
   * default yields them all.
   */
  [Each in Type]: { type: Each; publishDate: string } & CardFields[Each];
}[Type];
