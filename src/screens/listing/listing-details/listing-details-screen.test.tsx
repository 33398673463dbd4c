import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { CAROUSEL_ASPECT_RATIO } from '@/design-system/carousel';
import { notify } from '@/design-system/toast';
import { GET_LISTINGS_DETAILS_QUERY } from '@/graphql';
import { SCREEN, type RouteParams } from '@/navigation';
import { share } from '@/platform/system/share';
import { trackEvent } from '@/services/analytics';
import { client } from '@/services/network';
import { fakeApi, jsonResponse } from '@test/fake-api';
import { sampleAnswer } from '@test/sample-answers';

import * as bullets from './components/description/get-bullet-text';
import { HEADER_ROW_HEIGHT } from './components/header/constants';
import type { ListingDetails } from './listing-details';
import { ListingDetailsScreen } from './listing-details-screen';

jest.mock('@/platform/system/share', () => ({ share: jest.fn() }));
jest.mock('@/design-system/toast', () => ({ notify: jest.fn() }));
jest.mock('@/services/analytics/track-event', () => ({ trackEvent: jest.fn() }));

const SAMPLE = sampleAnswer(GET_LISTINGS_DETAILS_QUERY).listingDetails as ListingDetails;
const PHOTO = SAMPLE.propertyImage[0]!;
const Stack = createNativeStackNavigator<RouteParams>();

async function openListing(changes: Partial<ListingDetails> = {}) {
  const listingDetails = { ...SAMPLE, publicationStatus: 'Live', staticWidgets: [], ...changes };
  fakeApi(({ operationName }) =>
    operationName === 'getListingDetails'
      ? jsonResponse({ data: { listingDetails } })
      : jsonResponse({}, { status: 503 }),
  );
  await client.clearStore();
  render(
    <ApolloProvider client={client}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name={SCREEN.LISTING_DETAILS}
            component={ListingDetailsScreen}
            initialParams={{ listingId: '1' }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>,
  );
  await screen.findByTestId('listing-details-save-button', {}, { timeout: 10_000 });
}

beforeEach(() => jest.clearAllMocks());

test('the header turns solid where the photo ends, and scrolling redraws no section', async () => {
  const drawSection = jest.spyOn(bullets, 'getBulletText');
  await openListing();
  const draws = drawSection.mock.calls.length;
  const threshold = Dimensions.get('window').width / CAROUSEL_ASPECT_RATIO - HEADER_ROW_HEIGHT;

  const isSolidAt = (y: number) => {
    fireEvent.scroll(screen.getByTestId('listing-details-screen'), { nativeEvent: { contentOffset: { y } } });
    return screen.queryByTestId('listing-details-screen-header-title') !== null;
  };

  expect([threshold - 1, threshold, 2000, 0].map(isSolidAt)).toEqual([false, true, true, false]);
  expect(draws).toBeGreaterThan(0);
  expect(drawSection).toHaveBeenCalledTimes(draws);
});

test('gallery buttons count what there is, and a longitude of 0 is no place', async () => {
  const coordinates = { ...SAMPLE.location.coordinates!, longitude: 0 };
  await openListing({
    propertyImage: [PHOTO],
    content: { ...SAMPLE.content, floorPlan: [PHOTO, PHOTO] },
    location: { ...SAMPLE.location, coordinates },
  });

  expect(screen.getByText('1 Photo')).toBeOnTheScreen();
  expect(screen.getByText('2 Floor plans')).toBeOnTheScreen();
  expect(screen.queryByText(/^(Map|Street view)$/)).toBeNull();
});

test('a home for sale never shows the terms of a tenancy', async () => {
  await openListing({ section: 'for-sale', administrationFees: '<p>Deposit</p>' });

  expect(screen.queryByText(/^(Tenancy Info|Available .*)$/)).toBeNull();
});

test.each([
  ['shared', [], 1],
  ['dismissed', [], 1],
  ['copied', ['success'], 1],
  ['failed', ['error'], 0],
] as const)('a link that was %s', async (outcome, toasts, events) => {
  jest.mocked(share).mockResolvedValue(outcome);
  await openListing();

  fireEvent.press(screen.getByLabelText('Share'));

  await waitFor(() => {
    expect(jest.mocked(notify).mock.calls.map(([{ type }]) => type)).toEqual(toasts);
    expect(trackEvent).toHaveBeenCalledTimes(events);
  });
});
