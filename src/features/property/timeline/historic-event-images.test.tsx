import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { QUARVO_WEBVIEW_BASE_URL } from '@/config';
import { SCREEN } from '@/navigation';
import { renderScreen } from '@test/render-screen';

const picture = (name: string) => ({
  __typename: 'HistoricImage',
  thumbnail: name,
  medium: name,
  large: name,
});

async function openPastListing() {
  const pictures = {
    floorplans: ['plan', 'attic'].map(picture),
    images: ['front', 'kitchen'].map(picture),
  };
  const listing = { date: '2019-05-01', price: 200_000, uri: '/past', ...pictures };
  const sale = { date: '2018-03-01', price: 150_000, numericChange: 25_000, percentageChange: 20 };
  const history = { historicListings: [listing], historicSales: [sale] };
  const answer = { property: { uprn: '100', history, similarProperties: [] } };
  return renderScreen(
    SCREEN.HOUSE_PRICES_PROPERTY_DETAILS,
    { uprn: '100' },
    { answers: { property: answer, myHomeProperty: answer } },
  );
}

test.each([
  ['Floor plan', 'plan'],
  ['Photo 1', 'front'],
  ['Photo 2', 'kitchen'],
])('of the pictures of a past listing, "%s" opens the one that is pressed', async (label, opened) => {
  const { route } = await openPastListing();
  fireEvent.press(await screen.findByLabelText(label));

  await waitFor(() => expect(route()?.name).toBe(SCREEN.IMAGE_VIEWER));
  const { index, uris } = route()?.params as { index: number; uris: string[] };
  expect(uris[index]).toBe(opened);
});

test('a past sale and a past listing are told apart, and the listing leads to its archived page', async () => {
  const { route } = await openPastListing();
  const events = await screen.findAllByTestId('property-timeline-event');
  expect(events[0]).toHaveTextContent(/^LISTEDMay 2019£200,000/);
  expect(events[1]).toHaveTextContent('SOLDMar 2018£150,000+ £25,000 (20%)');

  fireEvent.press(await screen.findByText('See archived listing'));
  await waitFor(() => expect(route()?.params).toMatchObject({ url: `${QUARVO_WEBVIEW_BASE_URL}/past` }));
});
