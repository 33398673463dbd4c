/*
 * Turns the query of a search path into one yes-or-no test for a listing. The builders for ranges,
 * choices and dates read their parameters and return lists in which false stands for a filter that
 * was not asked for. readFilters drops those, adds the keyword test and joins the rest, so a
 * listing has to pass all of them. The query is read once, when readFilters is called, so a bad
 * value is refused before any listing is looked at.
 */
import { daysAgo, daysAhead } from '../../world/clock';
import { reductionOf, type Feature, type HomeType, type Listing } from '../../world/listings';
import { matchesKeywords } from './keywords';
import {
  malformed,
  readAll,
  readChoice,
  readChoices,
  readFlag,
  readNumber,
  type SearchPath,
} from './search-path';
import { hasSmartTag } from './smart-tags';

type Test = (listing: Listing) => boolean;

/**
 * One choice may cover several types, so the values are lists: "detached" finds cottages as well.
 */
const HOME_TYPES: Record<string, HomeType[]> = {
  detached: ['detached', 'cottage'],
  semi_detached: ['semi_detached'],
  terraced: ['terraced'],
  flats: ['flat'],
  farms_land: ['land'],
  bungalow: ['bungalow'],
  park_home: ['park_home'],
};
const MUST_HAVES: Record<string, Feature> = {
  has_garden: 'garden',
  has_parking_garage: 'parking',
  has_balcony_terrace: 'balcony',
  has_ev_charging: 'evCharger',
  has_fireplace: 'fireplace',
  has_wood_floors: 'woodFloors',
};
const TENURES = { freehold: 'freehold', leasehold: 'leasehold', share_of_freehold: 'share_of_freehold' };
/**
 * The undefined value makes "any" a valid choice that leaves no test behind, just like a missing
 * parameter.
 */
const FURNISHINGS = {
  any: undefined,
  furnished: 'furnished',
  part_furnished: 'part_furnished',
  unfurnished: 'unfurnished',
};
const NEW_HOMES = { include: undefined, exclude: false, only: true };
const ADDED_DAYS = { '24_hours': 1, '3_days': 3, '7_days': 7, '14_days': 14, '30_days': 30 };
const AVAILABLE_DAYS = { now: 0, '1months': 31, '3months': 92, '6months': 183, '12months': 365 };
/**
 * A monthly rent is divided by this number: 1950 a month is 1950 / (52 / 12) = 450 a week.
 */
const PAYMENTS_A_MONTH = { per_month: 1, per_week: 52 / 12 };

/** "true" asks for only these homes and "false" for none of them. */
const THREE_WAY: Record<string, Test> = {
  is_auction: (listing) => listing.isAuction,
  is_shared_ownership: (listing) => listing.isSharedOwnership,
  is_retirement_home: (listing) => listing.isRetirementHome,
  is_student_accommodation: (listing) => listing.letting?.isForStudents === true,
  is_shared_accommodation: (listing) => listing.letting?.isHouseShare === true,
};

/** "true" asks for only these homes and "false" does not care. */
const SWITCHES: Record<string, Test> = {
  chain_free: (listing) => listing.isChainFree,
  reduced_price_only: (listing) => reductionOf(listing) !== null,
  is_development: (listing) => listing.isNewHome,
  pets_allowed: (listing) => listing.letting?.allowsPets === true,
  bills_included: (listing) => listing.letting?.includesBills === true,
};

/**
 * Both limits are inclusive. Without either there is no test at all, because a test would drop the
 * listings whose measure is null.
 */
function within(
  min: number | undefined,
  max: number | undefined,
  measure: (listing: Listing) => number | null,
): Test | false {
  if (min === undefined && max === undefined) return false;
  return (listing) => {
    const value = measure(listing);
    // With ?? a limit of 0 still counts, so beds_max=0 finds only homes without bedrooms.
    return value !== null && value >= (min ?? 0) && value <= (max ?? Infinity);
  };
}

/** A period, or the moment at which a saved search was last looked at. */
function readAddedSince(query: URLSearchParams): Date | undefined {
  const text = query.get('added') ?? '';
  // Four digits and a hyphen mark a date. Periods such as "14_days" do not match and go on to
  // readChoice.
  if (/^\d{4}-/.test(text)) {
    const date = new Date(text);
    // An invalid date does not throw by itself. Comparing with it is never true, so it would
    // silently empty the results.
    if (Number.isNaN(date.getTime())) throw malformed('"added" is not a date.');
    return date;
  }
  const days = readChoice(query, 'added', ADDED_DAYS);
  return days === undefined ? undefined : daysAgo(days);
}

/**
 * A price_max of 0 means no upper limit, unlike beds_max=0. Only rents are converted to the asked
 * frequency, and they are rounded before the comparison.
 */
function rangeTests(query: URLSearchParams): (Test | false)[] {
  const number = (key: string) => readNumber(query, key);
  const payments = readChoice(query, 'price_frequency', PAYMENTS_A_MONTH) ?? 1;
  return [
    // Land has no bedrooms, but is no studio.
    within(number('beds_min'), number('beds_max'), ({ type, bedrooms }) =>
      type === 'land' ? null : bedrooms,
    ),
    within(number('baths_min'), number('baths_max'), ({ bathrooms }) => bathrooms),
    within(number('price_min'), number('price_max') || undefined, ({ price, letting }) =>
      letting ? Math.round(price / payments) : price,
    ),
    within(number('size_sqft'), undefined, ({ sizeSqft }) => sizeSqft),
  ];
}

/**
 * Types, tenures and incentives need one hit among the chosen values, while features and smart
 * tags need all of them. The length checks matter for the first group: an empty list has no hit
 * and would reject every listing. An empty list passes "every", so the second group needs no
 * check.
 */
function choiceTests(query: URLSearchParams): (Test | false)[] {
  const types = readChoices(query, 'property_sub_type', HOME_TYPES).flat();
  const tenures = readChoices(query, 'tenure', TENURES);
  const mustHaves = readChoices(query, 'feature', MUST_HAVES);
  const smartTags = readAll(query, 'smart_tags');
  const incentives = [...readAll(query, 'incentive'), ...readAll(query, 'buyer_incentive')];
  const furnishing = readChoice(query, 'furnished_state', FURNISHINGS);
  const isNewHome = readChoice(query, 'new_homes', NEW_HOMES);
  return [
    types.length > 0 && ((listing) => types.includes(listing.type)),
    tenures.length > 0 && ((listing) => tenures.includes(listing.tenure)),
    incentives.length > 0 && ((listing) => incentives.some((key) => listing.incentives.includes(key))),
    furnishing !== undefined && ((listing) => listing.letting?.furnishing === furnishing),
    isNewHome !== undefined && ((listing) => listing.isNewHome === isNewHome),
    (listing) => mustHaves.every((feature) => listing.features.includes(feature)),
    (listing) => smartTags.every((key) => hasSmartTag(listing, key)),
    ...Object.entries(SWITCHES).map(([key, test]) => readFlag(query, key) === true && test),
    ...Object.entries(THREE_WAY).map(([key, test]): Test | false => {
      // Here false is an answer too, so only undefined skips the test. A home without a letting
      // counts as false, so is_student_accommodation=false keeps it.
      const wanted = readFlag(query, key);
      return wanted !== undefined && ((listing) => test(listing) === wanted);
    }),
  ];
}

function dateTests(query: URLSearchParams): (Test | false)[] {
  const since = readAddedSince(query);
  const days = readChoice(query, 'available_from', AVAILABLE_DAYS);
  // Among reduced homes "added" means the day of the reduction, however long they have been listed.
  const goesByReduction = readFlag(query, 'reduced_price_only') === true;
  // A home without a reduction falls back to the day it was published.
  const dateOf = (listing: Listing) => {
    const reduction = goesByReduction ? reductionOf(listing) : null;
    return reduction?.date ?? listing.publishedAt;
  };
  // Compared with undefined because "now" is 0 days, which still has to filter.
  return [
    since !== undefined && ((listing) => dateOf(listing) >= since),
    days !== undefined && (({ letting }) => letting !== null && letting.availableFrom <= daysAhead(days)),
  ];
}

/** Everything that a path asks of a listing, apart from where it is. Unknown keys are passed over. */
export function readFilters({ section, query }: SearchPath): Test {
  // The section decides which parameter counts, so include_sold has no effect among homes to rent.
  const includesTaken = readFlag(query, section === 'to-rent' ? 'include_rented' : 'include_sold') === true;
  const tests = [
    ...rangeTests(query),
    ...choiceTests(query),
    ...dateTests(query),
    matchesKeywords(query.get('keywords') ?? ''),
  ].filter((test) => test !== false);

  return (listing) =>
    listing.section === section &&
    (includesTaken || listing.status === 'available') &&
    tests.every((test) => test(listing));
}
