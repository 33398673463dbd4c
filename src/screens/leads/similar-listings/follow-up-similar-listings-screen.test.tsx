import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { goBack, navigate, SCREEN } from '@/navigation';
import { FAILS, renderScreen } from '@test/render-screen';

test('similar properties that fail to load can be asked for again, and open above the page', async () => {
  let answer = FAILS as () => object;
  const getSimilarListings = () => answer();
  const params = { listingId: '5', uprn: '100', image: null };
  const { route } = await renderScreen(
    SCREEN.LISTING_DETAILS,
    { listingId: '5' },
    { answers: { getSimilarListings } },
  );
  act(() => navigate(SCREEN.FOLLOW_UP_SIMILAR_LISTINGS, params));
  await screen.findByText('We couldn’t load the similar properties.');

  const counts = { numBedrooms: 3, numBathrooms: 2, numLivingRooms: 1 };
  const pricing = { label: '£310,000' };
  answer = () => ({ property: { uprn: '100', similarListingsV2: [{ listingId: '8', counts, pricing }] } });
  fireEvent.press(screen.getByText('Try again'));
  const price = await screen.findByText('£310,000');
  expect(screen.getByLabelText('3 bedrooms')).toBeOnTheScreen();
  expect(screen.getByLabelText('2 bathrooms')).toBeOnTheScreen();

  fireEvent.press(price);
  await waitFor(() => expect(route()?.params).toMatchObject({ listingId: '8' }));
  act(goBack);
  await waitFor(() => expect(route()?.name).toBe(SCREEN.FOLLOW_UP_SIMILAR_LISTINGS));

  fireEvent.press(screen.getByLabelText('Exit serious buyer'));
  await waitFor(() =>
    expect(route()).toMatchObject({ name: SCREEN.LISTING_DETAILS, params: { listingId: '5' } }),
  );
});
