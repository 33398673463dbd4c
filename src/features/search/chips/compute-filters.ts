import { SEARCH_TYPE } from '@/config';
import { extractNonSchemeKeywords, getChosenSchemes, getSchemeLabel } from '@/features/search/filters';
import {
  formatKeywords,
  getBathroomsLabel,
  getBedroomsLabel,
  getOptionLabel,
  getPriceRange,
  getPropertySubTypeLabel,
  getRadiusLabel,
  getTravelLabel,
  THIS_AREA_ONLY,
} from '@/features/search/labels';
import { AmplitudeFlag, isFlagOn } from '@/services/flags';
import type { SupportedSmartTag } from '@/state/search';
import {
  FEATURE_OPTIONS,
  FURNISHED_STATE_VALUES,
  PROPERTY_ADDED,
  PROPERTY_AVAILABLE_FROM,
  selectFiltersBySection,
  TENURE_OPTIONS,
  type ClearableFilterName,
  type FilterEntry,
  type SearchParamsFilters,
} from '@/state/search-filters';

import { getNewHomesLabel, getTriStateLabel, joinOptionLabels } from './chip-labels';

export type FilterName = ClearableFilterName | 'filter' | 'section' | 'location';

export type AppliedFilterChip = {
  filterName: FilterName;
  label: string;
  /** The filter holds a value other than its default. */
  isEnabled?: boolean;
};

type Chip = Omit<AppliedFilterChip, 'filterName'>;

/** A filter that holds a value whenever `value` is truthy. */
function chip(label: string | undefined, value: unknown): Chip {
  return { label: label ?? '', isEnabled: Boolean(value) };
}

/** A filter that holds a value unless its label says otherwise. */
function chipUnless(label: string, defaultLabel: string): Chip {
  return chip(label, label !== defaultLabel);
}

function triState(name: string, value: string | undefined): Chip {
  return chip(getTriStateLabel(name, value), value);
}

/** Every filter of a search as a chip, in the order of the bar, whether or not it holds a value. */
export function computeFilters(
  search: SearchParamsFilters,
  activeSmartTags: readonly SupportedSmartTag[],
  radiusEntry?: FilterEntry<string>,
): AppliedFilterChip[] {
  const filters = selectFiltersBySection(search);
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

  const radius = radiusEntry ? getRadiusLabel(filters.radius) : THIS_AREA_ONLY;
  const price = getPriceRange(filters.priceMin, filters.priceMax, filters.section);
  const types = getPropertySubTypeLabel(filters.propertySubType?.filter(Boolean));
  const tenure = joinOptionLabels(TENURE_OPTIONS, filters.tenure?.filter(Boolean));
  const features = joinOptionLabels(FEATURE_OPTIONS, filters.feature);
  const tagOptions = activeSmartTags.map(({ key, name }) => ({ value: key, label: name }));
  const smartTags = joinOptionLabels(tagOptions, filters.smartTags);
  // No home to rent has a buying scheme, and there the names are words like any others.
  const schemes = forSale ? getChosenSchemes(filters).map(getSchemeLabel).join(', ') : '';
  const keywords = forSale ? extractNonSchemeKeywords(filters.keywords) : filters.keywords;
  const hasKeywords = Boolean(keywords?.trim());

  const chips: Record<FilterName, Chip | false | ''> = {
    filter: { label: 'Filter' },
    section: chip(toRent ? 'To rent' : 'For sale', !radiusEntry),
    location: !radiusEntry && chip(filters.location.value || 'UK', true),
    radius: chipUnless(radius, THIS_AREA_ONLY),
    travelTime: chip(getTravelLabel(duration, transportType), duration && transportType),
    bedrooms: chipUnless(getBedroomsLabel(filters.bedsMin, filters.bedsMax), 'Any beds'),
    bathrooms: chipUnless(getBathroomsLabel(filters.bathsMin, filters.bathsMax), 'Any baths'),
    priceForSale: forSale && chipUnless(price, 'Any price'),
    priceToRent: toRent && chipUnless(price, 'Any price'),
    added: chip(getOptionLabel(PROPERTY_ADDED, added), added),
    availableFrom: chip(getOptionLabel(PROPERTY_AVAILABLE_FROM, availableFrom), availableFrom),
    furnishedState: chip(
      getOptionLabel(FURNISHED_STATE_VALUES, furnishedState),
      furnishedState && furnishedState !== 'Any',
    ),
    tenure: tenure && chip(tenure, true),
    smartTags: smartTags && chip(smartTags, true),
    propertySubType: chipUnless(types, 'All properties'),
    sizeSqft:
      isFlagOn(AmplitudeFlag.SIZE_DISPLAY) && chip(sizeSqft ? `${sizeSqft}+ sq ft` : 'Any size', sizeSqft),
    newHomes: chip(getNewHomesLabel(newHomes), newHomes && newHomes !== 'include'),
    isSharedOwnership: triState('Shared ownership', filters.isSharedOwnership),
    isStudentAccommodation: triState('Student accommodation', filters.isStudentAccommodation),
    isSharedAccommodation: triState('Shared accommodation', filters.isSharedAccommodation),
    isRetirementHome: triState('Retirement home', filters.isRetirementHome),
    isAuction: triState('Auction', filters.isAuction),
    feature: features && chip(features, true),
    reducedPriceOnly: chip(reducedPriceOnly ? 'Reduced price only' : '', reducedPriceOnly),
    chainFree: chip(chainFree ? 'Chain free' : '', chainFree),
    petsAllowed: chip('Pets allowed', petsAllowed === true),
    billsIncluded: chip('Bills inclusive', billsIncluded === true),
    includeSold: chip('Include sold', filters.includeSold),
    includeRented: chip('Include rented', filters.includeRented),
    incentive: chip(schemes, schemes),
    keywords: chip(`Keywords: ${formatKeywords(keywords)}`, hasKeywords),
  };
  return (Object.keys(chips) as FilterName[]).flatMap((filterName) => {
    const shown = chips[filterName];
    return shown ? { filterName, ...shown } : [];
  });
}

/** "Filter" and the section always stand in the bar; any other chip only while it narrows the search. */
export function isChipShown({ filterName, label, isEnabled }: AppliedFilterChip): boolean {
  return filterName === 'filter' || filterName === 'section' || Boolean(isEnabled && label);
}
