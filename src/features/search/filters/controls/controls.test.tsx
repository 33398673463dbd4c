import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { updateFilter } from '@/state/search';
import { createAppStore } from '@/state/store';

import { Feature } from './feature';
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
    expect(store.getState().search.filters[filter].selectedValue).toBe(value);
  }
});

test('a feature is marked while it is chosen', () => {
  const store = draw(<Feature />);
  const garden = () => screen.getByRole('switch', { name: 'Garden' });
  fireEvent.press(garden());
  expect(garden()).toBeChecked();
  expect(store.getState().search.filters.feature.selectedValue).toEqual(['has_garden']);
  fireEvent.press(garden());
  expect(garden()).not.toBeChecked();
});

test('a budget to buy says nothing about a rent', () => {
  const store = draw(<Section />);
  store.dispatch(updateFilter('maxPrice', '300000'));
  fireEvent.press(screen.getByText('To Rent'));
  const { section, maxPrice } = store.getState().search.filters;
  expect([section.selectedValue, maxPrice.selectedValue]).toEqual(['to-rent', '0']);
});
