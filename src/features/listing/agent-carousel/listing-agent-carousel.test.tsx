import { fireEvent, render, screen } from '@testing-library/react-native';

import { openAbove, SCREEN } from '@/navigation';

import { ListingAgentCarousel } from '.';

jest.mock('@/navigation', () => ({
  ...jest.requireActual('@/navigation'),
  useAppNavigation: () => ({}),
  openAbove: jest.fn(),
}));

test('a home of the agent tells its rooms and opens', () => {
  const home = { image: {}, address: 'Mill Lane', price: '£350,000' };
  const amenities = { bedrooms: '3', bathrooms: '2', livingRooms: 1 };
  const listings = ['8', '9'].map((listingId) => ({
    ...home,
    listingId,
    title: `Home ${listingId}`,
    amenities,
  }));
  render(<ListingAgentCarousel title="2 properties for sale" listings={listings} />);

  const name = /Home 9, Mill Lane, 3 bedrooms, 2 bathrooms, 1 living/;
  fireEvent.press(screen.getByRole('button', { name }));
  expect(openAbove).toHaveBeenCalledWith({}, SCREEN.LISTING_DETAILS, { listingId: '9' });
});
