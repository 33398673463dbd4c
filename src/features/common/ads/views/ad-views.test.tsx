/*
 * Tests both kinds of ad through the public components, with the ads library mocked. Each native
 * request is held open in answers until a test settles it through serve or reject, so a test
 * decides when and in what order ads arrive. Requests are numbered from 0 in the order they were
 * made, and serve returns the fake ad whose spies show what was counted, tapped or released. The
 * slot is mostly driven by rerendering it with new props, as a list does when it recycles a row.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { CustomNativeAd, GAMBannerAd } from 'react-native-google-mobile-ads';

import { ExperianAd, NativeAd, type NativeAdProps } from '@/features/common/ads';
import { USER } from '@/graphql';
import { goBack, navigate, SCREEN } from '@/navigation';
import { adsClient } from '@/platform/vendors/ads';
import { setCookieConsent } from '@/services/cookie-consent';
import { client } from '@/services/network';
import { storage, StorageKeys } from '@/storage';
import { delay } from '@/utils/async';
import { logger } from '@/utils/logger';
import { renderScreen } from '@test/render-screen';
import { sampleAnswer } from '@test/sample-answers';

const create = jest.mocked(CustomNativeAd.createForAdRequest);
const wrapper = (props: PropsWithChildren) => (
  <ApolloProvider client={client}>{props.children}</ApolloProvider>
);
const slot = (props?: Partial<NativeAdProps>) => <NativeAd adUnitId="/unit" isVisible={false} {...props} />;

/**
 * Filled by the mocked request: answers[n] settles the request with number n, and until then its
 * slot stays loading.
 */
let answers: { resolve(ad: unknown): void; reject(error: Error): void }[];
let report: jest.SpyInstance;

/** Answers a request as the ads library would. */
async function serve(request: number, texts: Record<string, string>, customFormatId = '11982657') {
  // Stands for the library's ad object. A text the test did not give reads as null, and there are
  // no images, so a layout shows its form without pictures.
  const ad = {
    adId: `ad-${request}`,
    customFormatId,
    getText: (key: string) => texts[key] ?? null,
    getImage: () => null,
    recordImpression: jest.fn(),
    performClick: jest.fn(async () => {}),
    destroy: jest.fn(),
  };
  // The asynchronous act lets the code that waits on the promise run, and its state updates land,
  // before the test looks at the screen.
  await act(async () => answers[request]?.resolve(ad));
  return ad;
}

/**
 * Writes the user into the Apollo cache, from which the hooks read it; null stands for a
 * signed-out user.
 */
const beUser = (userUuid: string | null) =>
  client.writeQuery({
    query: USER,
    data: sampleAnswer(USER, { user: { loggedIn: userUuid !== null, userUuid } }),
  });

// The array is replaced and the mock reset together, so that request numbers start from 0 in each
// test. Ads count as enabled and the user as signed out unless a test says otherwise.
beforeEach(() => {
  answers = [];
  create
    .mockReset()
    .mockImplementation(() => new Promise((resolve, reject) => answers.push({ resolve, reject })));
  report = jest.spyOn(logger, 'captureException').mockReset().mockImplementation();
  jest.spyOn(adsClient, 'isEnabled').mockReturnValue(true);
  storage.clearAll();
  beUser(null);
});

// The props are built anew for the second render, so the single call shows that inputs are
// compared by content and not by identity. A price_min of 0 is left out, while an empty
// postal_area stays and position 0 is sent as the text '0'.
test('the request describes the search, and an equal search asks for nothing new', () => {
  const props = () => ({
    adAnalytics: {
      region_name: 'South',
      postal_area: '',
      area_name: 'Oxford',
      outcodes: ['OX1', 'OX2'],
      price_min: 0,
      price_max: 9,
    },
    slot: 'lsrp_inline' as const,
    slotPosition: 0,
  });
  render(slot(props()), { wrapper });
  screen.rerender(slot(props()));

  expect(create).toHaveBeenCalledTimes(1);
  expect(create.mock.calls[0]).toStrictEqual([
    '/unit',
    {
      customFormatIds: ['11982657', '11991127', '12507074', '12491560'],
      customTargeting: {
        region_name: 'South',
        postal_area: '',
        outcodes: 'OX1,OX2',
        area_name: 'Oxford',
        price_max: 9,
        slot: 'lsrp_inline',
        slot_position: '0',
      },
      requestNonPersonalizedAdsOnly: true,
      clickHandling: 'sdk',
    },
  ]);
});

/**
 * Both have exactly 32 characters, the least length that counts as usable; 'short' falls below it.
 */
const [ACCOUNT_ID, DEVICE_ID] = ['a'.repeat(32), 'd'.repeat(32)];

// Consent is decided first, then the account's id, then the stored one, then a new one. The new id
// has 64 hexadecimal digits, because it joins two UUIDs without their hyphens.
test.each([
  ['none without advertising', [false, true], ACCOUNT_ID, DEVICE_ID, undefined],
  ['none without personalisation', [true, false], ACCOUNT_ID, DEVICE_ID, undefined],
  ['the account’s', [true, true], ACCOUNT_ID, DEVICE_ID, ACCOUNT_ID],
  ['the device’s for a short one', [true, true], 'short', DEVICE_ID, DEVICE_ID],
  ['a new one for a damaged one', [true, true], null, 'short', expect.stringMatching(/^[\da-f]{64}$/)],
])('the ad id is %s', (_name, [advertising = false, personalised = false], userUuid, stored, expected) => {
  setCookieConsent({ necessary: true, advertising, personalised });
  storage.set(StorageKeys.GAM_PUBLISHER_PROVIDED_ID, stored);
  beUser(userUuid);

  render(slot(), { wrapper });

  expect(create.mock.lastCall?.[1].publisherProvidedId).toEqual(expected);
});

test('a refusal goes with the next request of either kind of ad', () => {
  const choose = (personalised: boolean) =>
    act(() => void setCookieConsent({ necessary: true, advertising: true, personalised }));
  // Reads the last native request and the banner's current props anew each time, so the native
  // half can only change if the new choice led to another request.
  const isRefusalSent = () => [
    create.mock.lastCall?.[1].requestNonPersonalizedAdsOnly,
    screen.UNSAFE_getByType(GAMBannerAd).props.requestOptions.requestNonPersonalizedAdsOnly,
  ];
  render(
    <>
      {slot()}
      <ExperianAd adUnitId="/unit" />
    </>,
    { wrapper },
  );
  // The refusal is already sent before this test makes a choice.
  expect(isRefusalSent()).toEqual([true, true]);

  choose(true);
  expect(isRefusalSent()).toEqual([false, false]);
  choose(false);
  expect(isRefusalSent()).toEqual([true, true]);
});

// Each row gives a template, the texts served, the text drawn and the asset key a tap reports. A
// call to action shows its long text but reports the short one's key. For the capitals of
// 12507074, "OFF, FROM £6,500." loses the comma after OFF and the final stop, while the marks
// inside 2.5 and 6,500 stay. A third message keeps its own key though the first two are blank.
test.each([
  ['12491560', { KeyMessage3: 'third' }, '• Third', 'KeyMessage3'],
  ['11982657', { LongCTA: 'see more' }, 'see more', 'ShortCTA'],
  ['11991127', { BodyText: 'near You' }, 'Near You', 'BodyText'],
  ['11991127', { LongCTAText: 'Book' }, 'Book', 'ShortCTAText'],
  ['12507074', { CTA_TEXT: 'FIND OUT MORE!' }, /^Find out more ↗/, 'CTA_TEXT'],
  ['12507074', { HEADLINE: "WE'RE 2.5% OFF, FROM £6,500." }, "We're 2.5% off from £6,500", 'HEADLINE'],
  ['12507074', { HEADLINE2: 'from £5' }, 'from £5', 'HEADLINE2'],
])('template %s draws %j and reports its tap', async (template, texts, shown, assetKey) => {
  render(slot(), { wrapper });
  const ad = await serve(0, texts, template);

  fireEvent.press(screen.getByText(shown));

  expect(ad.performClick.mock.calls).toEqual([[assetKey]]);
});

test('an ad is counted once, and only in view', async () => {
  render(slot(), { wrapper });
  const ad = await serve(0, {});
  expect(ad.recordImpression).not.toHaveBeenCalled();

  // The slot's effect asks for an impression on the first and the third of these renders, yet the
  // library must hear of one.
  for (const isVisible of [true, false, true]) screen.rerender(slot({ isVisible }));

  expect(ad.recordImpression).toHaveBeenCalledTimes(1);
});

test('an ad among the results is not counted behind another screen', async () => {
  const regular = ['1', '2', '3'].map((listingId) => ({ listingId }));
  const geoSuggestion = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };
  const filters = { section: 'for-sale', location: { identifier: 'oxford', value: 'Oxford' } } as const;
  await renderScreen(
    SCREEN.SEARCH_RESULTS,
    { key: 'oxford', geoSuggestion, filterParams: { page: 1, filters } },
    {
      answers: {
        searchListingsApp: { searchListings: { listings: { regular, featured: [], extended: [] } } },
      },
    },
  );
  await waitFor(() => expect(create).toHaveBeenCalled());
  // The list takes a row for seen after a second.
  await act(() => delay(1500));
  // The row has been seen by now, but its ad is answered only after the details screen covers the
  // list. Being in view within the list is therefore not enough to count it.
  act(() => navigate(SCREEN.LISTING_DETAILS, { listingId: '1' }));
  const ad = await serve(0, {});
  expect(ad.recordImpression).not.toHaveBeenCalled();

  act(goBack);
  await waitFor(() => expect(ad.recordImpression).toHaveBeenCalledTimes(1));
});

// Three requests come from slots 1, 2 and 1 again: the served slot asks anew on its return, and
// the refused one does not. A new correlator, which marks another search, makes slot 2 ask once
// more.
test('a slot that comes back takes the room it had, and one that got no ad does not ask again', async () => {
  const show = (slotPosition: number, correlator = 'search') =>
    screen.rerender(slot({ slotPosition, correlator }));
  render(slot({ slotPosition: 1, correlator: 'search' }), { wrapper });
  await serve(0, {});
  fireEvent(screen.getByTestId('native-ad-container'), 'layout', {
    nativeEvent: { layout: { height: 432 } },
  });
  show(2);
  await act(async () => answers[1]?.reject(new Error('No fill')));

  show(1);
  // The third request is still open, so this is the placeholder with the height measured for the
  // first ad.
  expect(screen.root).toHaveStyle({ height: 432 });
  show(2);
  expect(screen.toJSON()).toBeNull();
  expect(create).toHaveBeenCalledTimes(3);

  show(2, 'next search');
  expect(create).toHaveBeenCalledTimes(4);
});

// Requests 0 to 3 belong to slots 1 to 4. The first ad is replaced out of view, the second arrives
// when its slot has moved on, the third is drawn in view, and the fourth arrives after the
// unmount. Only the third is counted, and all four are released.
test('a recycled row shows its own ad only, and every ad is released once', async () => {
  render(slot({ slotPosition: 1 }), { wrapper });
  const first = await serve(0, { Headline: 'First' });

  screen.rerender(slot({ slotPosition: 2, isVisible: true }));
  expect(screen.queryByText('First')).toBeNull();
  screen.rerender(slot({ slotPosition: 3, isVisible: true }));
  const third = await serve(2, { Headline: 'Third' });
  // Answered after the third on purpose: a late ad must neither take the place of the current one
  // nor release it.
  const second = await serve(1, { Headline: 'Second' });
  expect(screen.getByTestId('native-ad-heading')).toHaveTextContent('Third');
  expect(third.destroy).not.toHaveBeenCalled();

  screen.rerender(slot({ slotPosition: 4, isVisible: true }));
  screen.unmount();
  const ads = [first, second, third, await serve(3, {})];

  expect(ads.map(({ destroy }) => destroy.mock.calls.length)).toEqual([1, 1, 1, 1]);
  expect(ads.map(({ recordImpression }) => recordImpression.mock.calls.length)).toEqual([0, 0, 1, 0]);
});

test('an unknown template is released and leaves nothing; so does a failure, which is reported', async () => {
  render(slot(), { wrapper });
  expect((await serve(0, {}, '1')).destroy).toHaveBeenCalledTimes(1);
  expect(screen.toJSON()).toBeNull();
  expect(report).not.toHaveBeenCalled();

  // The new correlator starts a second request, which is then refused.
  screen.rerender(slot({ correlator: 'next' }));
  await act(async () => answers[1]?.reject(new Error('No fill')));
  expect(screen.toJSON()).toBeNull();
  expect(report).toHaveBeenCalledTimes(1);
});

// NativeAd and ExperianAd are drawn together, so the empty tree shows that neither leaves even a
// placeholder.
test.each([
  ['a unit', '', true],
  ['an application id', '/unit', false],
])('without %s nothing is drawn or asked for', (_name, adUnitId, isEnabled) => {
  jest.spyOn(adsClient, 'isEnabled').mockReturnValue(isEnabled);
  render(
    <>
      {slot({ adUnitId })}
      <ExperianAd adUnitId={adUnitId} />
    </>,
    { wrapper },
  );

  expect(screen.toJSON()).toBeNull();
  expect(create).not.toHaveBeenCalled();
});

// The first failure is recognised by the end of its message, whatever stands before it, and the
// second by its reason. The third holds the same sentence but goes on after it, so it is reported.
test.each([
  [{ message: 'Error: No ad to show from all configured ad networks.' }, 0],
  [{ message: 'No ad config.', reason: 'no-fill' }, 0],
  [{ message: 'No ad to show from all configured ad networks. Bad unit.' }, 1],
])('the banner follows its ad’s height, and goes after %j', (failure, reports) => {
  render(<ExperianAd adUnitId="/unit" style={{ margin: 16 }} />);
  const banner = () => screen.UNSAFE_getByType(GAMBannerAd).props;

  act(() => void banner().onAdLoaded({ height: 120 }));
  expect(screen.getByTestId('experian-ad')).toHaveStyle({ height: 120, margin: 16 });

  act(() => void banner().onAdFailedToLoad(failure));
  expect(screen.getByTestId('experian-ad')).toHaveStyle({ height: 0 });
  // The margin has to go with the height, or an empty gap would stay.
  expect(screen.getByTestId('experian-ad')).not.toHaveStyle({ margin: 16 });
  expect(report).toHaveBeenCalledTimes(reports);
});
