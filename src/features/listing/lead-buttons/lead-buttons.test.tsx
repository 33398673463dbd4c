import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';

import { ERROR_MESSAGE } from '@/config';
import { getContactedListings } from '@/features/listing/model';
import { goBack, navigationRef, SCREEN } from '@/navigation';
import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { setCookieConsent } from '@/services/cookie-consent';
import { logger } from '@/utils/logger';
import { passTime } from '@test/pass-time';
import { FAILS, HANGS, renderScreen, type RenderOptions } from '@test/render-screen';

const BRANCH = {
  branchId: 12,
  branchName: 'Lyle',
  redirectPhone: '01632 1',
  redirectLettingsPhone: '01632 2',
};
const TRACKED = {
  createDynamicAgentPhone: { __typename: 'DynamicAgentPhoneResultSuccess', phone: '0306 9' },
};
const refused = (errorCode: string) => ({
  createDynamicAgentPhone: { __typename: 'DynamicAgentPhoneResultError', errorCode },
});

async function openListing(listing: object, { answers, ...options }: RenderOptions = {}) {
  const listingDetails = {
    __typename: 'ListingData',
    listingId: '5',
    publicationStatus: 'Live',
    section: 'for-sale',
    branchV2: BRANCH,
    ...listing,
  };
  const app = await renderScreen(
    SCREEN.LISTING_DETAILS,
    { listingId: '5', featuredType: 'premium', semanticScore: 0.8 },
    { ...options, answers: { getListingDetails: { listingDetails }, ...answers } },
  );
  await screen.findByLabelText('Email agent');
  return app;
}

const dialled = () => jest.mocked(Linking.openURL).mock.calls.map(([address]) => address);

/** `AppState` is a stand-in here, so the listeners hear it from the test. */
const comeBack = () =>
  act(() => jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener('active')));

async function callTwice() {
  const button = screen.getByLabelText('Call agent');
  fireEvent.press(button);
  fireEvent.press(button);
  await passTime(3000);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Linking, 'openURL').mockResolvedValue(true).mockClear();
});
afterEach(() => jest.useRealTimers());

it('dials the tracking number, which is asked for in the name of this user and listing', async () => {
  const { sent, events } = await openListing(
    {},
    {
      user: {},
      answers: { createDynamicAgentPhone: TRACKED },
      prepare: () => setCookieConsent({ necessary: true, advertising: true, personalised: false }),
    },
  );
  await callTwice();

  expect(dialled()).toEqual(['tel:03069']);
  expect(sent('createDynamicAgentPhone')).toMatchObject([
    {
      input: {
        listingId: 5,
        branchId: 12,
        userUuid: 'uuid-7',
        userAnonymousId: 'anonymous-id',
        userConsent: false,
        ecommerceVariant: 'premium',
      },
    },
  ]);
  expect(getContactedListings()).toEqual(['5']);
  expect(events('Click Call Agent')).toMatchObject([
    { taxonomy: { ecommerce_variant: 'premium', context_dim_2: 'semantic_score:0.8' } },
  ]);
});

it.each([30, 200, 700])(
  'a second tap after %i ms, while the dialler comes up, is no second call',
  async (pause) => {
    const { events } = await openListing({}, { answers: { createDynamicAgentPhone: TRACKED } });
    const button = screen.getByLabelText('Call agent');

    fireEvent.press(button);
    await passTime(pause);
    fireEvent.press(button);
    await passTime(3000);
    expect(dialled()).toHaveLength(1);
    expect(events('Click Call Agent')).toHaveLength(1);

    fireEvent.press(button);
    await passTime(100);
    comeBack();
    fireEvent.press(button);
    await passTime(100);
    expect(dialled()).toHaveLength(3);
  },
);

it.each([
  ['no number is free', refused('no_numbers_found'), []],
  ['it is refused', refused('auth_failure'), ['Error with createDynamicAgentNumber mutation: auth_failure']],
  ['the request fails', FAILS, []],
  ['no answer comes', HANGS, []],
])('dials the branch within three seconds when %s', async (_, createDynamicAgentPhone, errorLines) => {
  await openListing({}, { answers: { createDynamicAgentPhone } });
  const error = jest.spyOn(logger, 'error').mockClear();
  await callTwice();

  expect(dialled()).toEqual(['tel:016321']);
  expect(screen.getByLabelText('Call agent')).not.toBeBusy();
  expect(error.mock.calls.map(([line]) => line)).toEqual(errorLines);
});

it('gives the number, on one line, where there is no dialler', async () => {
  const { toasts } = await openListing({}, { answers: { createDynamicAgentPhone: TRACKED } });
  jest.mocked(Linking.openURL).mockRejectedValueOnce(new Error('No Activity found to handle Intent'));
  fireEvent.press(screen.getByLabelText('Call agent'));
  await passTime(3000);

  expect(toasts()).toMatchObject([{ text: 'To call the agent, dial 0306\u00a09 from a phone.' }]);
});

it('dials the branch when Firebase never answers', async () => {
  await openListing({}, { answers: { createDynamicAgentPhone: TRACKED } });
  const read = jest.spyOn(firebaseAnalyticsClient, 'getSessionId').mockReturnValue(new Promise(() => {}));
  await callTwice();
  read.mockRestore();

  expect(dialled()).toEqual(['tel:016321']);
});

it.each([
  [BRANCH, 'tel:016322'],
  [{ ...BRANCH, redirectLettingsPhone: null }, 'tel:016321'],
])('prefers the lettings number for a rental', async (branchV2, address) => {
  await openListing({ section: 'to-rent', branchV2 }, { answers: { createDynamicAgentPhone: FAILS } });
  await callTwice();
  expect(dialled()).toEqual([address]);
});

it('offers only "Enquire" for a new home without a number, and opens one form on a double tap', async () => {
  const { route, events } = await openListing({
    section: 'new-homes',
    branchV2: { ...BRANCH, redirectPhone: null },
    location: { uprn: '100', postalCode: 'OX2 6RJ' },
    propertyImage: [{ filename: 'front.jpg' }, { filename: 'back.jpg' }],
  });
  expect(screen.queryByLabelText('Call agent')).toBeNull();

  const button = screen.getByText('Enquire');
  fireEvent.press(button);
  fireEvent.press(button);

  await waitFor(() => expect(events('Click Email Agent')).toHaveLength(1));
  expect(route()).toMatchObject({
    name: SCREEN.CONTACT_AGENT,
    params: {
      agent: 'Lyle',
      branchId: 12,
      uprn: '100',
      image: { filename: 'front.jpg' },
      featuredType: 'premium',
      semanticScore: 0.8,
    },
  });
});

const openPhotos = () => fireEvent.press(screen.getByTestId('listing-details-screen-image-gallery'));
const openAnother = () =>
  navigationRef.dispatch(StackActions.push(SCREEN.LISTING_DETAILS, { listingId: '6' }));
const openForm = () => fireEvent.press(screen.getByLabelText('Email agent'));
const callAgain = () => fireEvent.press(screen.getByLabelText('Call agent'));

it.each([
  ['to the photos', [openPhotos], 1],
  ['back', [goBack], 1],
  ['to another home', [openAnother], 0],
  ['to another home and back', [openAnother, goBack], 0],
  ['to the form', [openForm], 0],
  ['to the form and back, and calls again,', [openForm, goBack, callAgain], 1],
])('whoever goes %s while the number comes', async (_, moves, calls) => {
  const { route } = await openListing({}, { answers: { createDynamicAgentPhone: HANGS } });
  const { key } = route()!;
  fireEvent.press(screen.getByLabelText('Call agent'));
  for (const move of moves) {
    act(move);
    await passTime(500);
  }
  if (moves.length === 1) expect(route()?.key).not.toBe(key);
  await passTime(3000);

  expect(dialled()).toHaveLength(calls);
});

async function openResults(options?: RenderOptions) {
  const regular = [{ listingId: '5', branch: { branchId: 12, name: 'Lyle', phone: '01632 1' } }];
  const app = await renderScreen(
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
      ...options,
      answers: {
        searchListingsApp: { searchListings: { listings: { regular, featured: [], extended: [] } } },
        createDynamicAgentPhone: TRACKED,
        getListingDetails: { listingDetails: { __typename: 'ListingData', publicationStatus: 'Live' } },
        ...options?.answers,
      },
    },
  );
  await screen.findByLabelText('Call agent');
  return app;
}

it('offers a call only where an agent has a number', async () => {
  const branch = { branchId: 12, name: 'Lyle', phone: '' };
  const regular = [
    { listingId: '5', branch: { ...branch, phone: '01632 1' } },
    { listingId: '6', branch },
  ];
  const searchListingsApp = { searchListings: { listings: { regular, featured: [], extended: [] } } };
  await openResults({ answers: { searchListingsApp } });
  expect(screen.getAllByLabelText('Email agent')).toHaveLength(2);
  expect(screen.getAllByLabelText('Call agent')).toHaveLength(1);
});

it.each([
  ['opens no form over another search than that of the card', 'Live'],
  ['tells nobody who has gone to another search that the home has left the market', 'Expired'],
])('%s', async (_, publicationStatus) => {
  const listingDetails = { __typename: 'ListingData', publicationStatus };
  const { route, toasts } = await openResults({ answers: { getListingDetails: { listingDetails } } });
  fireEvent.press(screen.getByLabelText('Email agent'));
  act(() => navigationRef.setParams({ key: 'another' } as never));
  await passTime(3000);

  expect(route()?.name).toBe(SCREEN.SEARCH_RESULTS);
  expect(toasts()).toEqual([]);
});

it('opens the form though the search is saved meanwhile', async () => {
  const { route } = await openResults({ user: {} });
  fireEvent.press(screen.getByLabelText('Email agent'));
  act(() => navigationRef.setParams({ savedSearchId: '7' } as never));
  await passTime(3000);

  expect(route()).toMatchObject({ name: SCREEN.CONTACT_AGENT, params: { agent: 'Lyle', branchId: 12 } });
  expect(getContactedListings()).toEqual([]);
});

const ERROR = { __typename: 'ListingResultError', message: 'No listing' };

it.each([
  ['has left the market', { __typename: 'ListingData', publicationStatus: 'Expired' }, 'Listing unavailable'],
  ['is gone', { ...ERROR, errorCode: 'NOT_FOUND' }, 'Listing unavailable'],
  ['could not be loaded', { ...ERROR, errorCode: 'REQUEST_TIMEOUT' }, ERROR_MESSAGE.SOMETHING_WENT_WRONG],
])('opens no form for a home that %s, and says so', async (_, listingDetails, heading) => {
  const { route, toasts } = await openResults({ answers: { getListingDetails: { listingDetails } } });
  fireEvent.press(screen.getByLabelText('Email agent'));
  await passTime(3000);

  expect(route()?.name).toBe(SCREEN.SEARCH_RESULTS);
  expect(toasts()).toMatchObject([{ type: 'error', heading }]);
});

it('dials once from a card of the results for a double tap, and again when asked again', async () => {
  const { sent } = await openResults();
  await callTwice();
  expect(dialled()).toEqual(['tel:03069']);
  expect(sent('createDynamicAgentPhone')).toMatchObject([{ input: { listingId: 5, branchId: 12 } }]);
  expect(getContactedListings()).toEqual(['5']);
  await callTwice();
  expect(dialled()).toEqual(['tel:03069', 'tel:03069']);
});
