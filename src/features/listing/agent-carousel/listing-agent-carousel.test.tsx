import { fireEvent, render, screen } from '@testing-library/react-native';

import { openAbove, SCREEN } from '@/navigation';
import { Picture } from '@/platform/ui/picture';

import { ListingAgentCarousel } from '.';

jest.mock('@/navigation', () => ({
  ...jest.requireActual('@/navigation'),
  useAppNavigation: () => ({}),
  openAbove: jest.fn(),
}));

const home = { image: {}, address: 'Mill Lane', price: '£350,000' };

test('a home of the agent tells its rooms and opens', () => {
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

test('loads the photos in view and the next one, and more as the row is scrolled', () => {
  const listings = Array.from({ length: 15 }, (_, index) => ({
    ...home,
    listingId: String(index),
    image: { src: `/${index}.jpg` },
    amenities: {},
  }));
  render(<ListingAgentCarousel listings={listings} />);
  const row = screen.getByTestId('listing-agent-carousel');
  const countPhotos = () => screen.UNSAFE_getAllByType(Picture).filter(({ props }) => props.source).length;

  fireEvent(row, 'layout', { nativeEvent: { layout: { width: 400 } } });
  fireEvent(row, 'contentSizeChange', 15 * 240);
  expect(countPhotos()).toBe(3);

  fireEvent.scroll(row, { nativeEvent: { contentOffset: { x: 480 } } });
  expect(countPhotos()).toBe(5);
});
