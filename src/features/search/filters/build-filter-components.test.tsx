import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createAppStore } from '@/state/store';

import { buildFilterComponents } from './build-filter-components';

const open = (...chip: Parameters<typeof buildFilterComponents>) =>
  render(<Provider store={createAppStore()}>{buildFilterComponents(...chip)}</Provider>);

test.each([
  ['section', 'To Rent'],
  ['tenure', 'Leasehold'],
] as const)('the chip of the %s opens with the choice "%s"', (filterName, choice) => {
  open(filterName, 'for-sale');
  expect(screen.getByText(choice)).toBeOnTheScreen();
});

test('retirement homes stand among what is asked of homes to rent, or for sale', () => {
  for (const [section, own, other] of [
    ['to-rent', 'House share', 'Auction'],
    ['for-sale', 'Auction', 'House share'],
  ] as const) {
    open('isRetirementHome', section);
    expect(screen.getByText(own)).toBeOnTheScreen();
    expect(screen.queryByText(other)).toBeNull();
  }
});
