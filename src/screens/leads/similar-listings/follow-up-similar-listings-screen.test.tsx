import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { goBack, navigate, SCREEN } from '@/navigation';
import { FAILS, renderScreen } from '@test/render-screen';

test('similar properties that fail to load can be asked for again, and open above the page', async () => {
  let answer = FAILS as () => object;
  const getSimilarListings = () => answer();
  const params = { listingId: '5', uprn: '100', image: null };
  const { route, sent } = await renderScreen(
    SCREEN.LISTING_DETAILS,
    { listingId: '5' },
    { answers: { getSimilarListings } },
  );
  act(() => navigate(SCREEN.FOLLOW_UP_SIMILAR_LISTINGS, params));
  await screen.findByText('We couldn’t load the similar properties.');

  const similar = {
    listingId: '8',
    title: '3 bed house',
    displayAddress: 'Mill Lane',
    imagePreview: { src: 'porch.jpg' },
    pricing: { label: '£310,000' },
    counts: { numBedrooms: 3, numBathrooms: 2, numLivingRooms: 1 },
  };
  answer = () => ({ property: { uprn: '100', similarListingsV2: [similar] } });
  fireEvent.press(screen.getByText('Try again'));
  const name = /£310,000, 3 bed house, Mill Lane, 3 bedrooms, 2 bathrooms, 1 living/;
  const card = await screen.findByRole('button', { name });
  expect(sent('getSimilarListings').at(-1)).toEqual({ uprn: '100' });
  const pictures = screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source);
  expect(pictures).toContainEqual(expect.objectContaining({ uri: 'porch.jpg' }));

  fireEvent.press(card);
  await waitFor(() => expect(route()?.params).toMatchObject({ listingId: '8' }));
  act(goBack);
  await waitFor(() => expect(route()?.name).toBe(SCREEN.FOLLOW_UP_SIMILAR_LISTINGS));

  fireEvent.press(screen.getByLabelText('Exit serious buyer'));
  await waitFor(() =>
    expect(route()).toMatchObject({ name: SCREEN.LISTING_DETAILS, params: { listingId: '5' } }),
  );
});
