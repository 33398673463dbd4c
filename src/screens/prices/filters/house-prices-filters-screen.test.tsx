import { fireEvent, screen } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { passTime } from '@test/pass-time';
import { renderScreen } from '@test/render-screen';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a type is chosen, taken back and cleared; applying opens the place’s map and brings the tabs back', async () => {
  const geoSuggestion = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };
  const app = await renderScreen(SCREEN.HOUSE_PRICES_SEARCH_FILTERS, { geoSuggestion });
  const clearButton = () => screen.getByTestId('clear-house-prices-filter-button');
  expect(screen.queryByTestId('prices-tab')).toBeNull();

  for (const undo of [() => screen.getByText('Detached'), clearButton]) {
    fireEvent.press(screen.getByText('Detached'));
    expect(screen.getByTestId('active-property-type-detached')).toBeOnTheScreen();
    fireEvent.press(undo());
    expect(screen.getByTestId('active-property-type-all')).toBeOnTheScreen();
    expect(clearButton()).toBeDisabled();
  }

  fireEvent.press(screen.getByText('Apply filters'));
  expect(app.route()).toMatchObject({
    name: SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH,
    params: { geoSuggestion },
  });
  await passTime(600);
  expect(screen.getByTestId('prices-tab')).toBeOnTheScreen();
});

test('the pencil beside the place opens its map, where another can be searched', async () => {
  const geoSuggestion = { geoIdentifier: 'oxford', geoLabel: 'Oxford' };
  const { route } = await renderScreen(SCREEN.HOUSE_PRICES_SEARCH_FILTERS, { geoSuggestion });
  fireEvent.press(screen.getByLabelText('Edit search location'));
  expect(route()).toMatchObject({
    name: SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH,
    params: { geoSuggestion },
  });
});
