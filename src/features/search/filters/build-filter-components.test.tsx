import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { updateFilter } from '@/state/search';
import { createAppStore } from '@/state/store';

import { buildFilterComponents, type EditableFilterName } from './build-filter-components';

/** What stands in the sheet that a filter's chip opens, and in no sheet of a similar one. */
const CONTROLS: Record<EditableFilterName, string> = {
  section: 'To Rent',
  radius: 'Search radius',
  travelTime: 'Transport type',
  bedrooms: 'Bedrooms',
  bathrooms: 'Bathrooms',
  priceForSale: '£455,000',
  priceToRent: '£1,100 pcm',
  added: 'Added to Quarvo',
  availableFrom: 'Available from',
  furnishedState: 'Furnishing',
  smartTags: 'Property features',
  feature: 'Garden',
  tenure: 'Leasehold',
  propertySubType: 'Flats',
  newHomes: 'New-build homes',
  isSharedOwnership: 'Shared ownership',
  isAuction: 'Auction',
  isRetirementHome: 'Retirement homes',
  isStudentAccommodation: 'Student accommodation',
  isSharedAccommodation: 'House share',
  reducedPriceOnly: 'Reduced price',
  includeSold: 'Under offer or sold STC',
  includeRented: 'Show let or let agreed',
  chainFree: 'Chain-free',
  petsAllowed: 'Pets allowed',
  billsIncluded: 'Bills included',
  keywords: 'Keywords',
  incentive: 'Low deposit and low mortgage rates',
  sizeSqft: 'Floor area (sq ft)',
};

test.each(Object.entries(CONTROLS) as [EditableFilterName, string][])(
  'the chip of %s opens "%s"',
  (filterName, text) => {
    const store = createAppStore();
    store.dispatch(updateFilter('maxPrice', '455000'));
    store.dispatch(updateFilter('maxPriceMonthly', '1100'));
    render(<Provider store={store}>{buildFilterComponents(filterName, 'for-sale')}</Provider>);
    expect(screen.getAllByText(text, { includeHiddenElements: true })).not.toHaveLength(0);
  },
);

test('retirement homes stand among what is asked of homes to rent, or for sale', () => {
  for (const [section, own, other] of [
    ['to-rent', 'House share', 'Auction'],
    ['for-sale', 'Auction', 'House share'],
  ] as const) {
    render(
      <Provider store={createAppStore()}>{buildFilterComponents('isRetirementHome', section)}</Provider>,
    );
    expect(screen.getByText(own)).toBeOnTheScreen();
    expect(screen.queryByText(other)).toBeNull();
  }
});
