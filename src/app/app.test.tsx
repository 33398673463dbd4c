/*
 * Walks through the whole app once, against the demo API: consent, search, filters, results, a
 * listing and its gallery, then back again. Each step starts from the screen that the last one
 * left, so they cannot be reordered, and each waits for its screen because data and navigation
 * arrive later than the press.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { navigationRef, SCREEN, type RouteName } from '@/navigation';
import { logger } from '@/utils/logger';
import { pressBack } from '@test/press-back';
import { connectToDemo, press } from '@test/whole-app';

import { App } from './app';

connectToDemo();

/**
 * Asks the navigator, not the screen, because a route below in the stack may still be drawn.
 */
const expectRoute = (name: RouteName) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));

/**
 * Both spies are set before the first render and are not reset, so that the last lines can judge
 * the whole journey.
 */
const captureException = jest.spyOn(logger, 'captureException');
const exitApp = jest.spyOn(BackHandler, 'exitApp');

test('leads from a fresh install to a listing’s gallery, and back by the system’s button', async () => {
  const firstWindow = render(<App />);
  expect(await screen.findByRole('link', { name: 'Privacy notice' })).toBeOnTheScreen();

  // Leaving closes the window but not the process, and must not get anybody past the consent.
  await pressBack();
  await waitFor(() => expect(exitApp).toHaveBeenCalledTimes(1));
  // Only the React tree goes. Modules, and the store in them, live on as they do in a process that
  // outlasts its window.
  firstWindow.unmount();
  render(<App />);

  await press('button', 'Accept all');
  await screen.findByText('Hello, homeowner');
  await press('button', 'Skip');

  await screen.findByText('Find your next home');
  await press('button', 'Search e.g. Oxford or NW3');
  fireEvent.changeText(await screen.findByPlaceholderText('Search e.g. Oxford or NW3'), 'Oxf');
  await press('button', 'Oxford');

  await screen.findByText(/^See .+ homes$/);
  await press('checkbox', 'Flats');
  // The number on the button has to return as the number of results: "See 42 homes" gives 42, and
  // the next screen must then say "42 results".
  const count = (await screen.findByText(/^See \d+ homes$/)).props.children.match(/\d+/)[0];
  expect(screen.getByTestId('travel-time-toggle')).toHaveProp('accessibilityLabel', 'Search by travel time');
  await press('button', 'Search');
  await screen.findByText(`${count} results`);

  await press('button', /^Sort by/);
  await screen.findByRole('radio', { name: 'Lowest price' });
  // The first press must close the sorting choices only and leave the results open.
  await pressBack();
  await waitFor(() => expect(screen.queryByRole('radio', { name: 'Lowest price' })).toBeNull());
  await expectRoute(SCREEN.SEARCH_RESULTS);

  const [summary] = await screen.findAllByRole('button', { name: /£.*Oxford/ });
  // Kept before the press, to compare what the card says aloud with the title on the next screen.
  const spokenSummary = summary!.props.accessibilityLabel;
  fireEvent.press(summary!);
  const title = await screen.findByTestId('listing-details-screen-listing-title');
  expect(spokenSummary).toContain(title.props.children);

  await press('button', /^\d+ Photos$/);
  expect(await screen.findByTestId('image-gallery-image-0')).toBeOnTheScreen();
  await expectRoute(SCREEN.LISTING_DETAILS_GALLERY);

  await pressBack();
  await expectRoute(SCREEN.LISTING_DETAILS);
  await pressBack();
  await expectRoute(SCREEN.SEARCH_RESULTS);

  // Still the one exit from the consent page: every later press was handled inside the app.
  expect(exitApp).toHaveBeenCalledTimes(1);
  expect(captureException).not.toHaveBeenCalled();
});
