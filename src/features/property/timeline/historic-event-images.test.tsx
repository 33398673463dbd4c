import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { renderScreen } from '@test/render-screen';

const picture = (name: string) => ({
  __typename: 'HistoricImage',
  thumbnail: name,
  medium: name,
  large: name,
});

test.each([
  ['Floor plan', 'plan'],
  ['Photo 1', 'front'],
  ['Photo 2', 'kitchen'],
])('of the pictures of a past listing, "%s" opens the one that is pressed', async (label, opened) => {
  const listing = { date: '2019-05-01', price: 200_000, uri: '/past' };
  const pictures = {
    floorplans: ['plan', 'attic'].map(picture),
    images: ['front', 'kitchen'].map(picture),
  };
  const history = { historicListings: [{ ...listing, ...pictures }], historicSales: [] };
  const answer = { property: { uprn: '100', history, similarProperties: [] } };
  const { route } = await renderScreen(
    SCREEN.HOUSE_PRICES_PROPERTY_DETAILS,
    { uprn: '100' },
    { answers: { property: answer, myHomeProperty: answer } },
  );
  fireEvent.press(await screen.findByLabelText(label));

  await waitFor(() => expect(route()?.name).toBe(SCREEN.IMAGE_VIEWER));
  const { index, uris } = route()?.params as { index: number; uris: string[] };
  expect(uris[index]).toBe(opened);
});
