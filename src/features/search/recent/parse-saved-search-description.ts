import { SEARCH_TYPE } from '@/config';
import { extractNonSchemeKeywords, getChosenSchemes, getSchemeLabel } from '@/features/search/filters';
import {
  formatKeywords,
  formatPropertyType,
  getOptionLabel,
  getPriceRange,
  getPropertySubTypeLabel,
} from '@/features/search/labels';
import {
  FEATURE_OPTIONS,
  FURNISHED_STATE_VALUES,
  PROPERTY_ADDED,
  PROPERTY_AVAILABLE_FROM,
  STUDIO,
  TENURE_OPTIONS,
  type FilterOption,
  type KeptSearchFilters,
} from '@/state/search-filters';
import { capitalise } from '@/utils/text';

type Phrase = string | false | undefined;

/** The tables have a row for "no choice" too, which says nothing about a search. */
function labelOf(options: readonly FilterOption[], value: string | undefined): Phrase {
  return Boolean(value) && value !== 'Any' && getOptionLabel(options, value);
}

function describePrice({ section, priceMin, priceMax, priceFrequency }: KeptSearchFilters): Phrase {
  if (!Number(priceMin) && !Number(priceMax)) return undefined;
  return getPriceRange(priceMin, priceMax, section, priceFrequency);
}

function describeRooms(min: string | undefined, max: string | undefined, room: string): Phrase {
  if (min && max && min !== max) return `${min}-${max} ${room}s`;
  const count = min || max;
  return count && `${count} ${room}${count === '1' ? '' : 's'}`;
}

function describeBedrooms({ bedsMin, bedsMax }: KeptSearchFilters): Phrase {
  if (!bedsMin && !bedsMax) return undefined;
  if (!Number(bedsMin) && !Number(bedsMax)) return 'studio';
  const name = (bound: string | undefined) => (bound === STUDIO ? 'studio' : bound);
  return describeRooms(name(bedsMin), name(bedsMax), 'bed');
}

function describeTypes({ propertySubType }: KeptSearchFilters): Phrase {
  const label = getPropertySubTypeLabel(propertySubType);
  return label !== getPropertySubTypeLabel([]) && formatPropertyType(label);
}

function describeRent(filters: KeptSearchFilters): Phrase[] {
  return [
    labelOf(FURNISHED_STATE_VALUES, filters.furnishedState),
    labelOf(PROPERTY_AVAILABLE_FROM, filters.availableFrom),
    filters.isSharedAccommodation === 'true' && 'shared accommodation only',
    filters.isStudentAccommodation === 'true' && 'student accommodation only',
    filters.isRetirementHome === 'true' && 'retirement homes only',
    filters.petsAllowed && 'pets allowed',
    filters.billsIncluded && 'bills inclusive',
    filters.includeRented && 'include rented',
  ];
}

function describeSale(filters: KeptSearchFilters): Phrase[] {
  return [
    filters.tenure
      ?.map((tenure) => labelOf(TENURE_OPTIONS, tenure))
      .filter(Boolean)
      .join(', '),
    getChosenSchemes(filters).map(getSchemeLabel).join(', '),
    filters.newHomes === 'only' && 'new homes only',
    filters.isAuction === 'true' && 'auction only',
    filters.isSharedOwnership === 'true' && 'shared ownership only',
    filters.isRetirementHome === 'true' && 'retirement homes only',
    filters.chainFree && 'chain free',
    filters.reducedPriceOnly && 'reduced price only',
    filters.includeSold && 'include sold',
  ];
}

/** "For sale • Up to £500,000 • 2-3 beds • Garden", for recent and saved searches alike. */
export function parseSavedSearchDescription(filters: KeptSearchFilters): string {
  const isRent = filters.section === SEARCH_TYPE.TO_RENT;
  const phrases: Phrase[] = [
    isRent ? 'To rent' : 'For sale',
    describePrice(filters),
    describeBedrooms(filters),
    describeRooms(filters.bathsMin, filters.bathsMax, 'bath'),
    describeTypes(filters),
    ...(filters.feature ?? []).map((feature) => labelOf(FEATURE_OPTIONS, feature)),
    filters.sizeSqft && `${filters.sizeSqft}+ sq ft`,
    labelOf(PROPERTY_ADDED, filters.added),
    formatKeywords(isRent ? filters.keywords : extractNonSchemeKeywords(filters.keywords)),
    ...(isRent ? describeRent(filters) : describeSale(filters)),
  ];

  return phrases.flatMap((phrase) => (phrase ? capitalise(phrase) : [])).join(' • ');
}
