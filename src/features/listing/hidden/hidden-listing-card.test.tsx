import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { delay } from '@/utils/async';
import { renderScreen } from '@test/render-screen';

test('a home that is hidden among the results says why, and comes back where it stood', async () => {
  const stored = new Set<string>();
  let agree = () => {};
  const agreement = new Promise<object>((resolve) => (agree = () => resolve({})));
  const regular = ['1', '2'].map((listingId) => ({ listingId, title: `Home ${listingId}` }));
  const { sent } = await renderScreen(
    SCREEN.SEARCH_RESULTS,
    {
      key: 'oxford',
      geoSuggestion: { geoIdentifier: 'oxford', geoLabel: 'Oxford' },
      filterParams: {
        page: 1,
        filters: { section: 'for-sale', location: { identifier: 'oxford', value: 'Oxford' } },
      },
    },
    {
      user: {},
      answers: {
        HideListing: () => agreement,
        searchListingsApp: { searchListings: { listings: { regular, extended: [], featured: [] } } },
        AllHiddenListingIds: () => ({
          allHiddenListingIds: { __typename: 'AllHiddenListingIdsSuccess', hiddenListingIds: [...stored] },
        }),
      },
    },
  );
  fireEvent.press((await screen.findAllByLabelText('Hide listing'))[1]!);
  expect(await screen.findByText('Property hidden', { hidden: true })).toBeOnTheScreen();
  await act(async () => agree());
  fireEvent.press(await screen.findByRole('radio', { name: "It's overpriced" }));
  fireEvent.press(screen.getByText('Submit'));
  await waitFor(() =>
    expect(sent('HideListing')).toEqual([
      { input: { listingId: '2' } },
      { input: { listingId: '2', reason: 'it_is_overpriced' } },
    ]),
  );
  expect(screen.getAllByLabelText('Hide listing')).toHaveLength(1);

  fireEvent.press(screen.getByText('Tell us why'));
  expect(await screen.findByRole('radio', { name: "It's overpriced" })).toBeChecked();
  fireEvent.press(await screen.findByRole('radio', { name: "I don't like the look" }));
  fireEvent.press(screen.getByText('Submit'));
  const newReason = { input: { listingId: '2', reason: 'i_do_not_like_the_look' } };
  await waitFor(() => expect(sent('HideListing').at(-1)).toEqual(newReason));

  fireEvent.press(screen.getByText('Unhide'));
  await waitFor(() => expect(sent('UnhideListing')).toEqual([{ listingId: '2' }]));
  expect(screen.getAllByLabelText('Hide listing')).toHaveLength(2);

  // Once the server knows, it is a hide of its own.
  await act(() => delay(0));
  fireEvent.press(screen.getAllByLabelText('Hide listing')[1]!);
  expect(await screen.findByRole('radio', { name: "I don't like the look" })).not.toBeChecked();
});
