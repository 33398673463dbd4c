/*
 * Shapes the outcome of runSearch into the response: the searched area as map geometry, the page
 * of listing cards, and a flat record of the search for analytics. presentSearch builds the
 * normalised URL first, because both the response and the analytics record carry it. Nothing here
 * filters or sorts; the order of the listings is taken over as it comes.
 */
import { hashText } from '../../random';
import type { Listing } from '../../world/listings';
import { postalAreaOf, presentCard } from '../listings';
import { toPolygon, toPosition } from '../places';
import type { Search } from './run-search';
import { readAll, readNumber } from './search-path';

/**
 * The bounds are the smallest box around all outlines: west, south, east, north. A travel-time
 * area is a MultiPolygon even when it has a single outline; other areas become one only with
 * several.
 */
function presentGeoData({ area, path }: Search) {
  const polygons = area.outlines.map(toPolygon);
  const longitudes = area.outlines.flat().map(({ longitude }) => longitude);
  const latitudes = area.outlines.flat().map(({ latitude }) => latitude);
  return {
    geoIdentifier: area.identifier,
    label: area.label,
    geoType: area.geoType,
    bounds: [
      Math.min(...longitudes),
      Math.min(...latitudes),
      Math.max(...longitudes),
      Math.max(...latitudes),
    ],
    polygon:
      area.isTravelTime || polygons.length > 1
        ? { type: 'MultiPolygon', coordinates: polygons }
        : { type: 'Polygon', coordinates: polygons[0] },
    polyenc: readAll(path.query, 'polyenc'),
    coordinates: toPosition(area.centre),
    radius: area.radiusMiles,
  };
}

/** The same search, with the place under its own identifier and label. */
function normalisedUrl({ area, path }: Search): string {
  // Works on a copy, because the geo data and the analytics read the same query object and must
  // see it as it was sent.
  const query = new URLSearchParams(path.query);
  query.set('q', area.label);
  return `/${path.section}/property/${area.identifier}/?${query.toString()}`;
}

function presentTaxonomy(search: Search, url: string) {
  const {
    area,
    path: { section, query },
  } = search;
  // A map area has no outcodes, so the first one falls back to an empty text.
  const [outcode = ''] = area.outcodes;
  const wholeNumber = (key: string) => {
    const value = readNumber(query, key);
    // The && passes a missing value on as undefined, where Math.round would make it NaN. A value
    // of 2.5 becomes 3.
    return value && Math.round(value);
  };
  return {
    url,
    areaName: area.label,
    activity: 'listing_search_results',
    brand: 'quarvo',
    countryCode: 'gb',
    countyAreaName: area.place.county,
    currencyCode: 'GBP',
    listingsCategory: 'residential',
    outcode,
    outcodes: area.outcodes,
    page: `/${section}/results/`,
    postalArea: postalAreaOf(outcode),
    radius: String(area.radiusMiles),
    regionName: area.place.region,
    resultsSort: search.order,
    searchGuid: hashText(url).toString(16),
    searchIdentifier: area.identifier,
    section,
    searchLocation: area.label,
    viewType: query.get('view_type') || 'list',
    searchResultsCount: search.regular.length + search.featured.length,
    expandedResultsCount: search.extended.length,
    totalResults: search.matches.length,
    bedsMax: wholeNumber('beds_max'),
    bedsMin: wholeNumber('beds_min'),
    priceMax: wholeNumber('price_max'),
    priceMin: wholeNumber('price_min'),
    semanticKeywords: readAll(query, 'semantic_keywords'),
  };
}

/** A `ListingSearchResult`. */
export function presentSearch(search: Search, origin: string) {
  // The searchGuid is a hash of this URL, so it is derived from the search instead of being drawn
  // anew for each request.
  const url = normalisedUrl(search);
  // Listings outside the ideal matches get undefined here.
  const card = (listing: Listing) => ({
    ...presentCard(listing, origin),
    semanticKeywordsMatch: search.idealMatches.get(listing),
  });

  return {
    geoData: presentGeoData(search),
    pagination: {
      pageNumber: search.page,
      totalResults: search.matches.length,
      totalResultsWasLimited: false,
    },
    normalizedResultsURL: url,
    lsrpAnalyticsTaxonomy: presentTaxonomy(search, url),
    listings: {
      regular: search.regular.map(card),
      featured: search.featured.map((listing) => ({ ...card(listing), featuredType: 'featured' })),
      extended: search.extended.map(card),
    },
  };
}
