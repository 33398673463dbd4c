/*
 * Composes single filters into fragments that a caller can place in its own layout. The tri-state
 * filters get their keys and labels here and stay private to the groups, while the plain switches
 * come ready-made from `./switch-filters`. `MustHaves` takes the section as a prop; for the
 * details, the caller chooses the group that suits it.
 */
import { SEARCH_TYPE, type SearchType } from '@/config';

import { Feature } from './feature';
import { FilterHeading } from './filter-heading';
import { BillsIncluded, ChainFree, PetsAllowed, ReducedPriceOnly } from './switch-filters';
import { TriStateFilter } from './tri-state-filter';

const NewBuild = () => <TriStateFilter label="New-build homes" filter="newHomes" />;
const SharedOwnership = () => <TriStateFilter label="Shared ownership" filter="isSharedOwnership" />;
const RetirementHomes = () => <TriStateFilter label="Retirement homes" filter="isRetirementHome" />;
const Auction = () => <TriStateFilter label="Auction" filter="isAuction" />;
const SharedAccommodation = () => <TriStateFilter label="House share" filter="isSharedAccommodation" />;
const StudentAccommodation = () => (
  <TriStateFilter label="Student accommodation" filter="isStudentAccommodation" />
);

// Controls that stand together, on the filters screen and in the quick-edit sheet alike.

export const ForSaleDetails = () => (
  <>
    <NewBuild />
    <SharedOwnership />
    <RetirementHomes />
    <Auction />
  </>
);

/**
 * Retirement homes stand in this group and in `ForSaleDetails`, and both write the same
 * `isRetirementHome` filter.
 */
export const ToRentDetails = () => (
  <>
    <SharedAccommodation />
    <StudentAccommodation />
    <RetirementHomes />
  </>
);

/**
 * The feature switches show in both sections, the last two only for rent.
 */
export const MustHaves = ({ section }: { section: SearchType }) => (
  <>
    <FilterHeading>Must-haves</FilterHeading>
    <Feature />
    {section === SEARCH_TYPE.TO_RENT && (
      <>
        <PetsAllowed />
        <BillsIncluded />
      </>
    )}
  </>
);

export const ShowOnly = () => (
  <>
    <FilterHeading>Show only</FilterHeading>
    <ReducedPriceOnly />
    <ChainFree />
  </>
);
