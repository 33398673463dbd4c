import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { FAILS, renderScreen } from '@test/render-screen';

test('similar properties that fail to load can be asked for again', async () => {
  let answer = FAILS as () => object;
  const getSimilarListings = () => answer();
  const params = { listingId: '5', uprn: '100', image: null };
  const { route } = await renderScreen(SCREEN.FOLLOW_UP_SIMILAR_LISTINGS, params, {
    answers: { getSimilarListings },
  });
  await screen.findByText('We couldn’t load the similar properties.');

  const counts = { numBedrooms: 3, numBathrooms: 2, numLivingRooms: 1 };
  answer = () => ({ property: { uprn: '100', similarListingsV2: [{ listingId: '8', counts }] } });
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByTestId('agent-listing-card-8')).toBeOnTheScreen();
  expect(screen.getByLabelText('3 bedrooms')).toBeOnTheScreen();
  expect(screen.getByLabelText('2 bathrooms')).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('Exit serious buyer'));
  await waitFor(() =>
    expect(route()).toMatchObject({ name: SCREEN.LISTING_DETAILS, params: { listingId: '5' } }),
  );
});
