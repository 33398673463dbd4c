/*
 * Puts a home on the market: price, age, reductions, status, schemes and, for a rental, the
 * letting terms. generateOffer settles the values that others depend on first, taking them from
 * the caller where fixed, and then assembles the offer around them. The asking price starts from
 * the price level of the place and is adjusted for size, type and condition.
 */
import type { Random } from '../../random';
import { daysAhead, hoursAgo, NOW } from '../clock';
import { roundTo } from '../money';
import type { Place } from '../places';
import type { Home, HomeType, Letting, Offer, PriceChange, Section } from './listing';

const TYPE_PREMIUM: Partial<Record<HomeType, number>> = {
  detached: 1.14,
  cottage: 1.08,
  terraced: 0.97,
  flat: 0.88,
};

/**
 * The step is chosen from the unrounded amount: a rent of 1,999 uses steps of 25 and one of 2,000
 * uses 50.
 */
function roundPrice(amount: number, section: Section): number {
  if (section === 'to-rent') return roundTo(amount, amount < 2000 ? 25 : 50);
  return roundTo(amount, amount < 700_000 ? 5000 : 25_000);
}

function askingPrice(random: Random, home: Home, place: Place, section: Section): number {
  // An unknown size counts as 1,000 sq ft. The power of 0.95 makes size pay a little less than in
  // proportion, so twice the area is worth about 1.93 times as much. For a rental, a value of
  // 540,000 becomes 450 + 1,566, or 2,016 a month before rounding.
  const value =
    place.priceLevel *
    ((home.sizeSqft ?? 1000) / 1000) ** 0.95 *
    (TYPE_PREMIUM[home.type] ?? 1) *
    (home.features.includes('needsWork') ? 0.86 : 1) *
    random.between(0.86, 1.2);
  // Rents rise more slowly than values.
  return roundPrice(section === 'to-rent' ? 450 + value * 0.0029 : value, section);
}

function generateReduction(
  random: Random,
  price: number,
  publishedAt: Date,
  section: Section,
): PriceChange[] {
  // Works back from today's price: after a cut of 10%, 500,000 must have been about 555,556 before
  // rounding.
  const from = roundPrice(price / (1 - random.between(0.03, 0.11)), section);
  // Falls in the later half of the time on the market, so a home published 20 days ago was reduced
  // within the last 10.
  const date = new Date(random.between((publishedAt.getTime() + NOW.getTime()) / 2, NOW.getTime()));
  // Rounding can bring the old price down to the present one, and then there is no change to
  // report.
  return from > price ? [{ date, from, to: price }] : [];
}

function generateLetting(random: Random, { bedrooms }: Home): Letting {
  const isHouseShare = bedrooms >= 3 && random.chance(0.3);
  return {
    availableFrom: daysAhead(random.chance(0.35) ? -random.int(1, 20) : random.int(5, 130)),
    furnishing: random.pick(['furnished', 'furnished', 'part_furnished', 'unfurnished', 'unfurnished']),
    allowsPets: random.chance(0.3),
    includesBills: random.chance(isHouseShare ? 0.7 : 0.15),
    isForStudents: random.chance(isHouseShare ? 0.7 : 0.12),
    isHouseShare,
  };
}

function chooseQualifier(random: Random, home: Home, isAuction: boolean): Offer['priceQualifier'] {
  if (isAuction) return 'guide_price';
  if (home.isNewHome) return random.pick(['from', null]);
  return random.pick([null, null, null, 'guide_price', 'guide_price', 'offers_over', 'offers_in_region_of']);
}

export function generateOffer(
  random: Random,
  home: Home,
  place: Place,
  section: Section,
  fixed: Partial<Offer>,
): Offer {
  const isSale = section === 'for-sale';
  const isResale = isSale && !home.isNewHome;
  const price = fixed.price ?? askingPrice(random, home, place, section);
  // From two hours to 60 days, with more of the recent ones, as homes leave the market when they sell.
  const ageHours = 2 + random.next() ** 1.7 * (60 * 24 - 2);
  // A fixed publication date rules out a generated reduction, whose date would be worked out from
  // the generated age instead.
  const isReduced = !fixed.publishedAt && ageHours > 10 * 24 && random.chance(0.3);
  const publishedAt = hoursAgo(ageHours);
  const isAuction =
    fixed.isAuction ?? (isResale && home.features.includes('needsWork') && random.chance(0.5));
  // The fixed value is read here, not just spread at the end, so that the incentives below agree
  // with it.
  const isSharedOwnership = fixed.isSharedOwnership ?? (home.isNewHome && random.chance(0.3));
  // The sample may be empty, so a new home can come without a scheme.
  const schemes = home.isNewHome
    ? random.sample(['own_new_rate_reducer', 'deposit_unlock'], random.int(0, 2))
    : [];

  return {
    price,
    priceQualifier: isSale ? chooseQualifier(random, home, isAuction) : null,
    priceChanges: isReduced ? generateReduction(random, price, publishedAt, section) : [],
    status: 'available',
    publishedAt,
    promotion: random.chance(0.1) ? 'premium' : null,
    appeal: random.between(0, 0.95),
    isChainFree: isResale && random.chance(0.3),
    isAuction,
    isSharedOwnership,
    isRetirementHome: ['flat', 'bungalow'].includes(home.type) && home.bedrooms <= 2 && random.chance(0.12),
    incentives: isSharedOwnership ? [...schemes, 'shared_ownership'] : schemes,
    letting: isSale ? null : generateLetting(random, home),
    ...fixed,
  };
}
