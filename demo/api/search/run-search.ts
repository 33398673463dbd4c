import { distanceKm } from '../../world/geometry';
import { isAdvertised, LISTINGS, type Listing } from '../../world/listings';
import { readFilters } from './filters';
import { matchIdealFeatures } from './ideal-features';
import { readSearchArea, type SearchArea } from './search-area';
import { malformed, parseSearchPath, readAll, readNumber } from './search-path';
import { sortListings } from './sort-orders';

export type Search = ReturnType<typeof runSearch>;

/** Counts regular and featured listings together. */
const PAGE_SIZE = 26;
/** The map asks for one page only and pins all of it. */
const MAP_PAGE_SIZE = 300;
const MOST_EXTENDED = 7;
const EXTENDED_REACH_KM = 8;

const ADVERTISED = LISTINGS.filter(isAdvertised);

/** Each page has one featured listing at most; any others take their usual place. */
function cutPage(matches: Listing[], page: number, size: number, hasFeaturedSlot: boolean) {
  // A last page with a single home gets no featured slot.
  const slots = hasFeaturedSlot ? Math.ceil((matches.length - 1) / size) : 0;
  const allFeatured = matches.filter(({ promotion }) => promotion === 'featured').slice(0, slots);
  const featured = allFeatured.slice(page - 1, page);
  // Each page before this one gave a place to a featured listing, as long as there were any.
  const featuredBefore = Math.min(page - 1, allFeatured.length);
  const start = (page - 1) * size - featuredBefore;
  const regular = matches
    .filter((listing) => !allFeatured.includes(listing))
    .slice(start, start + size - featured.length);
  return { regular, featured };
}

/** A village often has nothing on the market, so its search looks a few miles further. */
function widen(candidates: Listing[], { geoType, centre }: SearchArea): Listing[] {
  if (geoType !== 'village') return [];
  const km = ({ street }: Listing) => distanceKm(street.centre, centre);
  return candidates
    .filter((listing) => km(listing) <= EXTENDED_REACH_KM)
    .sort((a, b) => km(a) - km(b))
    .slice(0, MOST_EXTENDED);
}

/** Throws a GraphQL error for a malformed path or an unknown place. `matches` holds all pages, in order. */
export function runSearch(pathText: string, { isTyped = false } = {}) {
  const path = parseSearchPath(pathText);
  const { query } = path;
  const page = readNumber(query, 'pn') ?? 1;
  if (!Number.isInteger(page) || page < 1) throw malformed('"pn" must be a whole number from 1.');

  const askedSize = readNumber(query, 'page_size');
  if (askedSize !== undefined && (!Number.isInteger(askedSize) || askedSize < 1)) {
    throw malformed('"page_size" must be a whole number from 1.');
  }

  const candidates = ADVERTISED.filter(readFilters(path));
  const area = readSearchArea(path, isTyped);
  const order = query.get('results_sort') || 'recommended';
  const sorted = sortListings(candidates.filter(area.contains), order);
  const idealMatches = matchIdealFeatures(sorted, readAll(query, 'semantic_keywords'));

  const isByMatch = order === 'sort_semantic';
  const isMap = query.get('view_type') === 'map';
  const matches = isByMatch ? [...new Set([...idealMatches.keys(), ...sorted])] : sorted;
  const size = askedSize ?? (isMap ? MAP_PAGE_SIZE : PAGE_SIZE);
  const hasFeaturedSlot = !isMap && !isByMatch && askedSize === undefined;

  return {
    path,
    area,
    order,
    page,
    matches,
    idealMatches,
    ...cutPage(matches, page, size, hasFeaturedSlot),
    extended: matches.length === 0 && page === 1 ? widen(candidates, area) : [],
  };
}
