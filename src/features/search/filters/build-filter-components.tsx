import type { ReactElement } from 'react';

import { SEARCH_TYPE } from '@/config';
import { Column } from '@/design-system/layout';
import type { ClearableFilterName } from '@/state/search-filters';

import { BuyingSchemes } from './buying-schemes';
import {
  Bathrooms,
  Bedrooms,
  DateAdded,
  AvailableFrom,
  FilterHeading,
  FloorArea,
  ForSaleDetails,
  Furnishing,
  IncludeRented,
  Keywords,
  MustHaves,
  PriceRange,
  PropertyType,
  SearchRadius,
  Section,
  ShowOnly,
  Tenure,
  ToRentDetails,
  TravelTime,
  UnderOfferOrSold,
} from './controls';
import { AmendSmartTags } from './smart-tags';

export type EditableFilterName = ClearableFilterName | 'section';

/** The controls that edit an applied filter, with those that belong with it. */
export function buildFilterComponents(filterName: EditableFilterName, section: string): ReactElement {
  // Its tiles run from edge to edge.
  if (filterName === 'propertySubType') {
    return (
      <>
        <Column paddingHorizontal="S400">
          <FilterHeading>Property type</FilterHeading>
        </Column>
        <PropertyType />
      </>
    );
  }
  return <Column paddingHorizontal="S400">{buildControls(filterName, section)}</Column>;
}

function buildControls(
  filterName: Exclude<EditableFilterName, 'propertySubType'>,
  section: string,
): ReactElement {
  switch (filterName) {
    case 'section':
      return <Section />;
    case 'radius':
      return <SearchRadius />;
    case 'travelTime':
      return <TravelTime />;
    case 'bedrooms':
      return <Bedrooms />;
    case 'bathrooms':
      return <Bathrooms />;
    case 'priceForSale':
      return <PriceRange section={SEARCH_TYPE.FOR_SALE} />;
    case 'priceToRent':
      return <PriceRange section={SEARCH_TYPE.TO_RENT} />;
    case 'added':
      return <DateAdded />;
    case 'availableFrom':
      return <AvailableFrom />;
    case 'furnishedState':
      return <Furnishing />;
    case 'tenure':
      return <Tenure isOpen />;
    case 'sizeSqft':
      return <FloorArea />;
    case 'smartTags':
      return <AmendSmartTags />;
    case 'incentive':
      return <BuyingSchemes filterKey="incentive" />;
    case 'keywords':
      return <Keywords />;
    case 'newHomes':
    case 'isSharedOwnership':
    case 'isAuction':
      return <ForSaleDetails />;
    case 'isStudentAccommodation':
    case 'isSharedAccommodation':
      return <ToRentDetails />;
    case 'isRetirementHome':
      return section === SEARCH_TYPE.TO_RENT ? <ToRentDetails /> : <ForSaleDetails />;
    case 'feature':
      return <MustHaves section={section === SEARCH_TYPE.TO_RENT ? section : SEARCH_TYPE.FOR_SALE} />;
    case 'billsIncluded':
    case 'petsAllowed':
      return <MustHaves section={SEARCH_TYPE.TO_RENT} />;
    case 'reducedPriceOnly':
    case 'chainFree':
      return <ShowOnly />;
    case 'includeSold':
      return (
        <>
          <FilterHeading>Include</FilterHeading>
          <UnderOfferOrSold />
        </>
      );
    case 'includeRented':
      return (
        <>
          <FilterHeading>Include</FilterHeading>
          <IncludeRented />
        </>
      );
  }
}
