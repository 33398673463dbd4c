import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { updateFilter } from '@/state/search';
import type { FilterKey } from '@/state/search-filters';
import { createAppStore } from '@/state/store';

import { Tenure } from './dropdown-filters';
import { Feature } from './feature';
import { Keywords } from './keywords';
import { PropertyType } from './property-type';
import { Section } from './section';
import { TriStateFilter } from './tri-state-filter';

function draw(control: ReactElement) {
  const store = createAppStore();
  render(<Provider store={store}>{control}</Provider>);
  return store;
}

test.each([
  ['newHomes', { Exclude: 'exclude', 'Show only': 'only', Include: 'include' }],
  ['isAuction', { Exclude: 'false', 'Show only': 'true', Include: '' }],
] as const)('%s is set by name to %j', (filter, values) => {
  const store = draw(<TriStateFilter label="Homes" filter={filter} />);
  for (const [choice, value] of Object.entries(values)) {
    fireEvent.press(screen.getByText(choice));
    expect(screen.getByRole('button', { name: choice })).toBeSelected();
    expect(screen.getByRole('button', { name: choice })).toHaveProp('accessibilityHint', 'Homes');
    expect(store.getState().search.filters[filter].selectedValue).toBe(value);
  }
});

test.each([
  [
    'feature',
    <Feature key="feature" />,
    {
      Garden: 'has_garden',
      'Parking/garage': 'has_parking_garage',
      'Balcony/terrace': 'has_balcony_terrace',
    },
  ],
  [
    'propertySubType',
    <PropertyType key="type" />,
    {
      Detached: 'detached',
      'Semi-detached': 'semi_detached',
      Terraced: 'terraced',
      Flats: 'flats',
      'Farms/land': 'farms_land',
      Bungalows: 'bungalow',
      'Park homes': 'park_home',
    },
  ],
  [
    'tenure',
    <Tenure key="tenure" isOpen />,
    { Freehold: 'freehold', Leasehold: 'leasehold', 'Share of freehold': 'share_of_freehold' },
  ],
] as const)('of %s several are chosen, and each is marked until it is pressed again', (...given) => {
  const [filter, control, values] = given;
  const store = draw(control);
  const choice = (name: string) => screen.getByLabelText(name);
  const chosen = () => store.getState().search.filters[filter].selectedValue;
  for (const [name, value] of Object.entries(values)) {
    fireEvent.press(choice(name));
    expect(chosen()).toContain(value);
  }
  const names = Object.keys(values);
  for (const name of names) expect(choice(name)).toBeChecked();

  const [first = ''] = names;
  fireEvent.press(choice(first));
  expect(choice(first)).not.toBeChecked();
  expect(chosen()).toEqual(Object.values(values).slice(1).toReversed());
});

test('a budget to buy says nothing about a rent', () => {
  const store = draw(<Section />);
  store.dispatch(updateFilter('maxPrice', '300000'));
  fireEvent.press(screen.getByText('To Rent'));
  const { section, maxPrice } = store.getState().search.filters;
  expect([section.selectedValue, maxPrice.selectedValue]).toEqual(['to-rent', '0']);
});

test('homes of the other section are asked for without the filters that only those have', () => {
  const store = draw(<Section />);
  const valuesOf = (...keys: FilterKey[]) =>
    keys.map((key) => store.getState().search.filters[key].selectedValue);
  store.dispatch(updateFilter('minBedrooms', '2'));
  store.dispatch(updateFilter('petsAllowed', true));
  store.dispatch(updateFilter('chainFree', true));
  fireEvent.press(screen.getByText('For Sale'));
  expect(valuesOf('minBedrooms', 'petsAllowed', 'chainFree')).toEqual(['2', true, true]);
  fireEvent.press(screen.getByText('To Rent'));
  expect(valuesOf('minBedrooms', 'petsAllowed', 'chainFree')).toEqual(['2', false, true]);
});

test('the keywords name buying schemes for sale alone, and are shown as they are typed', () => {
  const store = draw(<Keywords />);
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('native-keywords-input'), text);
  const expectShown = (text: string) =>
    expect(screen.getByTestId('native-keywords-input')).toHaveDisplayValue(text);
  const keywords = '"Own New Rate Reducer" | "Deposit Unlock", loft';
  act(() => void store.dispatch(updateFilter('keywords', keywords)));
  expectShown(keywords);
  act(() => void store.dispatch(updateFilter('section', 'to-rent')));
  expectShown('loft');
  type('loft ');
  expectShown('loft ');
});
