import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { hideListing } from '@/features/listing/hidden';
import { isListingHidden } from '@/features/listing/hidden/changes';
import { ALL_HIDDEN_LISTING_IDS } from '@/graphql';
import { goBack, SCREEN } from '@/navigation';
import { Picture } from '@/platform/ui/picture';
import { refetchQuery } from '@/services/network';
import { delay } from '@/utils/async';
import { FAILS, renderScreen, type RenderOptions } from '@test/render-screen';

const NONE = "You don't have any hidden listings";

const listOf = (...hiddenListingIds: string[]) => ({
  allHiddenListingIds: { __typename: 'AllHiddenListingIdsSuccess', hiddenListingIds },
});

const getList = () => screen.UNSAFE_getAllByProps({ testID: 'hidden-listings-screen-list' })[0]!;

async function open(given: RenderOptions['answers']) {
  const answers: RenderOptions['answers'] = {
    getListing: ({ listingId }) => ({
      listing: {
        listingId,
        title: `Home ${listingId}`,
        displayAddress: `${listingId} High Street`,
        pricing: { label: `£${listingId}0,000` },
        imagePreview: { src: `front-${listingId}.jpg` },
        propertyImage:
          String(listingId) === '52' ? [{ filename: 'hall.jpg' }, { filename: 'garden.jpg' }] : [],
      },
    }),
    ...given,
  };
  return {
    ...(await renderScreen(SCREEN.HIDDEN_LISTINGS_SCREEN, undefined, { user: {}, answers })),
    answers,
  };
}

test('without any it leads to the location search, above the home of its tab', async () => {
  const { route } = await open({ AllHiddenListingIds: listOf() });
  await screen.findByText(NONE);
  fireEvent.press(screen.getByText('Find my next home'));
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_LOCATIONS));
  act(goBack);
  await waitFor(() => expect(route()?.name).toBe(SCREEN.SEARCH_HOME));
});

test.each([FAILS, { allHiddenListingIds: { __typename: 'HiddenListingError' } }])(
  'a failure is not "none", nor what was hidden since all, and trying again brings the rows (%#)',
  async (failure) => {
    const { answers, sent } = await open({ AllHiddenListingIds: failure });
    await screen.findByText('Try again');
    expect(screen.queryByText(NONE)).toBeNull();

    act(() => hideListing('12'));
    await waitFor(() => expect(sent('HideListing')).toHaveLength(1));
    await act(() => delay(100));
    expect(isListingHidden('12')).toBe(true);
    const retry = screen.getByText('Try again');

    answers.AllHiddenListingIds = listOf('11', '12');
    fireEvent.press(retry);
    await waitFor(() => expect(screen.getAllByText('Unhide listing')).toHaveLength(2));
  },
);

test('homes that are no longer served take no room, and alone they are none', async () => {
  const { answers } = await open({
    AllHiddenListingIds: listOf('61', '62', '31', '63'),
    getListing: ({ listingId }) => ({ listing: listingId === 31 ? { listingId } : null }),
  });
  await waitFor(() => expect(getList().props.data).toEqual(['31']));

  answers.AllHiddenListingIds = listOf('61', '64');
  await act(() => refetchQuery({ query: ALL_HIDDEN_LISTING_IDS }));
  await screen.findByText(NONE);
});

test('more than one page of hidden homes can be reached', async () => {
  const ids = Array.from({ length: 60 }, (_, index) => String(index + 41));
  await open({ AllHiddenListingIds: listOf(...ids) });
  await screen.findAllByText('Unhide listing');
  const countRows = () => getList().props.data.length;
  expect(countRows()).toBe(25);
  for (const count of [50, 60]) {
    fireEvent(getList(), 'endReached');
    await waitFor(() => expect(countRows()).toBe(count));
  }
});

test('the home that is pressed is unhidden, and the rows keep their places', async () => {
  const { sent } = await open({ AllHiddenListingIds: listOf('31', '32', '33') });
  await screen.findAllByText('Unhide listing');
  fireEvent.press(screen.getAllByText('Unhide listing')[1]!);

  await screen.findByText('Hide again');
  expect(sent('UnhideListing')).toEqual([{ listingId: '32' }]);
  expect(getList().props.data).toEqual(['31', '32', '33']);
});

test('a row stays through an unhide, and turns back when hiding it again fails', async () => {
  const { answers, sent, toasts } = await open({ AllHiddenListingIds: listOf('21'), HideListing: FAILS });
  fireEvent.press(await screen.findByText('Unhide listing'));
  answers.AllHiddenListingIds = listOf();
  fireEvent.press(await screen.findByText('Hide again'));
  await screen.findByText('Unhide listing');

  await screen.findByText('Hide again');
  expect(sent('UnhideListing')).toEqual([{ listingId: '21' }]);
  expect(toasts()).toMatchObject([{ type: 'error' }]);
});

test('a home shows its photos and opens from its row, hidden or not', async () => {
  const { route } = await open({ AllHiddenListingIds: listOf('51', '52') });
  const title = await screen.findByText('Home 52');
  const photos = () =>
    screen
      .UNSAFE_getAllByType(Picture)
      .map(({ props }) => String(props.source))
      .filter((source) => source.endsWith('.jpg'));
  expect(photos()).toEqual(['front-51.jpg', expect.stringMatching(/hall\.jpg$/)]);
  expect(screen.getByText('1/2')).toBeOnTheScreen();
  fireEvent.press(title);
  expect(route()).toMatchObject({ name: SCREEN.LISTING_DETAILS, params: { listingId: '52' } });

  act(goBack);
  fireEvent.press((await screen.findAllByText('Unhide listing'))[0]!);
  await screen.findByText('Hide again');
  expect(photos()).toContain('front-51.jpg');
  const row = within(screen.getByTestId(/unhidden/));
  expect(row.getByText('£510,000')).toBeOnTheScreen();
  fireEvent.press(row.getByText('51 High Street'));
  expect(route()).toMatchObject({ name: SCREEN.LISTING_DETAILS, params: { listingId: '51' } });
});
