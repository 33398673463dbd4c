import { memo, type ReactNode } from 'react';

import { SEARCH_TYPE, type SearchType } from '@/config';
import { Column } from '@/design-system/layout';
import {
  AvailableFrom,
  Bathrooms,
  Bedrooms,
  BuyingSchemes,
  DateAdded,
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
  ShowOnly,
  ToRentDetails,
  TravelTime,
  UnderOfferOrSold,
} from '@/features/search/filters';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';

import { BelowTheFold } from './below-the-fold';
import { ExpandableRows } from './expandable-rows';

type DistanceProps = {
  /** There is a place to measure it from. */
  isDistanceFilterEnabled: boolean;
  isTravelTimeFilterEnabled: boolean;
};
type Props = DistanceProps & { isKeywordsFilterEnabled: boolean };

export function ForSaleFilters({ isKeywordsFilterEnabled, ...distance }: Props) {
  return (
    <Column testID="for-sale-filters">
      <Distance {...distance} />
      <ForSaleRows hasKeywords={isKeywordsFilterEnabled} />
    </Column>
  );
}

export function ToRentFilters({ isKeywordsFilterEnabled, ...distance }: Props) {
  return (
    <Column testID="to-rent-filters">
      <Distance {...distance} />
      <ToRentRows hasKeywords={isKeywordsFilterEnabled} />
    </Column>
  );
}

function Distance({ isDistanceFilterEnabled, isTravelTimeFilterEnabled }: DistanceProps) {
  if (!isDistanceFilterEnabled) return null;
  return (
    <Column paddingHorizontal="S400">{isTravelTimeFilterEnabled ? <TravelTime /> : <SearchRadius />}</Column>
  );
}

// The rows below the distance are kept apart, so that the travel-time switch does not redraw them.

const ForSaleRows = memo(function ForSaleRows({ hasKeywords }: { hasKeywords: boolean }) {
  return (
    <>
      <Column paddingHorizontal="S400">
        <SizeAndPrice section={SEARCH_TYPE.FOR_SALE} />
        <BuyingSchemes filterKey="incentive" />
        <DateAdded />
        <ExpandableRows hasTenure />
      </Column>
      <KindOfHome>
        <ForSaleDetails />
        <MustHaves section={SEARCH_TYPE.FOR_SALE} />
        <ShowOnly />
        <FilterHeading>Include</FilterHeading>
        <UnderOfferOrSold />
        {hasKeywords && <Keywords />}
      </KindOfHome>
    </>
  );
});

const ToRentRows = memo(function ToRentRows({ hasKeywords }: { hasKeywords: boolean }) {
  return (
    <>
      <Column paddingHorizontal="S400">
        <SizeAndPrice section={SEARCH_TYPE.TO_RENT} />
        <DateAdded />
        <AvailableFrom />
        <Furnishing />
        <ExpandableRows />
      </Column>
      <KindOfHome>
        <ToRentDetails />
        <MustHaves section={SEARCH_TYPE.TO_RENT} />
        <FilterHeading>Include</FilterHeading>
        <IncludeRented />
        {hasKeywords && <Keywords />}
      </KindOfHome>
    </>
  );
});

function SizeAndPrice({ section }: { section: SearchType }) {
  const hasFloorArea = useIsFlagOn(AmplitudeFlag.SIZE_DISPLAY);

  return (
    <>
      <Bedrooms />
      <Bathrooms />
      <PriceRange section={section} />
      {hasFloorArea && <FloorArea isMarkedNew />}
    </>
  );
}

/** The tiles run from edge to edge; the rows below them keep the margins. */
function KindOfHome({ children }: { children: ReactNode }) {
  return (
    <BelowTheFold>
      <Column marginVertical="S500">
        <PropertyType />
        <Column paddingHorizontal="S400">{children}</Column>
      </Column>
    </BelowTheFold>
  );
}
