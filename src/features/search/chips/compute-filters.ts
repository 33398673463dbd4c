import { SEARCH_TYPE } from '@/config';
import { extractNonSchemeKeywords, getChosenSchemes, getSchemeLabel } from '@/features/search/filters';
import {
  formatKeywords,
  getBathroomsLabel,
  getBedroomsLabel,
  getOptionLabel,
  getPriceRange,
  getPropertySubTypeLabel,
  getTravelLabel,
} from '@/features/search/labels';
import { AmplitudeFlag, isFlagOn } from '@/services/flags';
import type { SupportedSmartTag } from '@/state/search';
import {
  FEATURE_OPTIONS,
  FURNISHED_STATE_VALUES,
  PROPERTY_ADDED,
  PROPERTY_AVAILABLE_FROM,
  SHOW_ALL_OPTION,
  TENURE_OPTIONS,
  type ClearableFilterName,
  type FilterEntry,
  type SearchParamsFilters,
} from '@/state/search-filters';

import {
  getNewHomesLabel,
  getRadiusChipLabel,
  getTriStateLabel,
  joinOptionLabels,
  THIS_AREA_ONLY,
} from './chip-labels';

export type FilterName = ClearableFilterName | 'filter' | 'section' | 'location';

export type AppliedFilterChip = {
  filterName: FilterName;
  label: string;
  /** The filter applies to the search's section. */
  isActive: boolean;
  /** The filter holds a value other than its default. */
  isEnabled?: boolean;
};

/** A filter that holds a value whenever `value` is truthy. */
function chip(filterName: FilterName, label: string | undefined, value: unknown, isActive = true) {
  return { filterName, label: label ?? '', isActive, isEnabled: Boolean(value) };
}

/** A filter that holds a value unless its label says otherwise. */
function chipUnless(filterName: FilterName, label: string, defaultLabel: string) {
  return chip(filterName, label, label !== defaultLabel);
}

/** Every filter of a search as a chip, in the order of the bar, whether or not it holds a value. */
export function computeFilters(
  filters: SearchParamsFilters,
  activeSmartTags: readonly SupportedSmartTag[],
  radiusEntry?: FilterEntry<string>,
): AppliedFilterChip[] {
  const {
    added = '',
    availableFrom = '',
    furnishedState,
    newHomes,
    sizeSqft,
    duration,
    transportType,
  } = filters;
  const { reducedPriceOnly, chainFree, petsAllowed, billsIncluded } = filters;
  const toRent = filters.section === SEARCH_TYPE.TO_RENT;
  const forSale = !toRent;

  const radius = radiusEntry ? getRadiusChipLabel(filters.radius, radiusEntry.options ?? []) : THIS_AREA_ONLY;
  const price = getPriceRange(filters.priceMin, filters.priceMax, filters.section);
  const types = getPropertySubTypeLabel(filters.propertySubType?.filter(Boolean));
  const tenure = forSale && joinOptionLabels(TENURE_OPTIONS, filters.tenure);
  const features = joinOptionLabels(FEATURE_OPTIONS, filters.feature);
  const tagOptions = activeSmartTags.map(({ key, name }) => ({ value: key, label: name }));
  const smartTags = joinOptionLabels(tagOptions, filters.smartTags);
  const schemes = getChosenSchemes(filters).map(getSchemeLabel).join(', ');
  // No home to rent has a buying scheme, and there the names are words like any others.
  const keywords = forSale ? extractNonSchemeKeywords(filters.keywords) : filters.keywords;
  const hasKeywords = Boolean(keywords?.trim());

  const triState = (filterName: Extract<FilterName, `is${string}`>, name: string, isActive: boolean) =>
    chip(filterName, getTriStateLabel(name, filters[filterName]), filters[filterName], isActive);

  const chips: (AppliedFilterChip | false | '')[] = [
    { filterName: 'filter', label: 'Filter', isActive: true },
    chip('section', toRent ? 'To rent' : 'For sale', !radiusEntry),
    !radiusEntry && chip('location', filters.location.value || 'UK', true),
    chipUnless('radius', radius, THIS_AREA_ONLY),
    chip('travelTime', getTravelLabel(duration, transportType), duration && transportType),
    chipUnless('bedrooms', getBedroomsLabel(filters.bedsMin, filters.bedsMax), 'Any beds'),
    chipUnless('bathrooms', getBathroomsLabel(filters.bathsMin, filters.bathsMax), 'Any baths'),
    chipUnless(toRent ? 'priceToRent' : 'priceForSale', price, 'Any price'),
    chip('added', getOptionLabel(PROPERTY_ADDED, added), added),
    chip('availableFrom', getOptionLabel(PROPERTY_AVAILABLE_FROM, availableFrom), availableFrom, toRent),
    chip(
      'furnishedState',
      getOptionLabel(FURNISHED_STATE_VALUES, furnishedState),
      furnishedState && furnishedState !== 'Any',
      toRent,
    ),
    tenure && chip('tenure', tenure, filters.tenure?.some(Boolean), tenure !== SHOW_ALL_OPTION.label),
    smartTags && chip('smartTags', smartTags, true),
    chipUnless('propertySubType', types, 'All properties'),
    isFlagOn(AmplitudeFlag.SIZE_DISPLAY) &&
      chip('sizeSqft', sizeSqft ? `${sizeSqft}+ sq ft` : 'Any size', sizeSqft),
    chip('newHomes', getNewHomesLabel(newHomes), newHomes && newHomes !== 'include', forSale),
    triState('isSharedOwnership', 'Shared ownership', forSale),
    triState('isStudentAccommodation', 'Student accommodation', toRent),
    triState('isSharedAccommodation', 'Shared accommodation', toRent),
    triState('isRetirementHome', 'Retirement home', true),
    triState('isAuction', 'Auction', forSale),
    features && chip('feature', features, true),
    chip('reducedPriceOnly', reducedPriceOnly ? 'Reduced price only' : '', reducedPriceOnly, forSale),
    chip('chainFree', chainFree ? 'Chain free' : '', chainFree, forSale),
    chip('petsAllowed', 'Pets allowed', petsAllowed, toRent && petsAllowed === true),
    chip('billsIncluded', 'Bills inclusive', billsIncluded, toRent && billsIncluded === true),
    chip('includeSold', 'Include sold', filters.includeSold, forSale),
    chip('includeRented', 'Include rented', filters.includeRented, toRent),
    chip('incentive', schemes, schemes, forSale),
    chip('keywords', `Keywords: ${formatKeywords(keywords)}`, hasKeywords, hasKeywords),
  ];
  return chips.flatMap((entry) => entry || []);
}

/** "Filter" and the section always stand in the bar; any other chip only while it narrows the search. */
export function isChipShown({ filterName, label, isActive, isEnabled }: AppliedFilterChip): boolean {
  return filterName === 'filter' || filterName === 'section' || Boolean(isActive && isEnabled && label);
}
