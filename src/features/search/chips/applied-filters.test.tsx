import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { allFiltersSelector } from '@/state/search';
import type { SearchParamsFilters } from '@/state/search-filters';
import { store } from '@/state/store';
import { renderScreen, TEST_USER, type RenderOptions } from '@test/render-screen';

const location = { identifier: 'oxford', value: 'Oxford' };
const openResults = (filters: Partial<SearchParamsFilters>, answers?: RenderOptions['answers']) =>
  renderScreen(
    SCREEN.SEARCH_RESULTS,
    {
      key: 'oxford',
      geoSuggestion: { geoIdentifier: 'oxford', geoLabel: 'Oxford' },
      filterParams: { page: 1, filters: { section: 'for-sale', location, ...filters } },
      savedSearchId: '41',
    },
    {
      user: {},
      answers: { savedSearches: { user: { ...TEST_USER, savedSearches: [{ id: '41' }] } }, ...answers },
    },
  );

test.each([
  ['At least 2 beds', 'Bedrooms'],
  ['At least 2 baths', 'Bathrooms'],
  ['Up to £300,000', 'Price range'],
  ['Flats', 'Property type'],
])('"%s" opens the choices for %s, and changes nothing by itself', async (chip, choices) => {
  const filters = { bedsMin: '2', bathsMin: '2', priceMax: '300000', propertySubType: ['flats'] };
  const { route } = await openResults(filters);
  fireEvent.press(screen.getByText(chip));
  expect(await screen.findByText(choices)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Apply Filter'));
  expect(route()?.params).toMatchObject({ key: 'oxford', savedSearchId: '41' });
});

test('the property features of homes to rent have their names also after a search for homes to buy', async () => {
  await openResults(
    { section: 'to-rent', smartTags: ['pool'] },
    {
      supportedSmartTags: ({ input }) => ({
        supportedSmartTags:
          (input as { section: string }).section === 'to-rent'
            ? [{ key: 'pool', name: 'Shared pool', active: true }]
            : [],
      }),
    },
  );
  expect(await screen.findByText('Shared pool')).toBeOnTheScreen();
});

test('a filter that is taken away is gone from the next search too, but not from the saved one', async () => {
  const { sent } = await openResults({ bedsMin: '2', priceMax: '300000' });
  expect(await screen.findByLabelText('Delete saved search')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Remove At least 2 beds'));

  const lastPath = () => JSON.stringify(sent('searchListingsApp').at(-1));
  await waitFor(() => expect(lastPath()).not.toMatch(/beds_min/));
  expect(lastPath()).toMatch(/price_max=300000/);
  expect(allFiltersSelector(store.getState())).toMatchObject({ bedsMin: '', priceMax: '300000' });
  expect(await screen.findByLabelText('Save search')).toBeOnTheScreen();
});

test('the chip of the section turns a search for homes to buy into one for homes to rent', async () => {
  const { sent } = await openResults({ bedsMin: '2', priceMax: '300000' });
  fireEvent.press(screen.getByText('For sale'));
  fireEvent.press(await screen.findByText('To Rent'));
  fireEvent.press(screen.getByText('Apply Filter'));

  const lastPath = () => JSON.stringify(sent('searchListingsApp').at(-1));
  await waitFor(() => expect(lastPath()).toMatch('/to-rent/property/oxford/?beds_min=2'));
  expect(lastPath()).not.toMatch('300000');
});

test('a search turned by that chip leaves the features behind that the other section lacks, however late its list', async () => {
  const TAGS = { 'for-sale': ['pool', 'moat'], 'to-rent': ['pool'] };
  let sendList = () => {};
  const { sent, route } = await openResults(
    { smartTags: ['pool', 'moat'] },
    {
      supportedSmartTags: async ({ input }) => {
        const { section } = input as { section: keyof typeof TAGS };
        if (section === 'to-rent') await new Promise<void>((resolve) => (sendList = resolve));
        return { supportedSmartTags: TAGS[section].map((key) => ({ key, name: key, active: true })) };
      },
    },
  );
  expect(await screen.findByText('pool, moat')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('For sale'));
  fireEvent.press(await screen.findByText('To Rent'));
  await waitFor(() => expect(sent('supportedSmartTags')).toHaveLength(2));
  fireEvent.press(screen.getByTestId('apply-filter'));
  expect(route()?.params).toMatchObject({ filterParams: { filters: { section: 'for-sale' } } });

  sendList();
  await waitFor(() =>
    expect(route()?.params).toMatchObject({
      filterParams: { filters: { section: 'to-rent', smartTags: ['pool'] } },
    }),
  );
});
