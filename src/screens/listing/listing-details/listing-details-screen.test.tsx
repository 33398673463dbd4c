/*
 * Runs the listing screen inside the app's navigation against prepared network answers, and checks
 * what is shown, where presses lead, and which requests and events go out. Most tests start with
 * `openListing`, which lays a few changes over a sample listing and waits until the page is ready.
 * Tests of a refused or failed request call `renderScreen` themselves, since the save button that
 * `openListing` waits for belongs to a loaded listing.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { CAROUSEL_ASPECT_RATIO } from '@/design-system/carousel';
import { HEADER_ROW_HEIGHT } from '@/design-system/header';
import { GET_LISTINGS_DETAILS_QUERY } from '@/graphql';
import { aboutListing } from '@/features/listing/model';
import { navigationRef, SCREEN } from '@/navigation';
import { share } from '@/platform/system/share';
import { AmplitudeFlag } from '@/services/flags';
import { client } from '@/services/network';
import { chooseFromPicker } from '@test/choose-from-picker';
import { FAILS, renderScreen, type RenderOptions } from '@test/render-screen';
import { DOWN, sampleAnswer } from '@test/sample-answers';

import * as bullets from './components/description/get-bullet-text';
import type { ListingDetails } from './listing-details';

// Keeps the real share sheet out of the tests; the test of sharing sets the outcome.
jest.mock('@/platform/system/share', () => ({ share: jest.fn() }));

/**
 * Shared by the tests, so each one spreads it into a new object instead of changing it.
 */
const SAMPLE = sampleAnswer(GET_LISTINGS_DETAILS_QUERY).listingDetails as ListingDetails;
const PHOTO = SAMPLE.propertyImage![0]!;

async function openListing(changes: Partial<ListingDetails> = {}, options: RenderOptions = {}) {
  // `changes` come last and can override the status and the empty widget list.
  const listingDetails = { ...SAMPLE, publicationStatus: 'Live', staticWidgets: [], ...changes };
  // `options` are spread after the default answer. A test that brings its own `answers` therefore
  // replaces the listing built here, and its `changes` have no effect.
  const app = await renderScreen(
    SCREEN.LISTING_DETAILS,
    { listingId: '1' },
    { answers: { getListingDetails: { listingDetails } }, ...options },
  );
  // The button is the sign that the listing has arrived and been drawn.
  await screen.findByTestId('listing-details-save-button');
  return app;
}

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('listing-details-screen'), { nativeEvent: { contentOffset: { y } } });
/**
 * Gives null while the header is still clear, where a `getBy` query would throw.
 */
const solidTitle = () => screen.queryByTestId('listing-details-screen-header-title');

test('the header turns solid where the photo ends, and scrolling redraws no section', async () => {
  // Counts calls made while the description is drawn, as a measure of how often that section
  // renders.
  const drawSection = jest.spyOn(bullets, 'getBulletText');
  await openListing({ pricing: { ...SAMPLE.pricing!, label: '£300,000' } });
  const draws = drawSection.mock.calls.length;
  // The photo's height less the header row: a photo 260 high and a row of 56 would give 204.
  const threshold = Dimensions.get('window').width / CAROUSEL_ASPECT_RATIO.phone - HEADER_ROW_HEIGHT;

  const isSolidAt = (y: number) => {
    scrollTo(y);
    return solidTitle() !== null;
  };

  // The positions are visited in this order, so the final 0 checks that the header turns clear
  // again after being solid.
  expect([threshold - 1, threshold, 2000, 0].map(isSolidAt)).toEqual([false, true, true, false]);
  // Without this, the next check would also pass if the spy had never been called.
  expect(draws).toBeGreaterThan(0);
  expect(drawSection).toHaveBeenCalledTimes(draws);

  // The list above ended at 0, where there is no title to read.
  scrollTo(threshold);
  expect(solidTitle()).toHaveTextContent('£300,000');
});

test('below two other listings a page draws only its frame, and is as it was when it comes back', async () => {
  const pricing = { ...SAMPLE.pricing!, internalValue: 300_000 };
  await openListing({ features: null, detailedDescription: 'Two floors', pricing });
  // These three steps leave state in the page, an opened text and two calculator inputs, that has
  // to survive being covered.
  fireEvent.press(screen.getByText('Read more'));
  chooseFromPicker('Loan term', '10 yrs');
  fireEvent.changeText(screen.getByTestId('mortgage-calculator-interest-rate'), '3');
  // Pages under the top one count as hidden, and queries skip hidden elements unless told
  // otherwise.
  const countDrawn = () =>
    screen.getAllByText('Features and description', { includeHiddenElements: true }).length;
  // Pushing adds another page of the same route to the stack, where changing the params would
  // reuse the open one.
  const open = (listingId: string) =>
    act(async () => navigationRef.dispatch(StackActions.push(SCREEN.LISTING_DETAILS, { listingId })));

  await open('2');
  await waitFor(() => expect(countDrawn()).toBe(2));
  // Three pages are now on the stack but only two draw their sections: the first has been cut down
  // to its frame.
  await open('3');
  await waitFor(() => expect(countDrawn()).toBe(2));

  // Goes back over both pages at once to the first.
  await act(async () => navigationRef.dispatch(StackActions.pop(2)));
  await waitFor(() => expect(countDrawn()).toBe(1));
  expect(screen.getByText('Read less')).toBeOnTheScreen();
  expect(screen.getByTestId('mortgage-calculator-interest-rate')).toHaveDisplayValue('3');
  // £2,607 a month repays £270,000, nine tenths of the price, over 120 months at 0.25% a month. It
  // can only come out if the term and the rate were both kept.
  expect(screen.getByTestId('calculator-sale-result')).toHaveTextContent('£2,607per month');
});

test('a link that leads on to another known listing shows that one from its start', async () => {
  // Answers according to the id asked for: listing 2 is labelled £200,000 and has the value
  // 200,000, so the two listings can be told apart.
  const getListingDetails = ({ listingId }: object & { listingId?: unknown }) => ({
    listingDetails: {
      ...SAMPLE,
      listingId: String(listingId),
      publicationStatus: 'Live',
      detailedDescription: 'Old',
      pricing: {
        ...SAMPLE.pricing!,
        label: `£${listingId}00,000`,
        internalValue: Number(listingId) * 100_000,
      },
    },
  });
  await openListing({}, { answers: { getListingDetails } });
  // Puts listing 2 into the cache beforehand. The switch then needs no loading page, which might
  // otherwise clear the old state by itself.
  await client.query({ query: GET_LISTINGS_DETAILS_QUERY, variables: aboutListing('2') });
  // Opens the text and scrolls down, so that there is something that must not carry over.
  fireEvent.press(screen.getByText('Read more'));
  scrollTo(2000);
  // Changes the params of the open page without adding a page to the stack.
  act(() => navigationRef.setParams({ listingId: '2' } as never));
  expect(await screen.findByText('Read more')).toBeOnTheScreen();
  expect(solidTitle()).toBeNull();
  expect(screen.getByDisplayValue('£200,000')).toBeOnTheScreen();
});

/**
 * A request that succeeds but brings an error in place of the listing, unlike `FAILS`.
 */
const refusal = (errorCode: string) => ({
  listingDetails: { __typename: 'ListingResultError', errorCode },
});

// For a listing that is missing or expired the button leads to the search page and sends nothing.
// For the other two it stays and asks once more.
test.each([
  ['NOT_FOUND', SCREEN.SEARCH_HOME, 0, refusal('NOT_FOUND')],
  ['EXPIRED', SCREEN.SEARCH_HOME, 0, refusal('EXPIRED')],
  ['APPLICATION_ERROR', SCREEN.LISTING_DETAILS, 1, refusal('APPLICATION_ERROR')],
  ['a lost connection', SCREEN.LISTING_DETAILS, 1, FAILS],
])('after %s, "Try again" leads to %s, and asks for the listing %i times', async (...given) => {
  const [, name, times, getListingDetails] = given;
  const { sent, route } = await renderScreen(
    SCREEN.LISTING_DETAILS,
    { listingId: '1' },
    { answers: { getListingDetails } },
  );
  const button = await screen.findByText('Try again');
  // Counted just before the press, so that only requests caused by the button are measured.
  const earlier = sent('getListingDetails').length;
  fireEvent.press(button);

  // Waiting for the route first matters where no request is expected, as a count of 0 would
  // already hold before the press took effect.
  await waitFor(() => expect(route()?.name).toBe(name));
  await waitFor(() => expect(sent('getListingDetails')).toHaveLength(earlier + times));
});

// Each row removes a different group of fields, so a failure points to the part that cannot do
// without them. `DOWN` marks a field that failed to load.
test.each<Partial<ListingDetails>>([
  { content: null, staticWidgets: null, propertyImage: null, pricing: null, features: null, tags: null },
  { location: null, counts: null, listingUris: null, pointsOfInterest: null, displayAddress: null },
  { content: { ...SAMPLE.content!, floorPlan: null }, tags: [null] },
  { section: 'to-rent', features: { ...SAMPLE.features!, flags: null, bullets: null } },
  { viewCount: DOWN as never },
  { staticWidgets: [{ ...SAMPLE.staticWidgets![0]!, meta: null }] },
])('a listing with gaps still shows (%#)', async (gaps) => {
  // The title is set after the gaps, so there is one known heading to look for in each case.
  await openListing({ ...gaps, title: 'A cottage' });

  expect(screen.getByRole('heading', { name: 'A cottage' })).toBeOnTheScreen();
});

test('an agent that failed to load is not told as none, and can be asked for again', async () => {
  const listingDetails = { ...SAMPLE, publicationStatus: 'Live', branchV2: DOWN as object };
  await openListing({}, { answers: { getListingDetails: { listingDetails } } });
  expect(screen.getByText('We couldn’t load the agent’s details.')).toBeOnTheScreen();

  // The prepared answer refers to this same object, so the next request finds the agent present.
  listingDetails.branchV2 = { branchId: 7 };
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByLabelText('Email agent')).toBeOnTheScreen();
});

test('each room is counted as what it is, below the address and beside the energy rating', async () => {
  // Three different numbers, so that a count under the wrong label is noticed.
  const counts = { ...SAMPLE.counts!, numBedrooms: 3, numBathrooms: 2, numLivingRooms: 1 };
  const derivedEPC = { ...SAMPLE.derivedEPC!, efficiencyRating: 'C' };
  await openListing({ displayAddress: 'Lime Walk', counts, derivedEPC });
  expect(screen.getByText('Lime Walk')).toBeOnTheScreen();

  for (const label of ['3 bedrooms', '2 bathrooms', '1 living rooms'])
    expect(screen.getByLabelText(label)).toBeOnTheScreen();
  expect(screen.getByText('EPC rating: C')).toBeOnTheScreen();
});

test.each([
  ['the agent', [], '1200 sq ft'],
  ['official records, which it explains', [AmplitudeFlag.SIZE_DISPLAY], '~ 900 sq ft'],
])('a plot without rooms shows its size, from %s', async (_source, flags, size) => {
  // The two sources give different sizes, 1200 and 900, so the text shows which one was used. The
  // flag alone decides between them.
  const floorArea = { ...SAMPLE.floorArea!, value: 1200, unitsLabel: 'sq ft' };
  const ingested = { ...SAMPLE.ingested!, sizeSqft: 900, sizeSource: 'EPC' };
  const { route } = await openListing({ counts: null, derivedEPC: null, floorArea, ingested }, { flags });
  expect(screen.getByText(size)).toBeOnTheScreen();

  // The explanation belongs only to the size from official records.
  if (flags.length === 0) return;
  fireEvent.press(screen.getByLabelText('Size information'));
  expect(route()?.params).toMatchObject({ type: 'listing-size-info' });
});

// The value is 300,000 in each row, so it is the label that decides whether there is a calculator.
test.each([
  ['£300,000', true],
  ['POA', false],
  [null, false],
])('the price %j has a calculator and its shortcut: %s', async (label, isOffered) => {
  await openListing({ pricing: { ...SAMPLE.pricing!, label, internalValue: 300_000 } });

  expect(screen.queryByTestId('listing-details-screen-mortgage-calculator') !== null).toBe(isOffered);
  // The amount is looked up as an input's value, so the printed price does not count.
  expect(screen.queryAllByDisplayValue('£300,000')).toHaveLength(isOffered ? 1 : 0);
  expect(screen.queryByText('See how much I could borrow') !== null).toBe(isOffered);
});

test.each([
  ['for-sale', 'Mortgage calculator'],
  ['new-homes', 'Mortgage calculator'],
  ['to-rent', 'Could you afford to buy?'],
])('a home %s has the calculator "%s"', async (section, title) => {
  await openListing({ section });
  expect(screen.getByRole('heading', { name: title })).toBeOnTheScreen();
});

// The new price arrives through the cache, with the page open and no new request.
test('a price that is reduced while the page is open is the one that its calculator works with', async () => {
  await openListing({ pricing: { ...SAMPLE.pricing!, internalValue: 300_000 } });
  const pricing = { internalValue: 290_000 };
  const listingDetails = { __typename: 'ListingData', listingId: '1', publicationStatus: 'Live', pricing };
  // `sampleAnswer` fills in the remaining fields, as the write needs a complete answer to the
  // query.
  const data = sampleAnswer(GET_LISTINGS_DETAILS_QUERY, { listingDetails });
  act(() => {
    // The variables must match those of the page's own query, or the write would land in another
    // cache entry.
    client.writeQuery({ query: GET_LISTINGS_DETAILS_QUERY, variables: aboutListing('1'), data });
  });
  expect(await screen.findByDisplayValue('£290,000')).toBeOnTheScreen();
});

// The price label is £1 in each row. Four of the qualifiers hide it, while "Offers over" is
// printed in front of it, with no space between the two texts.
test.each([
  ['POA', 'Price coming soon'],
  ['Coming soon', 'Price coming soon'],
  ['Sale by tender', 'Price coming soon'],
  ['Non quoting', 'Price coming soon'],
  ['Offers over', 'Offers over£1'],
])(
  'a home under offer says so, and one that is "%s" has the price "%s"',
  async (priceQualifierLabel, price) => {
    await openListing({
      statusSummary: { ...SAMPLE.statusSummary!, label: 'Under offer' },
      pricing: { ...SAMPLE.pricing!, label: '£1', priceQualifierLabel },
      tags: ['Chain free', 'Shared ownership'].map((label) => ({ ...SAMPLE.tags![0]!, label })),
    });
    expect(screen.getByText('UNDER OFFER')).toBeOnTheScreen();
    // Shared ownership stands among the savings.
    expect(screen.getByText('CHAIN FREE')).toBeOnTheScreen();
    expect(screen.queryByText('SHARED OWNERSHIP')).toBeNull();
    expect(screen.getByTestId('listing-details-screen-listing-price-info')).toHaveTextContent(price);

    // The help button need not be there, so it is pressed only if found. The explanation must
    // appear exactly when the price is withheld.
    const help = screen.queryByTestId('listing-details-screen-listing-price-info-toggle-modal-button');
    if (help) fireEvent.press(help);
    expect(screen.queryByText("Why it's missing") !== null).toBe(price === 'Price coming soon');
  },
);

test('a signed-out save leads to sign-in for that home, and reports no price where there is none', async () => {
  // A missing value must stay missing in the event and not turn into 0, which the last check looks
  // for.
  const pricing = { ...SAMPLE.pricing!, internalValue: null };
  const { events, route } = await openListing({ listingId: '57', pricing });

  fireEvent.press(screen.getByTestId('listing-details-save-button'));

  await waitFor(() => expect(events('Click Save Listing')).toHaveLength(1));
  // The sign-in page is given the listing's id, so that it knows which home the save was for.
  expect(route()?.params).toMatchObject({ action: { listingId: '57' } });
  expect(JSON.stringify(events('Click Save Listing'))).not.toContain('"price":"0"');
});

test('gallery buttons count what there is, and a longitude of 0 is no place', async () => {
  // The latitude and the rest of the location stay as they were, so the 0 alone must remove both
  // buttons.
  const coordinates = { ...SAMPLE.location!.coordinates!, longitude: 0 };
  await openListing({
    propertyImage: [PHOTO],
    content: { ...SAMPLE.content!, floorPlan: [PHOTO, PHOTO] },
    location: { ...SAMPLE.location!, coordinates },
  });

  expect(screen.getByText('1 Photo')).toBeOnTheScreen();
  expect(screen.getByText('2 Floor plans')).toBeOnTheScreen();
  // Anchored at both ends, so longer texts that merely contain "Map" do not match.
  expect(screen.queryByText(/^(Map|Street view)$/)).toBeNull();
});

// The finders are functions because nothing is rendered yet when this table is built. The photo's
// row expects no particular tab, so only the listing is checked there.
test.each([
  ['the photo', () => screen.getByTestId('carousel-image'), {}],
  ['the count of photos', () => screen.getByText('1 Photo'), { initialTab: 'Images' }],
  ['the count of floor plans', () => screen.getByText('1 Floor plan'), { initialTab: 'Floor plans' }],
  ['"Map"', () => screen.getByText('Map'), { initialTab: 'Map' }],
  ['"Street view"', () => screen.getByText('Street view'), { initialTab: 'Street view' }],
])('%s opens the gallery', async (_what, find, params) => {
  const { route } = await openListing({
    propertyImage: [PHOTO],
    content: { ...SAMPLE.content!, floorPlan: [PHOTO] },
  });
  fireEvent.press(find());
  await waitFor(() => expect(route()?.name).toBe(SCREEN.LISTING_DETAILS_GALLERY));
  expect(route()?.params).toMatchObject({ listingDetails: { listingId: SAMPLE.listingId }, ...params });
});

test('a home for sale never shows the terms of a tenancy', async () => {
  // Fees are supplied on purpose: the link to them must be absent because of the section, not for
  // want of text.
  await openListing({ section: 'for-sale', administrationFees: '<p>Deposit</p>' });

  expect(screen.queryByText(/^(Tenancy Info|Available .*)$/)).toBeNull();
});

test('a home to let tells the terms of its tenancy', async () => {
  const features = {
    ...SAMPLE.features!,
    flags: {
      ...SAMPLE.features!.flags!,
      availableFromDate: '2099-03-03',
      furnishedState: { __typename: 'NamedLabel' as const, name: 'furnished', label: 'Furnished' },
    },
  };
  const { route } = await openListing({ section: 'to-rent', administrationFees: '<p>Deposit</p>', features });
  expect(screen.getByText('Available from 3rd Mar 2099')).toBeOnTheScreen();
  expect(screen.getByText('Furnished')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('Tenancy Info'));
  // The fees reach the information page as the HTML that the listing holds.
  expect(route()).toMatchObject({ name: SCREEN.INFO, params: { html: '<p>Deposit</p>' } });
});

// Columns are the outcome, the toasts and the number of share events. A dismissed sheet is still
// reported, but without a toast; a failure shows an error and reports nothing.
test.each([
  ['shared', [], 1],
  ['dismissed', [], 1],
  ['copied', ['success'], 1],
  ['failed', ['error'], 0],
] as const)('a link that was %s', async (outcome, toasts, events) => {
  // Has to be set before the press, which calls `share`.
  jest.mocked(share).mockResolvedValue(outcome);
  const app = await openListing({ listingUris: { ...SAMPLE.listingUris!, detail: '/for-sale/details/5/' } });

  fireEvent.press(screen.getByLabelText('Share'));
  // The listing holds only a path, and what is shared must be a full address ending in it.
  const url = expect.stringMatching(/^http.*\/for-sale\/details\/5\/$/);
  expect(share).toHaveBeenLastCalledWith(expect.objectContaining({ url }));

  // Both checks sit in one wait because toast and event follow only after the promise from `share`
  // settles.
  await waitFor(() => {
    expect(app.toasts().map(({ type }) => type)).toEqual(toasts);
    expect(app.events('Click Share Listing')).toHaveLength(events);
  });
});
