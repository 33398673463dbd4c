import { screen } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { renderScreen } from '@test/render-screen';

test.each([
  ['listing-epc-info', 'Where does this data come from?'],
  ['listing-size-info', 'How is this calculated?'],
  ['property-price-info', "Why it's missing"],
  ['estimates-calculation', 'The data includes:'],
  ['buyer-demand-info', 'Price points'],
] as const)('the help page %s answers its own question', async (type, heading) => {
  await renderScreen(SCREEN.INFO, { title: 'Help', type });
  expect(screen.getByRole('heading', { name: heading })).toBeOnTheScreen();
});
