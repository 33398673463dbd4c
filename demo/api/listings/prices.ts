/*
 * Works out how a listing's price, its other units and its past changes are worded and numbered.
 * publicPrice gives the amount and priceLabel the text, and both look for the 'poa' qualifier
 * before anything else. presentPricing describes the price today, while presentPriceHistory covers
 * the first price, each change since and the last recorded sale of the home.
 */
import { isoDate, yearsAgo } from '../../world/clock';
import type { Listing, PriceChange } from '../../world/listings';
import { pounds } from '../../world/money';
import { findHome } from '../../world/sold-homes';

const QUALIFIER_LABELS = {
  guide_price: 'Guide price',
  offers_over: 'Offers over',
  offers_in_region_of: 'Offers in region of',
  from: 'From',
  poa: 'POA',
};
/**
 * The test is strict, so a change of exactly this size is not minor.
 */
const MINOR_CHANGE_PERCENT = 2;

/**
 * Three significant digits in all, not three decimals: 1.25 stays 1.25 and 472.4 becomes 472.
 */
const upToThreeDigits = new Intl.NumberFormat('en-GB', { maximumSignificantDigits: 3 });

/**
 * Goes by the year, not by four weeks to a month: 1,950 a month is 23,400 a year, or 450 a week.
 */
export const weeklyRent = (monthlyRent: number) => Math.round((monthlyRent * 12) / 52);

/** Null when the price is on application. */
export const publicPrice = ({ price, priceQualifier }: Listing) => (priceQualifier === 'poa' ? null : price);

export const qualifierLabel = ({ priceQualifier }: Listing) =>
  priceQualifier && QUALIFIER_LABELS[priceQualifier];

/**
 * A past amount can be passed in, but the qualifier and the rent suffix are those the listing has
 * now. An undefined amount falls back to the current price.
 */
export function priceLabel(listing: Listing, amount = listing.price): string {
  if (listing.priceQualifier === 'poa') return 'POA';
  return listing.letting ? `${pounds(amount)} pcm` : pounds(amount);
}

/** Short enough for a map pin: "£475k", "£1.25m", "£1,950". */
export function shortPriceLabel({ price, priceQualifier, letting }: Listing): string {
  if (priceQualifier === 'poa') return 'POA';
  // Rents are written in full, as rounding to thousands would lose too much.
  if (letting) return pounds(price);
  return price < 1e6
    ? `£${upToThreeDigits.format(price / 1e3)}k`
    : `£${upToThreeDigits.format(price / 1e6)}m`;
}

function alternatePrice(amount: number, suffix: string) {
  return {
    label: pounds(amount) + suffix,
    valueLabel: pounds(amount),
    internalValue: amount,
    currencyCode: 'GBP',
  };
}

export function presentPricing(listing: Listing) {
  const { letting, sizeSqft } = listing;
  const price = publicPrice(listing);
  // The price per square foot needs a public price, a size and a sale: 475,000 for 950 sq. ft
  // gives 500. The weekly figure is there for lettings only.
  return {
    label: priceLabel(listing),
    valueLabel: price ? pounds(price) : 'POA',
    internalValue: price,
    currencyCode: 'GBP',
    isAuction: listing.isAuction,
    qualifier: listing.priceQualifier,
    priceQualifierLabel: qualifierLabel(listing),
    rentFrequencyLabel: letting && 'pcm',
    pricePerFloorAreaUnit:
      price && sizeSqft && !letting
        ? { ...alternatePrice(Math.round(price / sizeSqft), '/sq. ft'), unitsLabel: 'sq. ft' }
        : null,
    alternateRentFrequencyPrice: letting && {
      ...alternatePrice(weeklyRent(listing.price), ' pw'),
      rentFrequencyLabel: 'pw',
    },
  };
}

function presentPriceChange(listing: Listing, { date, from, to }: PriceChange) {
  // Kept unrounded for the minor test, and rounded to one decimal just for the label. From 300,000
  // to 295,000 is 1.67 percent: the label says 1.7 and the change is minor.
  const percent = Math.abs(to / from - 1) * 100;
  return {
    priceChangeDate: date.toISOString(),
    priceLabel: priceLabel(listing, to),
    priceChangeLabel: pounds(Math.abs(to - from)),
    percentageChangeLabel: String(Math.round(percent * 10) / 10),
    isMinorChange: percent < MINOR_CHANGE_PERCENT,
    isPriceDrop: to < from,
    isPriceIncrease: to > from,
  };
}

function presentLastSale({ uprn }: Listing) {
  // The first sale is taken as the latest, so the sales have to be kept newest first.
  const sale = findHome(uprn ?? '')?.sales[0];
  if (!sale) return null;
  const { date, price } = sale;
  return {
    date: isoDate(date),
    price,
    priceLabel: pounds(price),
    newBuild: false,
    recentlySold: date > yearsAgo(1),
  };
}

export function presentPriceHistory(listing: Listing) {
  // priceChanges is held oldest first: the first entry tells the price at publication, and a
  // listing with no changes uses its current price. The answer lists them newest first, through
  // toReversed, which leaves the listing's own array alone.
  return {
    // A function, so the home is looked up when this is called and not each time a history is
    // built.
    lastSale: () => presentLastSale(listing),
    firstPublished: {
      firstPublishedDate: listing.publishedAt.toISOString(),
      priceLabel: priceLabel(listing, listing.priceChanges[0]?.from),
    },
    priceChanges: listing.priceChanges.toReversed().map((change) => presentPriceChange(listing, change)),
  };
}
