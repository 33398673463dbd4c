import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { FAILS, renderScreen } from '@test/render-screen';

import { SCREEN } from '@/navigation';
import { showHome } from '@/services/current-user';

const LISTING = {
  __typename: 'ListingData',
  listingId: '7',
  publicationStatus: 'Live',
  branchV2: { branchId: 31 },
};
const CONTACT = "I'm interested in buying this property";

const open = (listingDetails: object, uprn?: string) =>
  renderScreen(
    SCREEN.MY_HOME_LISTING_CARD,
    { listingId: '7', featuredType: 'premium' },
    { user: {}, answers: { getListingDetails: { listingDetails } }, prepare: () => showHome(uprn) },
  );

test.each([
  ['View full listing details', 'View Full Listing Details', SCREEN.LISTING_DETAILS, { listingId: '7' }],
  [
    'Get an agent valuation',
    'Agent Valuation Clickout',
    SCREEN.WEB_VIEW,
    { url: expect.stringMatching(/\/5\/sell\/find-agents\/\?branchIds=31$/), withCredentials: true },
  ],
  [
    CONTACT,
    'Click Email Agent',
    SCREEN.CONTACT_AGENT,
    { featuredType: 'premium', analyticsTaxonomy: { activity: 'contact_agent' } },
  ],
])('"%s" is counted once and leads on', async (label, eventName, name, params) => {
  const { route, events } = await open(LISTING, '5');

  const control = await screen.findByText(label);
  fireEvent.press(control);
  fireEvent.press(control);

  expect(route()).toMatchObject({ name, params });
  await waitFor(() =>
    expect(events(eventName)).toMatchObject([{ taxonomy: { screen: 'myHomeListingCard' } }]),
  );
});

test('an expired listing leads to nobody, and without a home there is nothing to value', async () => {
  await open({ ...LISTING, publicationStatus: 'Expired' });

  expect(await screen.findByRole('button', { name: 'Get an agent valuation' })).toBeDisabled();
  expect(screen.queryByText(CONTACT)).toBeNull();
  expect(screen.queryByText('View full listing details')).toBeNull();
});

test('a listing that could not be loaded can be asked for again, and shows photos without the agent', async () => {
  const answers = { getListingDetails: FAILS };
  const { route } = await renderScreen(
    SCREEN.MY_HOME_LISTING_CARD,
    { listingId: '7' },
    { user: {}, answers },
  );
  const retry = await screen.findByText('Try again');

  answers.getListingDetails = { listingDetails: LISTING };
  fireEvent.press(retry);
  expect(await screen.findByText(CONTACT)).toBeOnTheScreen();

  fireEvent.press(screen.getByTestId('listing-details-screen-image-gallery'));
  expect(route()).toMatchObject({ name: SCREEN.LISTING_DETAILS_GALLERY, params: { hideCTA: true } });
  expect(screen.queryByLabelText('Email agent')).toBeNull();
});

test.each([
  ['EXPIRED', 'Listing unavailable'],
  ['NOT_FOUND', 'Something went wrong'],
])('the error %s reads "%s"', async (errorCode, words) => {
  await open({ __typename: 'ListingResultError', errorCode, message: '' });

  expect(await screen.findByText(words)).toBeOnTheScreen();
});
