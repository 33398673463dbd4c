import type { ReactElement } from 'react';

import { SEARCH_TYPE } from '@/config';
import { Column } from '@/design-system/layout';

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

const inset = (controls: ReactElement) => <Column paddingHorizontal="S400">{controls}</Column>;

const included = (controls: ReactElement) =>
  inset(
    <>
      <FilterHeading>Include</FilterHeading>
      {controls}
    </>,
  );

/** The controls that edit each applied filter, by the name of its chip. They bring their own side margins. */
export function buildFilterComponents(section: string): Partial<Record<string, ReactElement>> {
  const isToRent = section === SEARCH_TYPE.TO_RENT;
  const forSaleDetails = inset(<ForSaleDetails />);
  const toRentDetails = inset(<ToRentDetails />);
  const toRentMustHaves = inset(<MustHaves section={SEARCH_TYPE.TO_RENT} />);
  const showOnly = inset(<ShowOnly />);

  return {
    section: inset(<Section />),
    radius: inset(<SearchRadius />),
    travelTime: inset(<TravelTime />),
    bedrooms: inset(<Bedrooms />),
    bathrooms: inset(<Bathrooms />),
    priceForSale: inset(<PriceRange section={SEARCH_TYPE.FOR_SALE} />),
    priceToRent: inset(<PriceRange section={SEARCH_TYPE.TO_RENT} />),
    added: inset(<DateAdded />),
    availableFrom: inset(<AvailableFrom />),
    furnishedState: inset(<Furnishing />),
    tenure: inset(<Tenure isOpen />),
    sizeSqft: inset(<FloorArea />),
    smartTags: inset(<AmendSmartTags />),
    propertySubType: (
      <>
        {inset(<FilterHeading>Property type</FilterHeading>)}
        <PropertyType />
      </>
    ),
    incentive: inset(<BuyingSchemes filterKey="incentive" />),
    newHomes: forSaleDetails,
    isSharedOwnership: forSaleDetails,
    isRetirementHome: isToRent ? toRentDetails : forSaleDetails,
    isAuction: forSaleDetails,
    isStudentAccommodation: toRentDetails,
    isSharedAccommodation: toRentDetails,
    feature: isToRent ? toRentMustHaves : inset(<MustHaves section={SEARCH_TYPE.FOR_SALE} />),
    billsIncluded: toRentMustHaves,
    petsAllowed: toRentMustHaves,
    reducedPriceOnly: showOnly,
    chainFree: showOnly,
    includeSold: included(<UnderOfferOrSold />),
    includeRented: included(<IncludeRented />),
  };
}
