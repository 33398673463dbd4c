/*
 * Binds the dropdowns of the search filters to their filter keys and labels, and leaves the
 * reading and writing of the store to the form inputs from `../dropdowns`. These controls hold no
 * state, so each shows whatever its filter holds wherever it is mounted. Plain choices take one
 * key and ranges take a pair, while the ownership list also needs its open state from the caller.
 */
import { SEARCH_TYPE, type SearchType } from '@/config';
import { getTenureTypeLabel } from '@/features/search/labels';
import { TENURE_OPTIONS } from '@/state/search-filters';

import {
  DropdownFormInput,
  MultiSelectDropdownFormInput,
  RangeDropdownFormInput,
  type ExpandableProps,
} from '../dropdowns';
import { NewPill } from '../rows';

/**
 * The lower bound comes first, since `RangeDropdownFormInput` tells the two keys apart by position
 * alone. Rents have keys of their own: a minimum picked under `TO_RENT` goes to `minPriceMonthly`
 * and leaves `minPrice` as it was.
 */
const PRICE_KEYS = {
  [SEARCH_TYPE.FOR_SALE]: ['minPrice', 'maxPrice'],
  [SEARCH_TYPE.TO_RENT]: ['minPriceMonthly', 'maxPriceMonthly'],
} as const;

export const SearchRadius = () => <DropdownFormInput label="Search radius" filterKey="radius" />;

export const TravelTime = () => (
  <>
    <DropdownFormInput label="Max Travel time" filterKey="duration" />
    <DropdownFormInput label="Transport type" filterKey="transportType" />
  </>
);

export const Bedrooms = () => (
  <RangeDropdownFormInput label="Bedrooms" filterKey={['minBedrooms', 'maxBedrooms']} />
);

export const Bathrooms = () => (
  <RangeDropdownFormInput label="Bathrooms" filterKey={['minBathrooms', 'maxBathrooms']} />
);

export const PriceRange = ({ section }: { section: SearchType }) => (
  <RangeDropdownFormInput label="Price range" filterKey={PRICE_KEYS[section]} arePrices />
);

export const FloorArea = ({ isMarkedNew = false }: { isMarkedNew?: boolean }) => (
  <DropdownFormInput
    label="Floor area (sq ft)"
    filterKey="sizeSqft"
    icon={isMarkedNew ? <NewPill /> : undefined}
    iconAfterLabel
  />
);

export const DateAdded = () => <DropdownFormInput label="Added to Quarvo" filterKey="propertyAdded" />;

export const AvailableFrom = () => (
  <DropdownFormInput label="Available from" filterKey="propertyAvailableFrom" />
);

export const Furnishing = () => <DropdownFormInput label="Furnishing" filterKey="furnishedState" />;

export const Tenure = (props: ExpandableProps) => (
  <MultiSelectDropdownFormInput
    {...props}
    label="Ownership"
    filterKey="tenure"
    options={TENURE_OPTIONS}
    getSelectedLabel={getTenureTypeLabel}
  />
);
