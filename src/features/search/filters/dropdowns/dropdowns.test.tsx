/*
 * Drives the dropdowns against a real store: a test selects a row by its index, then reads the
 * filters back. The cases cover which set of filters a choice reaches, where a stored value that
 * is missing from the standard list appears, and how the two ends of a range limit each other. The
 * last test covers the dropdown whose value its caller holds, and so needs no store. Each store is
 * created inside its test, so no choice carries over to the next case.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { SEARCH_TYPE } from '@/config';
import { updateFilter } from '@/state/search';
import { createAppStore } from '@/state/store';

import { Bathrooms, Bedrooms, FloorArea, PriceRange, SearchRadius, TravelTime } from '../controls';
import { DropdownFormInput } from './dropdown-form-input';
import { GenericDropdownFormInput } from './generic-dropdown-form-input';

/**
 * `getByTestId` throws when several elements match, so this suits only controls with a single
 * plain picker. The ends of a range have test ids of their own.
 */
const pick = (index: number) => fireEvent(screen.getByTestId('picker'), 'select', index);

// Jest hoists this call above the imports, which is why the factory requires `react-native` itself
// instead of using an imported `View`.
jest.mock('@/platform/ui/choice-dialog', () => ({ ChoiceDialog: require('react-native').View }));

// Row 1 of `minBedrooms` has the value '0', which an untouched filter doesn't have, so the pair
// shows which set the choice reached. The third case asks the house prices for `radius` and
// expects neither `minBedrooms` to change.
test.each([
  ['minBedrooms', false, { search: '0', housePrices: '' }],
  ['minBedrooms', true, { search: '', housePrices: '0' }],
  ['radius', true, { search: '', housePrices: '' }],
] as const)('%s with house prices %s writes %j', (filterKey, isHousePricesFilter, expected) => {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <DropdownFormInput label="Filter" filterKey={filterKey} isHousePricesFilter={isHousePricesFilter} />
    </Provider>,
  );
  pick(1);

  const { search, housePrices } = store.getState();
  // This matters most in the third case, where a choice made for the house prices must not reach
  // the radius of the listing search.
  expect(search.filters.radius.selectedValue).toBe('0');
  expect({
    search: search.filters.minBedrooms.selectedValue,
    housePrices: housePrices.filters.minBedrooms.selectedValue,
  }).toEqual(expected);
});

const { FOR_SALE, TO_RENT } = SEARCH_TYPE;

// The second of the expected rows is the stored value itself and the others are its neighbours:
// 455000 has to stand between £450,000 and £475,000. For `duration`, 1200 seconds shows as 20
// minutes. An 11 comes after "10+", at the end of the list, so no third row is expected.
test.each([
  ['maxPrice', '455000', <PriceRange section={FOR_SALE} />, ['£450,000', '£455,000', '£475,000']],
  ['minPrice', '16000000', <PriceRange section={FOR_SALE} />, ['£15,000,000', '£16,000,000']],
  ['maxPriceMonthly', '1100', <PriceRange section={TO_RENT} />, ['£1,000 pcm', '£1,100 pcm', '£1,250 pcm']],
  ['radius', '7', <SearchRadius />, ['Within 5 miles', 'Within 7 miles', 'Within 10 miles']],
  ['duration', '1200', <TravelTime />, ['15 minutes', '20 minutes', '30 minutes']],
  ['maxBedrooms', '11', <Bedrooms />, ['10+', '11']],
  ['maxBathrooms', '11', <Bathrooms />, ['10+', '11']],
  ['sizeSqft', '1100', <FloorArea />, ['1000+', '1100+', '1500+']],
] as const)('a %s of %s, which no list has, is offered', (filterKey, value, control, rows) => {
  const store = createAppStore();
  store.dispatch(updateFilter(filterKey, value));
  render(<Provider store={store}>{control}</Provider>);

  expect(screen.getByText(rows[1], { includeHiddenElements: true })).toBeTruthy();
  // Ranges and `TravelTime` render two pickers, so the list that holds the added row has to be
  // found first.
  const lists = screen.getAllByTestId(/^picker/).map(({ props }) => (props as { labels: string[] }).labels);
  const labels = lists.find((list) => list.includes(rows[1])) ?? [];
  // Cutting from the lower neighbour, to the length of the expected rows, proves that they are
  // adjacent and in order, not merely present.
  expect(labels.slice(labels.indexOf(rows[0])).slice(0, rows.length)).toEqual(rows);
});

test.each([
  [<Bedrooms key="beds" />, 'minBedrooms', 'maxBedrooms'],
  [<Bathrooms key="baths" />, 'minBathrooms', 'maxBathrooms'],
  [<PriceRange key="price" section={FOR_SALE} />, 'minPrice', 'maxPrice'],
  [<PriceRange key="rent" section={TO_RENT} />, 'minPriceMonthly', 'maxPriceMonthly'],
] as const)('a range is chosen from and to, and its ends never cross: %#', (control, minKey, maxKey) => {
  const store = createAppStore();
  render(<Provider store={store}>{control}</Provider>);
  // Reads the store anew at each call, since a state object taken earlier would not show later
  // choices.
  const read = () => {
    const { [minKey]: min, [maxKey]: max } = store.getState().search.filters;
    return [Number(min.selectedValue), Number(max.selectedValue)] as const;
  };
  // Sets only the minimum: the maximum must still read as 0, which stands for no bound.
  fireEvent(screen.getByTestId('picker-range-from'), 'select', 4);
  const [min, none] = read();
  expect([min > 0, none]).toEqual([true, 0]);
  // A low row for the maximum, after a higher one for the minimum, tries to make the ends cross.
  // The stored maximum has to be at least the minimum all the same.
  fireEvent(screen.getByTestId('picker-range-to'), 'select', 2);
  expect(read()[1]).toBeGreaterThanOrEqual(min);
  // The first row sets no bound, and so crosses none.
  fireEvent(screen.getByTestId('picker-range-to'), 'select', 0);
  expect(read()).toEqual([min, 0]);
});

test('the unbound dropdown names its choice and hands over the next', () => {
  const options = [
    { label: '20 years', value: '20' },
    { label: '25 years', value: '25' },
  ];
  const onValueChange = jest.fn();
  render(
    <GenericDropdownFormInput
      label="Term"
      options={options}
      selectedValue="25"
      isOpen={false}
      onValueChange={onValueChange}
    />,
  );
  expect(screen.getByTestId('Term-selected-label')).toHaveTextContent('25 years');

  pick(0);
  // The caller gets the whole option, label included, and not just its value.
  expect(onValueChange).toHaveBeenCalledWith(options[0]);
});
